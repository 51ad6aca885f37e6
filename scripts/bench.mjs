/*
 * Builds the chosen benches, runs them one after another, and prints each measured ratio beside
 * its limit. Words on the command line choose benches by a part of their name; without any, all
 * are run. A ratio over its limit or a bench that fails sets exit code 1, and the rest are still
 * measured.
 */
import { fork } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { removeFolder } from './folders.mjs';
import { installPackages, root } from './run.mjs';

const ENDING = '.bench.ts';

await installPackages();
/**
 * Imported only once the packages are installed: a static import would be loaded before the line
 * above runs.
 */
const { buildBench } = await import('./builds.mjs');

const wanted = process.argv.slice(2);
const names = readdirSync(join(root, 'bench'), { recursive: true })
  .filter(file => file.endsWith(ENDING))
  .map(file => file.slice(0, -ENDING.length))
  .filter(name => wanted.length === 0 || wanted.some(word => name.includes(word)));
if (names.length === 0) {
  console.error('There is no such bench.');
  process.exit(1);
}

const out = join(root, '.cache', `bench-${process.pid}`);
process.on('exit', () => removeFolder(out));
await buildBench(out, Object.fromEntries(names.map(name => [name, join(root, 'bench', name + ENDING)])));

/** Measures in a process of its own, so that no bench works on the memory that another has left. */
function measure(name) {
  return new Promise((done, failed) => {
    const child = fork(join(root, 'scripts', 'measure.mjs'), [join(out, `${name}.mjs`)], { execArgv: ['--expose-gc'] });
    let rows;
    child.on('message', message => {
      rows = message;
    });
    // Figures that have come count whatever the exit code is; an exit without them fails the
    // bench.
    child.on('exit', code => (rows ? done(rows) : failed(new Error(`${name} ended with ${code} and no figures`))));
  });
}

for (const name of names) {
  try {
    for (const { name: figure, ratio, limit } of await measure(name)) {
      // The negated test catches NaN as well, which a plain ratio > limit would let pass.
      const isOver = !(ratio <= limit);
      console.log(`${figure.padEnd(50)} ${ratio.toFixed(2).padStart(8)}  limit ${limit}${isOver ? '  TOO SLOW' : ''}`);
      if (isOver) process.exitCode = 1;
    }
  } catch (error) {
    console.error(error.message);
    process.exitCode = 1;
  }
}
