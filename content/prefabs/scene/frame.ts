import { label, node, script, slot, sprite } from '../../kit';
import { fieldCamera } from '../../kit/society/scenery';
import { visitorFigure } from '../../kit/society/sharedField';
import { solid } from '../../kit/society/street';

/** The scenes' world, drawn over the plaza's and the town's. */
const LAYER = 8;

export const prefabs = {
  prefab_scene_canvas: node(
    'prefab_scene_canvas',
    { layer: LAYER, components: [script('Scene')] },
    fieldCamera(LAYER, 30),
    node('back'),
    node(
      'mid',
      {},
      ['back', 'mid', 'front2', 'front'].map(layer => node(layer)),
      ['left', 'right'].map(side => solid(`border_${side}`, [0, 0], [10, 1600])),
      ['top', 'bot'].map(side => solid(`border_${side}`, [0, 0], [2000, 10])),
    ),
    node('front'),
  ),
  prefab_scene_player: visitorFigure(
    'prefab_scene_player',
    1,
    false,
    sprite(
      'qipao',
      'ui/bubble',
      { at: [0, 226], size: [104, 104], hidden: true },
      slot('sprite_cup', [68, 68], { at: [0, 10] }),
    ),
  ),
  prefab_scene_dialog: node(
    'prefab_scene_dialog',
    {},
    sprite(
      'sprite_bg',
      'ui/bubble',
      { size: [204, 100] },
      label('label_content', '', { at: [0, 8], size: [180, 70], fontSize: 23, lineHeight: 27 }),
    ),
  ),
};
