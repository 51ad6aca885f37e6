import { node, redDot, sprite, touchArea } from '../../kit';

/** A badge in a list that is chosen from. */
export default touchArea(
  'prefab_head_node',
  { size: [108, 108] },
  sprite('bg', 'ui/panel/card', { size: [108, 108] }),
  node('head'),
  sprite('select', 'ui/select', { size: [116, 116], hidden: true }),
  redDot([42, 42]),
);
