import { node, skeleton, sprite } from '../../kit';

/** A pet that follows a figure. */
export default node(
  'prefab_pet_node',
  {},
  sprite('shadow', 'ui/shadow', { size: [60, 18] }),
  // The animals are drawn looking to the left, and figures look to the right.
  node('body', { scale: [-0.8, 0.8] }, skeleton('spine', null)),
);
