import { expect, it } from 'vitest';
import { defineCycle } from './timetable';

const cup = defineCycle([
  { name: 'signUp', length: 100 },
  { name: 'groups', length: 10, rounds: 3 },
  { name: 'rest', length: 70 },
]);
const { start } = cup.phasesOf(5)[0];

it.each([
  [-1, 4, 'rest', 1, 1],
  [0, 5, 'signUp', 1, 100],
  [100, 5, 'groups', 1, 10],
  [129, 5, 'groups', 3, 1],
  [200, 6, 'signUp', 1, 100],
])('knows the phase %d after the start of a season', (time, season, step, round, cd) => {
  expect(cup.phaseAt(start + time)).toMatchObject({ season, step, round, cd });
});

it('spans a season', () => {
  expect(cup.span(start + 199)).toEqual({ start, end: start + 200 });
});
