/*
 * Searches the client's source for text keys and checks that the merged table has each of them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { textTable } from './supplier';

it('has a text for every key that the client names', () => {
  const table = textTable();
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(file => /(?<!\.test)\.ts$/.test(file));
  const keys = files.flatMap(file => readFileSync(`src/${file}`, 'utf8').match(/\btext\d{5}\b/g) ?? []);
  // Without this, a search that finds nothing would pass.
  expect(keys.length).toBeGreaterThan(0);
  expect([...new Set(keys)].filter(key => !(key in table))).toEqual([]);
});
