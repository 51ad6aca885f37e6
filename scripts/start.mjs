import { join } from 'node:path';
import { installPackages, run } from './run.mjs';

await installPackages();
const { buildForRun } = await import('./builds.mjs');

console.log('Building …');
const out = await buildForRun();
// The server gets the same signals as this process: it saves and ends, and then so does this one.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => {});
process.exit(await run(process.execPath, [join(out, 'server', 'main.mjs'), ...process.argv.slice(2)]));
