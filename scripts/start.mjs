import { join } from 'node:path';
import { installPackages, run } from './run.mjs';

await installPackages();
const { buildForRun } = await import('./builds.mjs');

console.log('Building …');
const out = await buildForRun(false);
const server = join(out, 'server', 'main.mjs');
const code = await run(process.execPath, [server, ...process.argv.slice(2)], {}, child => {
  // The server saves and ends, and then so does this process. A terminal sends Ctrl-C to both of them.
  process.on('SIGINT', () => {});
  process.on('SIGTERM', () => child.kill());
});
process.exit(code);
