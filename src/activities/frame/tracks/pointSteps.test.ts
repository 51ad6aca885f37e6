import { expect, it } from 'vitest';
import { TaskState } from '../../../names/TaskState';
import { firstOpenStep, pointLine } from './pointSteps';

it.each([
  [12, 5, 5],
  [12, 12, 8],
  [12, 1, undefined],
  [5, 5, undefined],
  [3, 3, undefined],
])('scrolls %i steps of which %i are claimed to %s', (length, claimed, step) => {
  const steps = Array.from({ length }, (_, i) => ({ state: i < claimed ? TaskState.claimed : TaskState.running }));
  expect(firstOpenStep(steps)).toBe(step);
});

it.each([
  [0, 50, [0, 0]],
  [0, 100, [70, 75]],
  [1, 200, [75, 0]],
  [1, 201, [70, 75]],
  [1, 300, [70, 77]],
  [2, 280, [46, 0]],
  [2, 999, [70, 0]],
])('draws the line of step %i at %i points', (index, points, lengths) => {
  expect(pointLine([100, 200, 300], index, points)).toEqual(lengths);
});
