import { join } from 'node:path';
import { installPackages, run } from './run.mjs';

await installPackages();
const { buildForRun } = await import('./builds.mjs');

const explorer = join(await buildForRun(false, ['explorer']), 'explorer', 'main.mjs');
process.exit(await run(process.execPath, ['--enable-source-maps', explorer, ...process.argv.slice(2)]));
