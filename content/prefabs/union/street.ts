import { PLAZA_STREET } from '../../../src/names/society/plaza';
import { label, leftLabel, node, richText, script, skeleton, slot, sprite } from '../../kit';
import { fieldCamera, STREET, scenery } from '../../kit/society/scenery';
import { visitorFigure } from '../../kit/society/sharedField';
import { carShadow, figureEffect, solid, speech, stacked, thing, trigger, upright } from '../../kit/society/street';

/** The plaza's world, drawn over the town's. */
const LAYER = 4;
/** Longer than the street: tours look beyond its ends. */
const LENGTH = 10_500;
/** Half the depth of a figure's box. */
const FEET = 13;
const LAMPS = [-4380, -3330, -2720, -1560, -330, 880, 2040, 2880, 4420];
const BENCHES = [-3440, -1660, -1400, 780, 1940];

const { back, front } = scenery({
  pictures: 'union:street',
  length: LENGTH,
  sky: [420, 0.76],
  distance: [420, 0.3],
  ground: [-136, 560],
  front: [-550, -0.1],
});

const { limit, top: TOP, bottom: BOTTOM } = PLAZA_STREET;

const canvas = node(
  'prefab_union_canvas',
  { layer: LAYER, components: [script('Union')] },
  fieldCamera(LAYER, 20),
  node('back', { at: STREET }, back),
  node(
    'mid',
    { at: STREET },
    node(
      'back',
      {},
      LAMPS.map((x, i) => upright(`lamp${i}`, thing('lamp'), [x, 240], stacked(1))),
      BENCHES.map((x, i) => upright(`bench${i}`, thing('bench'), [x, 250], stacked(1))),
    ),
    node('mid'),
    node('front'),
    solid('border_top', [0, TOP + FEET + 100], [LENGTH, 200]),
    solid('border_bot', [0, BOTTOM - FEET - 100], [LENGTH, 200]),
    solid('border_left', [-limit - 80, 100], [200, 800]),
    solid('border_right', [limit + 80, 100], [200, 800]),
  ),
  front,
);

export const prefabs = {
  prefab_union_canvas: canvas,
  prefab_union_player: visitorFigure(
    'prefab_union_player',
    1.25,
    [carShadow, figureEffect('effectride1', 20)],
    node('top', { at: [0, 200] }),
  ),
  // Above the name and the title, which the town's figures lack.
  prefab_union_dialog: node('prefab_union_dialog', {}, speech(75, 380)),
  prefab_union_box: node(
    'prefab_union_box',
    {},
    sprite('shadow', 'ui/shadow', { size: [84, 24] }),
    skeleton('spine', 'main:spine/city/chest', { scale: 0.8 }),
    sprite('sprite_hongbao', 'ui/icon/red-envelope', { at: [0, 38], size: [84, 84], hidden: true }),
    trigger('collider', [0, 0], [70, 40]),
  ),
  prefab_union_fly: node(
    'prefab_union_fly',
    {},
    slot('sprite_drop', [90, 90]),
    label('label_num', '', { at: [34, -32], style: 'light' }),
  ),
  prefab_union_reward: node(
    'prefab_union_reward',
    {},
    slot('sprite_res', [48, 48], { at: [-30, 80] }),
    leftLabel('label_num', '', { at: [0, 80], style: 'button' }),
  ),
  prefab_union_spend: node('prefab_union_spend', {}, slot('sprite_res', [52, 52])),
  prefab_union_huache: node(
    'prefab_union_huache',
    {},
    skeleton('huache', 'union:spine/plaza/float'),
    node(
      'hengfu',
      {},
      sprite('cloth', 'ui/tag/red', { size: [430, 58] }),
      richText('rich_content', '', { align: 'center', color: '#ffffff', fontSize: 26 }),
    ),
  ),
};
