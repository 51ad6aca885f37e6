/*
 * Describes what the story puts into the town: cars whose passengers speak, speech bubbles, a
 * banner, a shot at goal, a spot to walk to and the ship. The boards under the cars start hidden
 * and wait for a line of text. Their bubble is turned upside down by a negative scale, so the text
 * is its sibling and not its child, or it would be flipped as well.
 */
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { type Child, label, node, skeleton, sprite } from '../../../kit';
import { looping, speech, thing, trigger } from '../../../kit/society/street';

/** A bubble whose tip is at the node's place. */
const bubble = (name: string, at: [number, number]): NodeData => node(name, { at }, speech(75, 400));

/** It hangs below a car, where it hides nobody who stands at the kerb. */
const board = (name: string, x: number, ...children: Child[]): NodeData =>
  node(
    name,
    { at: [x, -170], hidden: true },
    sprite('sprite_bg', 'ui/bubble', { at: [0, 95], size: [400, 150], scale: [1, -1] }),
    label('label_content', '', { at: [0, 85], size: [356, 100], fontSize: 27, lineHeight: 33 }),
    ...children,
  );

/** Tells who speaks from a car that has several passengers. */
const speaker = (name: string, title: string, x: number) =>
  board(
    name,
    x,
    sprite(
      'name',
      'ui/tag/green',
      { at: [-130, 146], size: [110, 40] },
      label('txt', title, { style: 'light', fontSize: 23 }),
    ),
  );

/**
 * Returns a path and its prefab as a pair for `Object.fromEntries`. `name` sets the path and the
 * root, `kind` only the skeleton: `car3` with `tractor` gives `prefab_city_guide_car3` drawn from
 * `main:spine/city/ride/tractor`.
 */
const car = (name: string, kind: string, ...boards: Child[]): [string, NodeData] => [
  `city/guide/prefab_city_guide_${name}`,
  node(`prefab_city_guide_${name}`, {}, skeleton('car', `main:spine/city/ride/${kind}`), ...boards),
];

/**
 * The two boards of `car3` nearly cover each other, at x 110 and 130, so they suit speakers who
 * take turns. The name tag lies 130 to the left of its board's middle, at x -20 and 0 from the
 * car.
 */
export const prefabs: Record<string, NodeData> = {
  ...Object.fromEntries([
    car('car', 'taxi'),
    car('car2', 'truck', board('dialog', 0)),
    car('car3', 'tractor', speaker('gastow', '司机', 110), speaker('brolund', '教练', 130)),
  ]),
  'city/guide/prefab_city_guide_laba_dialog': bubble('prefab_city_guide_laba_dialog', [-160, -150]),
  'city/prefab_city_common_dialog2': bubble('prefab_city_common_dialog2', [0, 0]),
  'city/prefab_city_common_dialog': node(
    'prefab_city_common_dialog',
    {},
    sprite('sprite_bg', 'ui/ribbon/red', { at: [100, 60], size: [620, 116] }),
    label('label_content', '', { at: [100, 70], size: [440, 60], style: 'title' }),
  ),
  'city/guide/prefab_city_guide_shoot_effect': node(
    'prefab_city_guide_shoot_effect',
    {},
    node('trail', { at: [34, 12], scale: 0.25 }, sprite('dust', thing('dust'), { components: [looping('townPuff')] })),
    sprite('ball', 'ui/icon/soccer-ball', { at: [0, 30], size: [48, 48] }),
  ),
  // It lies unseen in the ring that the tutorial draws.
  'city/guide/prefab_city_guide_spot': node('prefab_city_guide_spot', {}, trigger('collider', [0, 0], [500, 205])),
  'city/mid/prefab_city_ship': node(
    'prefab_city_ship',
    {},
    sprite('sprite_sea', thing('sea'), { at: [700, -560], size: [1700, 1300] }),
    node('node_pos_1', { at: [490, -350] }),
    node('node_pos_2', { at: [610, -350] }),
    sprite('sprite_ship', thing('ship'), { at: [530, -400] }),
  ),
};
