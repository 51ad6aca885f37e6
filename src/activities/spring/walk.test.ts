import { expect, it } from 'vitest';
import { walkSteps } from './walk';

it.each([
  [15, 0, 4, 34],
  [15, 4, 4, 30],
  [14, 14, 13, 41],
  [5, 3, 1, 13],
  [1, 1, 0, 2],
])('walks over %i slots from %i to %i in %i steps', (slots, rest, won, length) => {
  const steps = walkSteps(slots, rest, won);
  expect(steps).toHaveLength(length);
  expect(steps.at(-1)?.place).toBe(won);
});
