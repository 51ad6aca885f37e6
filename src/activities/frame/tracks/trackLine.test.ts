import { expect, it } from 'vitest';
import { lineLengths, placeByPoints } from './trackLine';

it.each([
  [1, 0, 0.5, [0, 0]],
  [1, 0, 0.8, [41, 0]],
  [2, 3, 0.2, [70, 77]],
  [3, 3, 0.2, [70, 29]],
  [3, 3, 0.8, [70, 75]],
  [4, 3, 0.5, [0, 0]],
  [4, 3, 0.8, [46, 0]],
  [5, 3, 0.8, [0, 0]],
])('draws mark %i with %i reached and %f of the next', (mark, reached, fraction, lengths) => {
  expect(lineLengths(mark, { reached, fraction })).toEqual(lengths);
});

it('places a score among equal targets and above the last', () => {
  expect([5, 10, 20, 99].map(points => placeByPoints([10, 10, 30], points))).toEqual([
    { reached: 0, fraction: 0.5 },
    { reached: 2, fraction: 0 },
    { reached: 2, fraction: 0.5 },
    { reached: 3, fraction: 1 },
  ]);
});
