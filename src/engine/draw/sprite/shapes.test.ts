import { expect, it } from 'vitest';
import { filledSpan, radialFan, slicedPieces, tiledPieces } from './shapes';

it.each([
  [0, 0.3, 0, 0.3],
  [0, 1.7, 0, 1],
  [0, -0.25, 0.75, 1],
  [0.5, -0.25, 0.25, 0.5],
  [0, Number.NaN, 0, 0],
])('fills a bar from %d by %d', (start, range, from, to) => {
  expect(filledSpan(start, range)).toEqual([from, to]);
});

it('fills a clock face up to the edges of the area', () => {
  const quarter = radialFan(0, 0.25);
  const round = ({ u, v }: { u: number; v: number }) => [u, v].map(value => Math.round(value * 100) / 100);
  expect(quarter.map(round)).toEqual([
    [0.5, 0.5],
    [1, 0.5],
    [1, 1],
    [0.5, 1],
  ]);
  expect(radialFan(0, 5)).toHaveLength(1 + 6);
  expect(radialFan(0.25, -0.25).map(round)).toEqual(quarter.map(round));
  expect(radialFan(0, 0)).toEqual([]);
});

it('keeps the borders of a stretched frame, and shrinks them together when there is no room', () => {
  const picture = { width: 30, height: 30 };
  const border = { left: 10, right: 10, top: 10, bottom: 10 };
  const columns = (width: number) =>
    slicedPieces({ left: 0, bottom: 0, width, height: 30 }, picture, border)
      .slice(0, 3)
      .map(piece => piece.x1 - piece.x0);
  expect(columns(100)).toEqual([10, 80, 10]);
  expect(columns(10)).toEqual([5, 0, 5]);
});

it('cuts the last tiles off', () => {
  const tiles = tiledPieces({ left: 0, bottom: 0, width: 25, height: 10 }, { width: 10, height: 10 });
  expect(tiles.map(({ x1, u1 }) => [x1, u1])).toEqual([
    [10, 1],
    [20, 1],
    [25, 0.5],
  ]);
});
