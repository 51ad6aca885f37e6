/*
 * Builds the houses along the club's street as separate prefabs, each placed by its x on a common
 * front line. Small functions make the recurring parts: the upright picture, the door trigger with
 * its mat, a wider approach trigger and the closed sign. Each building becomes a key and node
 * pair, and the pairs are gathered into the exported record. Children use coordinates relative to
 * the foot of the door, so moving a house takes its triggers along.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { type PlazaBuilding, plazaBuildings, UnionEnterPos } from '../../../src/names/society/plaza';
import { type Child, label, leftLabel, node, type Pair, skeleton, sprite } from '../../kit';
import { fieldBuilding, waitBar } from '../../kit/society/sharedField';
import { mat, stacked, trigger, upright } from '../../kit/society/street';

/** The height of the street on which the houses stand. */
const FRONT = 250;
/** Doors reach this far into the street: the places at which players arrive lie below. */
const DOOR = { y: 215, size: [130, 80] as Pair };

/** The children are laid out in the street's units, from the foot of the house's door at `x`. */
function building(name: PlazaBuilding, x: number, ...children: Child[]): [string, NodeData] {
  // The parameter type limits names to known plaza buildings, so the lookup in plazaBuildings is
  // checked at compile time. The result is a pair, ready for Object.fromEntries.
  return fieldBuilding(`prefab_union_building_${name}`, plazaBuildings[name], [x, FRONT], ...children);
}

/**
 * The child name can be changed because one building may hold two pictures: 'sign' adds its desk
 * as sprite_desk, beside sprite_building.
 */
const house = (name: string, child = 'sprite_building') => upright(child, `union:buildings/${name}`);
/**
 * A single value used by five buildings, so an edit here affects all of them. It starts hidden.
 */
const closed = upright('sprite_close', 'union:buildings/closed', [0, -8], { hidden: true });
/**
 * Reaches from -145 to 105 around the foot of the door and is wider than the entrance wherever
 * both are used, such as 640 against 170 at the stage. A player walking up therefore meets it
 * before the door.
 */
const nearby = (width: number) => trigger('collider_pretrigger', [0, -20], [width, 250]);
/**
 * DOOR.y is a street coordinate, while children count from the house front, hence the subtraction:
 * 215 - 250 = -35. Wider doors pass their own width; the depth stays 80.
 */
const entrance = (width = DOOR.size[0]) =>
  trigger('collider_trigger', [0, DOOR.y - FRONT], [width, DOOR.size[1]], {}, mat({ at: [0, -8] }));

/**
 * The sign of x decides the facing: the guard at 150 is mirrored by a negative x scale, the one at
 * -150 is not, so the two face opposite ways. No skeleton is set here.
 */
const guard = (name: string, x: number) =>
  node(name, { at: [x, -14], hidden: true }, skeleton('baobiao', null, { scale: [x > 0 ? -1.3 : 1.3, 1.3] }));

/**
 * Rows run down from y = 397 for place 1 to 121 for place 5, in steps of 69. The first three
 * places show a medal and later ones the number, so a row has either sprite_rank or label_rank,
 * and a lookup must allow for the absent one.
 */
const rankRowOnBoard = (place: number) =>
  node(
    `rank${place}`,
    { at: [0, 466 - place * 69], hidden: true },
    place <= 3
      ? sprite('sprite_rank', `ui/medal/${place}`, { at: [-180, 0], size: [44, 52] })
      : label('label_rank', `${place}`, { at: [-180, 0], style: 'strong' }),
    sprite('sprite_vip', 'ui/tag/orange', { at: [-128, 0], size: [46, 30], hidden: true }),
    label('label_vip', '', { at: [-128, 1], style: 'light', fontSize: 19, hidden: true }),
    leftLabel('label_name', '', { at: [-99.8, 0], size: [160, 30], fontSize: 23 }),
    leftLabel('label_server', '', { at: [-99.8, -15], size: [160, 24], style: 'hint', fontSize: 17 }),
    label('label_score', '', { at: [104, 0], size: [76, 32], style: 'good', fontSize: 24 }),
    node('reward', { at: [178, 0], scale: 0.46 }),
  );

/**
 * Money is in the 'bad' style and contribution in the 'good' one, setting what is paid apart from
 * what is gained.
 */
const donationTip = sprite(
  'tip',
  'ui/panel/card',
  { at: [48, 170], size: [190, 110] },
  sprite('gold', 'texture/res/sprite_icon_money', { at: [-56, 24], size: [42, 42] }),
  leftLabel('label_money', '', { at: [-26, 24], size: [104, 34], style: 'bad' }),
  sprite('point', 'texture/res/sprite_icon_FAcontribution', { at: [-56, -20], size: [42, 42] }),
  leftLabel('label_point', '', { at: [-26, -20], size: [104, 34], style: 'good' }),
);

/**
 * The x is relative to the arcade's centre and repeats the offset of the matching shop entrance
 * below.
 */
const shutter = (name: string, x: number) => upright(name, 'union:buildings/sprite_union_shop_doorclose', [x, 0]);
/**
 * The street position of the whole arcade. The picture and the three separate shop doors are all
 * derived from it, so they move together.
 */
const ARCADE = 3676;

/**
 * The arcade has no entrance of its own: normalshop, diamshop and team are buildings consisting of
 * just a door, at 3652, 3184 and 4162, under the shutters. A shutter and its door must be shifted
 * together. In the café, label_open lies over the opening hours and starts hidden, as their
 * alternative. The range prefab starts at scale 0, so its ring is invisible until something scales
 * it up.
 */
export const prefabs = {
  ...Object.fromEntries([
    building(
      'stage',
      -3950,
      house('stage'),
      entrance(170),
      nearby(640),
      guard('baobiao1', -150),
      guard('baobiao2', 150),
      closed,
    ),
    building('caipiao', UnionEnterPos.caipiao, house('caipiao'), entrance(), closed),
    building('station', 0, house('station')),
    building('notice', UnionEnterPos.notice + 100, house('notice'), entrance(), [1, 2, 3, 4, 5].map(rankRowOnBoard)),
    building('park', UnionEnterPos.park, house('park'), entrance(), closed),
    building('union', UnionEnterPos.union, house('union'), entrance()),
    building('donate', -1100, house('donate'), donationTip, entrance(240), nearby(500), closed),
    building(
      'sign',
      -660,
      house('sign'),
      house('desk', 'sprite_desk'),
      sprite(
        'dialog',
        'ui/bubble',
        { at: [-70, 206], size: [200, 84], hidden: true },
        label('txt', '来签到吧！', { at: [0, 8] }),
      ),
      // Below the feet of who stands there.
      waitBar([0, -112]),
      entrance(240),
      nearby(500),
    ),
    building(
      'coffee',
      UnionEnterPos.coffee,
      house('coffee'),
      label('label_title', '营业时间', { at: [-116, 250], style: 'hint', fontSize: 25 }),
      label('label_time', '', { at: [54, 250], size: [220, 34] }),
      label('label_open', '', { at: [-10, 250], size: [350, 34], style: 'bad', hidden: true }),
      entrance(),
      closed,
    ),
    building(
      'shops',
      ARCADE,
      house('shops'),
      shutter('sprite_diamshop', -492),
      shutter('sprite_normalshop', -24),
      shutter('sprite_teamshop', 486),
    ),
    building('normalshop', ARCADE - 24, entrance()),
    building('diamshop', ARCADE - 492, entrance()),
    building('team', ARCADE + 486, entrance()),
  ]),
  'buildings/prefab_union_building_sign_role': node(
    'prefab_union_building_sign_role',
    {},
    skeleton('role', null, { at: [0, -150], scale: [-1.25, 1.25] }),
  ),
  'buildings/prefab_union_building_range': node(
    'prefab_union_building_range',
    { scale: 0, ...stacked(-1) },
    sprite('sprite_circle', 'union:ring', { size: [500, 250] }),
  ),
};
