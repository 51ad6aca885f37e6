/*
 * Defines the star animation, a small chapter row with a star count, and the full-screen scene in
 * which new players arrive by car or plane. Each key repeats the name of its root node. In the
 * arrival scene the vehicles, the night picture and the figure nodes start hidden, so the scene
 * opens on the stadium, title and skip button until `MissionCollect` or its animation changes
 * that.
 */
import { upTo } from '../../../src/names/upTo';
import { button, fill, label, mask, node, row, SCREEN, script, skeleton, sprite, touchArea } from '../../kit';
import { REPAIR_ROW } from '../../kit/competitions/stage';
import { banner } from '../../kit/dialogs/celebration';

/**
 * The day and night pictures share this size, so the night one covers the day one exactly when it
 * is shown.
 */
const STRIP: [number, number] = [750, 700];

/**
 * Five places of 140 with no gap fill the 700 wide `rolePosGroup`, so a change to the count or the
 * width must keep that product. `roleGroup` uses the same indices, which pairs `role1` with
 * `rolePos1`.
 */
export const prefabs = {
  prefab_star: skeleton('prefab_star', 'mission:spine/delivery/star', { scale: 0.5 }),

  prefab_repairstar_node: node(
    'prefab_repairstar_node',
    { size: REPAIR_ROW },
    touchArea(
      'sprite_btn',
      { size: REPAIR_ROW },
      sprite('sprite_choose', 'ui/row/yellow', { size: [116, 52], hidden: true }),
    ),
    label('label_chapter', '', { at: [-25, 0], size: [56, 32], style: 'strong', fontSize: 23 }),
    sprite('sprite_tick', 'ui/tick', { at: [30, 0], size: [34, 34] }),
    sprite(
      'star',
      'texture/card/sprite_card_star_light',
      { at: [14, 1], size: [24, 24] },
      label('label_star', '', { at: [27, -1], style: 'strong', fontSize: 22 }),
    ),
  ),

  prefab_collectStar: node(
    'prefab_collectStar',
    { size: SCREEN, pin: fill, components: [script('MissionCollect')] },
    mask('sprite_mask', 200),
    sprite(
      'bg',
      'mission:textures/sprite_arrival_stadium',
      { size: STRIP },
      sprite('bg2', 'mission:textures/sprite_arrival_night', { size: STRIP, hidden: true }),
    ),
    banner('新援驾到', 380),
    node('carParent', { at: [0, -90] }, skeleton('car', 'mission:spine/delivery/car', { hidden: true })),
    node('airParent', { at: [0, -60] }, skeleton('air', 'mission:spine/delivery/plane', { hidden: true })),
    row(
      'rolePosGroup',
      { at: [0, -200], size: [700, 10], gap: 0 },
      upTo(5).map(i => node(`rolePos${i}`, { size: [140, 10], hidden: true })),
    ),
    node(
      'roleGroup',
      {},
      upTo(5).map(i => node(`role${i}`, { hidden: true })),
    ),
    node('role', { at: [0, -140] }),
    button('btn_skip', '跳过', { at: [260, -420], size: [170, 72], tone: 'blue' }),
  ),
};
