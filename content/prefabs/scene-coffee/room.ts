import { COFFEE_SPOTS, type CoffeeStation, coffeeBuildings } from '../../../src/names/society/plazaScenes';
import { type Child, node, type Pair, skeleton, slot, sprite } from '../../kit';
import { fieldBuilding, waitBar } from '../../kit/society/sharedField';
import { mat, solid, trigger, upright } from '../../kit/society/street';

const building = (name: keyof typeof coffeeBuildings, foot: Pair, ...children: Child[]) =>
  fieldBuilding(`prefab_coffee_building_${name}`, coffeeBuildings[name], foot, ...children);

const piece = (name: string, at?: Pair) => upright('sprite_building', `scene-coffee:furniture/${name}`, at);
const spot = (at: Pair, size: Pair) => trigger('collider_trigger', at, size, {}, mat({ scale: 0.8 }));

/** A machine on the back counter, above the spot at which it is used. */
const station = (name: CoffeeStation) =>
  building(
    name,
    [Math.max(-305, COFFEE_SPOTS[name].x), 176],
    skeleton('sprite_building', `scene-coffee:spine/machine/${name}`, { animation: 'idle1', at: [0, 14] }),
    waitBar([0, 160]),
    spot([0, -84], [50, 56]),
  );

const cupOn = (name: string, x: number) => node(name, { at: [x, 126] }, slot('sprite_cup', [76, 76], { hidden: true }));

export const prefabs = {
  prefab_bg: sprite(
    'prefab_bg',
    'scene-coffee:room',
    { size: [750, 1670] },
    // Where the maker serves. As a part of the counter, the mat would lie over his feet.
    mat({ at: [COFFEE_SPOTS.table.x, COFFEE_SPOTS.table.y + 12], scale: 0.8 }),
  ),
  ...Object.fromEntries([
    building(
      'table',
      [0, -217],
      piece('table'),
      solid('wall', [0, 50], [800, 110]),
      trigger('collider_trigger', [0, 124], [150, 40]),
      cupOn('slot1', -100),
      cupOn('slot2', 140),
      waitBar([0, 92]),
    ),
    building('order', [-280, -480], piece('order'), solid('wall', [-10, 10], [100, 30]), spot([120, 20], [70, 70])),
    building('trash', [-322, -80], piece('trash'), waitBar([20, 116]), trigger('collider_trigger', [40, 0], [110, 50])),
    building('exit', [0, -620], piece('exit'), trigger('collider_trigger', [0, 40], [170, 50])),
    ...(['milk', 'ice', 'coffee', 'cup', 'coffeecup'] as const).map(station),
  ]),
  // The plate hangs on a bone above the head; its cup stands on the tray in the raised hand.
  prefab_coffee_plate: node('prefab_coffee_plate', {}, slot('sprite_cup', [52, 52], { at: [58, -22] })),
  prefab_cup: node('prefab_cup', {}, slot('sprite_cup', [44, 44], { angle: -50 })),
};
