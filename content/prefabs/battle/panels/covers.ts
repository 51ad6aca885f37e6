/*
 * Builds three covers that lie over the match: a lawn that sweeps across, the introduction of two
 * opponents, and the sign for a change of turn. Their moving parts rest outside a 750 wide view,
 * and must be moved in by code that knows their names. In each one the backdrop comes first, so
 * that the later children are drawn on it.
 */
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../../src/names/upTo';
import { area, blocker, fill, node, overlay, SCREEN, screenBackground, slot, sprite, use } from '../../../kit';
import { caption, matchSprite } from '../../../kit/competitions/match';
import { color } from '../../../paint/palette';

/**
 * Width of one mown band; the lawn is nine of them, 1350 across.
 */
const STRIPE = 150;
/**
 * The height of 2100 allows for the tilt: even the lower top corner of the widest stripe is about
 * 902 above the middle, past the lawn's own 850. The light bands stand at -450, -150, 150 and 450,
 * so dark ones remain between them and at both ends.
 */
const stripe = (name: string, x: number, width: number, tint: string): NodeData =>
  area(name, tint, { at: [x, 0], size: [width, 2100], angle: -10 });

/** A mown lawn with slanted edges. It covers the highest screen, and rests out of sight 1453 to either side. */
const lawn = node(
  'sprite_bg',
  { at: [-1453, 0], size: [1500, 1700], components: [use('InputBlocker')] },
  stripe('edge', 0, 9 * STRIPE + 170, color.gold),
  stripe('line', 0, 9 * STRIPE + 60, color.white),
  stripe('grass', 0, 9 * STRIPE, color.pitch),
  upTo(4).map(k => stripe(`stripe${k}`, (2 * k - 5) * STRIPE, STRIPE, color.pitchLight)),
  matchSprite('circle', 'covers/centre', { size: [460, 460] }),
);

/**
 * Only the place depends on `way`; the inside reads from left to right in both halves. The plate
 * begins at 760 - 290 = 470, out of a view that ends at 375.
 */
const versusHalf = (name: string, way: number, y: number): NodeData =>
  node(
    name,
    { at: [way * 760, y] },
    slot('sprite_bg', [580, 270]),
    node('head', { at: [-206, 72] }),
    caption('label_name', '', [-14, 72], [300, 50], { align: 'left' }),
    sprite('sprite_power', 'ui/icon/fire', { at: [-206, 4], size: [46, 46] }),
    caption('label_power', '', [-44, 4], [240, 44], { style: 'gold', align: 'left' }),
    sprite('sprite_server', 'ui/icon/globe-with-meridians', { at: [-206, -62], size: [42, 42] }),
    caption('label_server', '', [-44, -62], [240, 36], { align: 'left' }),
    slot('sprite_rank', [130, 130], { at: [176, 0] }),
    slot('sprite_rankfont', [60, 44], { at: [176, -52] }),
    caption('label_rank', '', [166, -92], [170, 32]),
  );

/**
 * The sprite without a picture shows nothing until it gets a frame. The turn sign ends at -800 +
 * 375 = -425, and its mask starts fully clear, so that cover is invisible at first although
 * nothing in it is hidden.
 */
export const prefabs = {
  prefab_battle_interlude: overlay(
    'prefab_battle_interlude',
    {},
    lawn,
    sprite('sprite_anim', null, { at: [-718, 0], scale: 1.5 }),
  ),
  prefab_battle_interluderank: overlay(
    'prefab_battle_interluderank',
    {},
    screenBackground('night'),
    area('sprite_shade', '#0b1a12', { size: SCREEN, pin: fill, alpha: 130 }),
    sprite('sprite_light', 'ui/glow', { at: [0, 30], size: [700, 700] }),
    versusHalf('host', -1, 219.5),
    versusHalf('guest', 1, -161.5),
    matchSprite('sprite_versus', 'bars/versus', { at: [0, 30], size: [190, 190] }),
    blocker('block', false),
  ),
  prefab_battle_turn_change: overlay(
    'prefab_battle_turn_change',
    {},
    area('sprite_mask', '#000000', { size: SCREEN, pin: fill, alpha: 0 }),
    node(
      'turn',
      { at: [-800, 0] },
      matchSprite('sprite_bg', 'banner/streaks_night', { size: [750, 200] }),
      slot('sprite_turn_type', [480, 260]),
    ),
  ),
};
