import { existsSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installPackages, root, run, tool } from './run.mjs';

await installPackages();

const failedSteps = [];
let passed = 0;
let failed = 0;

/** Runs one step to its end; the later ones run all the same, so that one run tells everything. */
async function step(name, work) {
  console.log(`\n=== ${name}`);
  const before = failed;
  const code = await work().catch(error => {
    console.error(error.message);
    return 1;
  });
  if (code === 0) return;
  failedSteps.push(name);
  if (failed === before) failed++;
}

const script = (name, ...args) => run(process.execPath, [join(root, 'scripts', name), ...args]);

/** Runs projects of the test tool and adds up what it counted. */
async function tests(projects, ...options) {
  const report = join(tmpdir(), `tests-${process.pid}.json`);
  const chosen = projects.flatMap(project => ['--project', project]);
  const code = await tool('vitest', [
    'run',
    ...chosen,
    ...options,
    '--reporter=default',
    '--reporter=json',
    `--outputFile.json=${report}`,
  ]);
  if (existsSync(report)) {
    const counts = JSON.parse(readFileSync(report, 'utf8'));
    passed += counts.numPassedTests;
    failed += counts.numFailedTests;
    rmSync(report);
  }
  return code;
}

await step('Check', () => script('check.mjs'));
await step('Unit tests and play-throughs', () => tests(['unit', 'play']));
for (const [user, ...options] of [['veteran', '--weather'], ['new']])
  await step(`Exploring as ${user}`, () => script('explore.mjs', '--user', user, '--moves', '1000', ...options));
await step('The README', () => tests(['docs']));
await step('Build', () => script('build.mjs'));
await step('Browser tests', async () => {
  const { ensureChromium } = await import('./chromium.mjs');
  await ensureChromium();
  // Each file keeps a server and one or two pages busy, which play in real time.
  return tests(['browser'], '--maxWorkers=40%');
});

console.log(failedSteps.length === 0 ? '\nAll steps passed.' : `\nFailed: ${failedSteps.join(', ')}.`);
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;
