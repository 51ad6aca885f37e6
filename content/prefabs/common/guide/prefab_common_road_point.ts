import { node, sprite, use } from '../../../kit';

/** Stands at its goal and looks up; the row of arrows runs from below to it. */
export default node(
  'prefab_common_road_point',
  { components: [use('SortIndex', { index: 900 })] },
  sprite('sprite_road_point', 'guide/road', { size: [300, 75], anchor: [0, 0.5], angle: -90, mode: 'tiled' }),
);
