import { join } from 'node:path';
import { installPackages, run } from './run.mjs';

await installPackages();
const { buildForRun } = await import('./builds.mjs');

const career = join(await buildForRun(false, ['career']), 'career', 'main.mjs');
process.exit(await run(process.execPath, ['--enable-source-maps', career, ...process.argv.slice(2)]));
