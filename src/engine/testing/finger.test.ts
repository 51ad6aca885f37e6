/*
 * Checks that a finger aimed at a label clicks the button behind it, and refuses once a later
 * sibling covers both.
 */
import { expect, it, vi } from 'vitest';
import { Label } from '../draw/text/Label';
import { onClick } from '../input/clicks';
import { tap } from './finger';
import { emptyScreen, makeBox } from './scene';

it('taps a text on the button that it is written on, not through what lies over it', () => {
  const row = makeBox(emptyScreen(), 'row', 300, 300, 400, 100);
  const [ground, cover] = [vi.fn(), vi.fn()];
  onClick(makeBox(row, 'ground', 0, 0, 400, 100), ground);
  const text = makeBox(row, 'text', 0, 0, 100, 40);
  text.add(Label, { text: '第一封' });
  tap(text);
  // Added after the text, so its sibling index is higher and it can't count as the text's ground.
  onClick(makeBox(row, 'cover', 0, 0, 400, 100), cover);
  expect(() => tap(text)).toThrow('row/cover" takes the touch');
  // The refused tap cancels its touch instead of releasing it, so neither count rises.
  expect([ground.mock.calls.length, cover.mock.calls.length]).toEqual([1, 0]);
});
