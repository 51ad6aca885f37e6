/*
 * Describes the node trees of the people, the carried stack, one brick and a speech bubble in the
 * town. Both player roots hold nodes under fixed names that start hidden or without a picture, to
 * be filled at run time.
 */
import { node, skeleton, slot, sprite, use } from '../../../kit';
import { carShadow, figureEffect, footShadow, speech, thing } from '../../../kit/society/street';

/** People are a little larger in the street than their skeletons are drawn. */
const SIZE = 1.25;

/**
 * SIZE sits on the player's root, so children grow with it: `top` at height 185 ends up 231.25
 * above the feet. The three hold nodes start hidden, and `spine` and `sprite_hold` have no asset
 * until one is set.
 */
export const prefabs = {
  'city/prefab_city_player': node(
    'prefab_city_player',
    { scale: SIZE, components: [use('Box', { width: 44, height: 20, moving: true })] },
    footShadow,
    carShadow,
    figureEffect('effectride1', 20),
    figureEffect('effect2', 50),
    node('body', {}, node('hold_back'), skeleton('spine', null)),
    figureEffect('effect1', 80),
    node('hold_box', { hidden: true }, slot('sprite_box', [96, 96])),
    node('hold_huanhu', { hidden: true }, sprite('sprite_hold', null)),
    node('hold_hand', { hidden: true }, sprite('fhlx', 'ui/icon/wrapped-gift', { size: [56, 56] })),
    node('top', { at: [0, 185] }),
  ),
  'city/prefab_city_player_res': node(
    'prefab_city_player_res',
    {},
    sprite('sprite_base', thing('hod'), { at: [-10, -12], hidden: true }),
    node('bricks'),
  ),
  'city/prefab_city_res_brick': sprite('prefab_city_res_brick', thing('brick')),
  'city/prefab_city_dialog': node('prefab_city_dialog', {}, speech(50, 380)),
};
