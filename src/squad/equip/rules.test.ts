/*
 * Checks the rules for break materials: how the list is capped and sorted, and what the automatic
 * choice takes or leaves.
 */
import { expect, it } from 'vitest';
import type { BreakCosts } from '../../model/records/squad/equipReplies';
import { filledUp, materialsOf } from './forge/breakMaterials';

const costs = (items: number, ...pieces: [id: number, lv: number, pmId: number][]) =>
  ({
    itemInfo: [{ currNum: items, prob: 10 }],
    list: pieces.map(([id, lv, pmId]) => ({ id, lv, pmId, prob: 30 })),
  }) as BreakCosts;

it('lists no more than 200 items, and after them the pieces by level', () => {
  const ids = materialsOf(costs(350, [7, 9, 0], [8, 1, 0])).map(({ id }) => id);
  // Items have the ids -1 to -200, so the cut at 198 leaves the last two. Piece 8 has level 1 and
  // precedes piece 7 with level 9.
  expect(ids.slice(198)).toEqual([-199, -200, 8, 7]);
});

it.each([
  ['passes over what is worn', 0, 3, [-1, 2, 3]],
  ['stops when the break is certain', 65, 9, [-1, 2]],
  ['adds nothing to a certain one', 100, 9, []],
])('the automatic choice %s', (_what, chance, most, ids) => {
  // Piece 1 is worn and skipped. From 65 the item makes 75 and piece 2 makes 105, which ends the
  // filling.
  const all = materialsOf(costs(1, [1, 1, 5], [2, 1, 0], [3, 1, 0], [4, 1, 0]));
  expect(filledUp([], all, chance, most).map(({ id }) => id)).toEqual(ids);
});
