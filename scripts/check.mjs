import { lostOpenings } from './openings.mjs';
import { installPackages, root, tool } from './run.mjs';
import { doubledTextKeys } from './textKeys.mjs';

await installPackages();
const { checkLayers } = await import('./layers.mjs');

const failed = [];
if ((await tool('tsc', ['-p', '.'])) !== 0) failed.push('types');
if ((await tool('biome', ['check', '--diagnostic-level=error', '--max-diagnostics=200', '.'])) !== 0)
  failed.push('lint and format');
const faultsOf = {
  'import order': checkLayers(root),
  'text keys': doubledTextKeys(root),
  openings: lostOpenings(root),
};
for (const [name, faults] of Object.entries(faultsOf)) {
  for (const fault of faults) console.error(fault);
  if (faults.length > 0) failed.push(name);
}

console.log(failed.length === 0 ? 'Check passed.' : `Check failed: ${failed.join(', ')}.`);
process.exitCode = failed.length === 0 ? 0 : 1;
