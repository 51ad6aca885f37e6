import { installPackages, root, tool } from './run.mjs';
import { doubledTextKeys } from './textKeys.mjs';

await installPackages();
const { checkLayers } = await import('./layers.mjs');

const failed = [];
if ((await tool('tsc', ['-p', '.'])) !== 0) failed.push('types');
if ((await tool('biome', ['check', '--diagnostic-level=error', '--max-diagnostics=200', '.'])) !== 0)
  failed.push('lint and format');
const faults = checkLayers(root);
for (const fault of faults) console.error(fault);
if (faults.length > 0) failed.push('import order');
const doubled = doubledTextKeys(root);
for (const fault of doubled) console.error(fault);
if (doubled.length > 0) failed.push('text keys');

console.log(failed.length === 0 ? 'Check passed.' : `Check failed: ${failed.join(', ')}.`);
process.exitCode = failed.length === 0 ? 0 : 1;
