import { expect, it } from 'vitest';
import { prefabs as props } from '../../../content/prefabs/main/city/props';
import { prefabs as story } from '../../../content/prefabs/main/city/story';
import { prefabs as structures } from '../../../content/prefabs/main/city/structures';
import { taskIdConfig } from '../../../src/common/goto/tours';
import { CityLevel1 } from '../../../src/town/street/levels';

/** Half of what the user's feet cover. */
const FEET = { x: 27, y: 12 };
/** Just inside a ring, all the way around. */
const RIM = Array.from({ length: 16 }, (_, i) => (i * Math.PI) / 8).map(angle => ({
  x: 0.45 * Math.cos(angle),
  y: 0.45 * Math.sin(angle),
}));
const MATCH_SIGN = { x: 150, y: 290 };
/** By the special task with which the story leads to the first meal. */
const COUNTER = 1;
const RESTAURANT = { x: -2250, y: 293 };
const SPOT = 'city/guide/prefab_city_guide_spot';
const prefabs = { ...props, ...story, ...structures };

const propAt = (key: string) => {
  const { buildingName, pos } = CityLevel1.map[key]!;
  return [`city/mid/prefab_city_mid_building_${buildingName}`, pos] as const;
};

it.each([
  [1002, ...propAt('12')],
  [1003, ...propAt('13')],
  [1004, ...propAt('2')],
  [1005, ...propAt('5')],
  [1007, 'city/mid/prefab_city_mid_enterbattle', MATCH_SIGN],
  [2003, ...propAt('1')],
  [2005, ...propAt('14')],
  [3004, ...propAt('3')],
  [3005, ...propAt('17')],
  // The story puts its own places into the middle of their rings.
  [1006, SPOT, taskIdConfig[1006]!.circlePos!],
  [2001, SPOT, taskIdConfig[2001]!.circlePos!],
  [COUNTER, 'city/mid/structure/prefab_restaurant', RESTAURANT, 'collider_get_exp'],
])('reacts wherever the user stands in the ring of task %i', (task, path, pos, part = 'collider') => {
  const { circlePos, circleSize } = taskIdConfig[task]!;
  const place = prefabs[path]!.children!.find(({ name }) => name === part)!;
  const reach = { x: place.width! / 2 + FEET.x, y: place.height! / 2 + FEET.y };
  const missed = RIM.map(({ x, y }) => ({
    x: circlePos!.x + x * circleSize!.width - pos.x - place.x!,
    y: circlePos!.y + y * circleSize!.height - pos.y - place.y!,
  })).filter(({ x, y }) => Math.abs(x) > reach.x || Math.abs(y) > reach.y);
  expect(missed).toEqual([]);
});
