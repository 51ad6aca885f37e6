import { expect, it } from 'vitest';
import type { ScheduleRow } from '../../model/records/competitions/tournament';
import { cheerBonus } from './room/CheerWindow';
import { markNext } from './ScheduleDialog';
import { hasHostWon, parseScore } from './score';

it.each([
  ['10:9', true],
  ['2:2;4:3', true],
  ['2:2;4:5', false],
  ['1:1', false],
])('knows whether the host has won %s', (result, hasWon) => {
  expect(hasHostWon(parseScore(result))).toBe(hasWon);
});

it.each([
  [[0], [1]],
  [[0, 0, 0], [1]],
  [[1, 1, 0, 0], [3]],
  [[0, 1, 0], [3]],
  [[1, 1], []],
])('marks in a schedule with the states %j the rounds %j', (states, marked) => {
  const rows = states.map((state, i) => ({ round: i + 1, state }) as ScheduleRow).reverse();
  expect(markNext(rows).flatMap(({ next, round }) => (next ? [round] : []))).toEqual(marked);
});

it('loses no per cent of a cheer to binary fractions', () => {
  const bonusOf = (value: number) => cheerBonus({ canGuwu: 1, guwuFlag: 0, guwuEffect: `all=${value}` });
  expect([0.05, 0.29, 0.57, 0.059].map(bonusOf)).toEqual([5, 29, 57, 5]);
});
