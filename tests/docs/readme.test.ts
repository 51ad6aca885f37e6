import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { copyFolder, removeFolder } from '../../scripts/folders.mjs';
import { scriptOf } from '../../scripts/run.mjs';

const copy = mkdtempSync(join(tmpdir(), 'football-club-readme-'));
const TREES = ['src', 'content', 'server', 'tests', 'package.json', 'tsconfig.json', 'vitest.config.ts'];
/** A block whose first line names its file, and for a line of a table the table. */
const SNIPPET = /```ts\n *\/\/ (\S+\.ts)(?:, in (\w+))?\n(.*?)```/gs;

afterAll(() => removeFolder(copy));

function write(path: string, table: string | undefined, code: string): void {
  const file = join(copy, path);
  mkdirSync(dirname(file), { recursive: true });
  if (!table) return writeFileSync(file, code);
  const text = readFileSync(file, 'utf8');
  const start = `export const ${table} = {\n`;
  expect(text).toContain(start);
  writeFileSync(file, text.replace(start, start + code));
}

function run(tool: string, ...args: string[]): string {
  // A test tool that is started by another one takes itself for a part of it.
  const env = Object.fromEntries(Object.entries(process.env).filter(([name]) => !name.startsWith('VITEST')));
  const { stdout, stderr } = spawnSync(process.execPath, [scriptOf(tool), ...args], {
    cwd: copy,
    env,
    encoding: 'utf8',
  });
  return stdout + stderr;
}

it('README: the new screen works as it is written there', () => {
  for (const tree of TREES) copyFolder(tree, join(copy, tree));
  symlinkSync(join(process.cwd(), 'node_modules'), join(copy, 'node_modules'), 'junction');
  for (const [, path, table, code] of readFileSync('README.md', 'utf8').matchAll(SNIPPET)) write(path!, table, code!);
  const faults = run('tsc', '-p', '.').split('\n');
  expect(faults.filter(line => /garden/i.test(line))).toEqual([]);
  expect(run('vitest', 'run', 'garden')).toContain('1 passed');
});
