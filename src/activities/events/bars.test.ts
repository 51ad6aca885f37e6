import { expect, it } from 'vitest';
import { milestoneFill, starLine } from './bars';

it.each([
  [0, 0],
  [4, 0.46],
  [15, 0.98],
  [99, 1],
])('fills the bar of the milestones at %i to %f', (curr, fill) => {
  expect(milestoneFill([1, 3, 6, 10, 15].map(target => ({ curr, target })))).toBeCloseTo(fill);
});

it.each([
  [[10, 20, 30], 5, '35,0 0,0 0,0'],
  [[10, 20, 30], 11, '70,16 0,0 0,0'],
  [[10, 20, 30], 17, '70,80 28,0 0,0'],
  [[10, 20, 30], 31, '70,80 70,80 70,0'],
  [[10, 10], 10, '70,80 70,0'],
])('draws the line through %j at %i stars', (rungs, stars, lengths) => {
  expect(rungs.map((_, index) => starLine(rungs, index, stars)).join(' ')).toBe(lengths);
});
