import { expect, it } from 'vitest';
import { firstRound, wayUp } from './ladder';

it.each([
  [5, 5, '5-4 4-3 3-2 2-1'],
  [3, 5, '3-4 3-2 2-1'],
  [1, 5, '1-2'],
  [1, 1, ''],
])('leads rank %i of %i over %s', (rank, total, way) => {
  expect(
    wayUp(rank, total)
      .map(({ myRank, enemyRank }) => `${myRank}-${enemyRank}`)
      .join(' '),
  ).toBe(way);
});

it.each([
  [[4, 4, 2, 1], 3],
  [[4, 4, 4, 4], 4],
  [[0, 0, 0, 0], 3],
  [[], 1],
])('opens rounds at the steps %j on round %i', (steps, round) => {
  expect(firstRound(steps.map((step, index) => ({ step, round: index + 1 })))).toBe(round);
});
