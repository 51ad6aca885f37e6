import { expect, it } from 'vitest';
import { awayKit, kitOf } from './kits';

it.each([
  ['the same kit', '1', '1', false],
  ['the same shirt under another key', '2', '14', false],
  ['red against orange', '2', '7', false],
  ['blue against red', '1', '2', true],
])('lets guests play in their own kit only if it can be told apart: %s', (_, host, guest, stays) => {
  const worn = awayKit(host, guest);
  expect(worn === guest).toBe(stays);
  expect(kitOf(worn).shirt).not.toBe(kitOf(host).shirt);
  if (!stays) expect(kitOf(worn).pattern).toBe(0);
});
