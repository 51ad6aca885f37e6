import { beforeAll, expect, it } from 'vitest';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { spreadChests } from './chests/spreadChests';
import { getCoffeeSprite } from './coffee/drinks';
import { lineFills } from './hall/UnionScienceView';

beforeAll(() => setPlatform(new HeadlessPlatform()));

it.each([0, 300, 4400, -4400])('lays the best chest near a user at %i, and spreads the rest', userX => {
  const [best, ...rest] = spreadChests(
    [
      { type: 1, num: 400, cost: 0 },
      { type: 5, num: 1, cost: 9 },
    ],
    userX,
  );
  expect(best.type).toBe(5);
  expect(Math.abs(best.x - Math.max(-3400, Math.min(3400, userX)))).toBeLessThanOrEqual(1875);
  expect(rest.length).toBeLessThan(300);
  expect(rest.filter(({ x }) => Math.abs(x) >= 3400).length).toBeLessThan(3);
});

it.each([
  [4, 5.25, [1, 1]],
  [5, 5.25, [1, 0.5]],
  [6, 5.5, [0, 0]],
  [6, 5.75, [0.5, 0]],
  [7, 5.75, [0, 0]],
])('fills the line of level %i at %f', (lv, progress, fills) => {
  expect(lineFills(lv, progress)).toEqual(fills);
});

it.each([
  ['1,5,3', 'sprite_coffeecup_coffeemilk'],
  ['2', 'sprite_cup'],
  ['2,4', 'sprite_cup_ice'],
])('names the picture of the recipe %s', (recipe, name) => {
  expect(getCoffeeSprite(recipe)).toBe(name);
});
