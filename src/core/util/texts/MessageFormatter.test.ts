import { expect, it } from 'vitest';
import { format } from './StringHelper';

it.each([
  ['a{}b{}c', ['x'], 'axbc'],
  ['a{}', [1, 2], 'a1'],
  ['{{}', [7], '{7'],
  ['\\{}={}', ['x'], '{}=x'],
  ['\\{}={}', [], '\\{}={}'],
  ['{ }', [1], '{ }'],
  ['plain', [1], 'plain'],
  [null, [1], 'null'],
  ['{}|{}|{}|{}', [0.5, 3, true, null], '0.5|3|true|null'],
  ['{}|{}', [{ a: 1 }, Object.create(null)], '{"a":1}|[object Object]'],
])('fills %s with %j', (template, values, expected) => {
  expect(format(template, ...values)).toBe(expected);
});
