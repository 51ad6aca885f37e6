/*
 * Describes the town's scenery: buildings, ornaments, festive decorations, obstacles, small
 * effects and dropped rewards. Most buildings pair an upright picture with a trigger; the borders
 * and ornaments have no trigger at all. The `buildings` and `FESTIVE` tables are turned into
 * prefab paths at the end, so an entry there is enough to add one. Triggers made by `site` start
 * hidden and must be shown before they can be met, while the others are there from the start.
 */
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { type Child, label, node, pictureButton, skeleton, slot, sprite } from '../../../kit';
import { doormat, looping, solid, stacked, thing, trigger, upright } from '../../../kit/society/street';

/**
 * Folder for the pictures that are named by path here; the rest are looked up through `thing`.
 */
const CITY = 'main:textures/city/mid';

/** Contacts go by the root's name. A collider that is hidden is opened by the story. */
const building = (name: string, picture: string, at: [number, number], ...children: Child[]): NodeData =>
  node(name, {}, upright('sprite_building', picture, at), ...children);

/** As wide as the ring that the tutorial draws around it. */
const site = (at: [number, number], size: [number, number]) => trigger('collider', at, size, { hidden: true });

/**
 * `name` becomes the root's name, by which contacts are told apart, while `stem` only picks the
 * picture. That lets `wall2` and `wall3` share the picture of `wall2` and still be two buildings.
 * Only the width of the site varies; its height is 205 for all walls.
 */
const wall = (name: string, stem: string, at: [number, number], width: number) =>
  building(name, `${CITY}/wall/sprite_mid_${stem}`, [-20, -46], site(at, [width, 205]));
/**
 * The side goes into both the root's name and the picture: `left` gives `door_left` and
 * `sprite_mid_door_left_broke0`. Unlike a wall's site, this trigger is not hidden, so it is open
 * without the story's doing.
 */
const goal = (side: string, at: [number, number]) =>
  building(`door_${side}`, `${CITY}/field/sprite_mid_door_${side}_broke0`, [0, 0], trigger('collider', at, [590, 340]));
/**
 * Built once and listed under two keys below. Both prefabs are the same object and have the root
 * name `bus_station`, so contacts with either are reported alike, and a change to one would show
 * in the other.
 */
const station = building(
  'bus_station',
  thing('station'),
  [190, 40],
  site([187, -135], [850, 430]),
  doormat('collider_fuben', [170, 4]),
);

/**
 * The keys end up in the prefab paths, whereas the root names come from the first argument; they
 * differ for `bus_station_guidetype1`. In `chinatown` the plot hangs inside the trigger, so hiding
 * the trigger hides the plot too. Its place [0, 30] from the trigger at [28, -10] is [28, 20],
 * exactly where the building's picture stands.
 */
const buildings = {
  wall1: wall('wall1', 'wall1', [-40, -30], 680),
  wall2: wall('wall2', 'wall2', [-34, -31], 420),
  wall3: wall('wall3', 'wall2', [-43, -35], 500),
  house1: building('house1', thing('ruin'), [-341, -10], trigger('collider', [-460, -46], [900, 295])),
  house2: building('house2', thing('plot'), [-270, 20], site([-263, 9], [850, 385])),
  border_mid: building('border_mid', thing('fence'), [-260, 0]),
  border_mid2: building('border_mid2', thing('fence'), [-100, 0]),
  border_right: building('border_right', thing('fence'), [-420, 130]),
  door_left: goal('left', [-9, 38]),
  door_right: goal('right', [11, 47]),
  ornament_dianxiangan: building('ornament_dianxiangan', thing('pole'), [-60, 0]),
  ornament_qiecai: building('ornament_qiecai', thing('qiecai'), [0, 0]),
  ornament_chaocai: building('ornament_chaocai', thing('chaocai'), [0, 0]),
  bus_station: station,
  bus_station_guidetype1: station,
  chinatown: building(
    'chinatown',
    thing('chinatown'),
    [28, 20],
    trigger('collider', [28, -10], [500, 90], {}, upright('site', thing('plot'), [0, 30])),
  ),
};

/**
 * Each name is used three times: in the path, in the root's name and as the key given to `thing`,
 * so it must be known there.
 */
const FESTIVE = ['xueren1', 'xueren2', 'xueren3', 'xueren4', 'zhongguojie', 'denglong1', 'denglong2'];

/**
 * The angle turns the inner sprite and leaves the root upright, so three effects can share `spark`
 * at 10, 0 and 25 degrees.
 */
const effect = (name: string, picture: string, angle = 0) =>
  node(name, {}, sprite('sprite', thing(picture), { angle }));

/**
 * Table entries are spread in first, and the single prefabs follow under paths of their own; an
 * equal path further down would replace the earlier one. The barriers are named by their height,
 * `barrier200` to `barrier0`, so changing a number renames its node. The festive floor is tiled
 * because stretching one picture over 9000 would blur it. The hammer's anchor near its lower right
 * corner is the point about which it turns and scales.
 */
export const prefabs: Record<string, NodeData> = {
  ...Object.fromEntries(
    Object.entries(buildings).map(([name, prefab]) => [`city/mid/prefab_city_mid_building_${name}`, prefab]),
  ),
  ...Object.fromEntries(
    FESTIVE.map(name => [
      `city/mods/spring/prefab_mod_${name}`,
      node(`prefab_mod_${name}`, {}, upright('sprite', thing(name))),
    ]),
  ),
  'city/mods/spring/prefab_spring_floor': node(
    'prefab_spring_floor',
    stacked(-20),
    sprite('sprite', thing('confetti'), { anchor: [0.5, 0], size: [9000, 300], mode: 'tiled' }),
  ),

  'city/mid/prefab_city_mid_blockWall': node(
    'prefab_city_mid_blockWall',
    {},
    solid('collider', [100, 300], [200, 1000]),
    [200, 100, 0].map(y => upright(`barrier${y}`, thing('barrier'), [30, y])),
  ),
  'city/mid/prefab_city_mid_grass': node(
    'prefab_city_mid_grass',
    {},
    upright('sprite_grass', `${CITY}/grass/sprite_mid_glass`),
    trigger('collider', [0, 10], [110, 70]),
  ),
  'city/mid/prefab_city_box': node(
    'prefab_city_box',
    {},
    sprite('shadow', 'ui/shadow', { size: [110, 30] }),
    skeleton('spine', 'main:spine/city/chest'),
    trigger('collider', [0, 0], [80, 50]),
  ),
  'city/mid/prefab_city_mid_enterbattle': node(
    'prefab_city_mid_enterbattle',
    {},
    upright('sprite_icon', thing('matchSign')),
    // Above the arrow with which a tour points at the sign.
    node(
      'sprite_icon2',
      { at: [0, 143] },
      sprite('tag', 'ui/tag/red', { at: [0, 74], size: [190, 60] }, label('txt', '开始比赛', { style: 'button' })),
    ),
    trigger('collider', [-3, 8], [420, 250]),
  ),
  'city/mid/prefab_city_car': node('prefab_city_car', {}, pictureButton('sprite_car', thing('bus'), { at: [0, 150] })),

  'city/effect/prefab_city_mid_grass_effect1': effect('prefab_city_mid_grass_effect1', 'blade1'),
  'city/effect/prefab_city_mid_grass_effect2': effect('prefab_city_mid_grass_effect2', 'blade2'),
  'city/effect/prefab_city_mid_fix_effect1': effect('prefab_city_mid_fix_effect1', 'spark', 10),
  'city/effect/prefab_city_mid_fix_effect3': effect('prefab_city_mid_fix_effect3', 'spark'),
  'city/effect/prefab_city_mid_fix_effect4': effect('prefab_city_mid_fix_effect4', 'spark', 25),
  'city/guide/prefab_city_guide_buildeffect': node(
    'prefab_city_guide_buildeffect',
    {},
    sprite('dust', thing('dust'), { at: [0, 60], components: [looping('townPuff')] }),
    sprite('hammer', 'ui/icon/hammer', {
      at: [30, 50],
      size: [84, 84],
      anchor: [0.8, 0.1],
      components: [looping('townHammer')],
    }),
  ),

  'city/prefab_city_sprite_drop': node('prefab_city_sprite_drop', {}, slot('sprite_drop', [80, 80])),
  'city/prefab_city_fly_reward': node(
    'prefab_city_fly_reward',
    {},
    slot('sprite_drop', [84, 84], { at: [0, 60] }),
    label('label_num', '', { at: [0, 8], style: 'gold' }),
  ),
  'city/ui/prefab_city_res_fly': node('prefab_city_res_fly', {}, slot('sprite_res', [64, 64], { at: [0, 40] })),
};
