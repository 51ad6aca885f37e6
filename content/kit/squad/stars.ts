import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { type NodeOptions, node, use } from '../node';
import { sprite } from '../sprite';

interface StarOptions extends NodeOptions {
  /** Side of one star. */
  star?: number;
  /** Badge stars change their colour: each has a `light` of its own. */
  badge?: boolean;
}

/** Five stars around a middle; hidden ones close up. `blank` covers a star that is not earned. */
export function starGroup(name = 'starGroup', options: StarOptions = {}): NodeData {
  const { star: side = 36, badge = false, components = [], ...place } = options;
  const size: [number, number] = [side, side];
  const pitch = side * 0.86;
  return node(
    name,
    {
      size: [pitch * 5, side],
      ...place,
      components: [use('Layout', { flow: 'row', spacingX: pitch - side, resize: true }), ...components],
    },
    ...[1, 2, 3, 4, 5].map(i =>
      sprite(
        `star${i}`,
        'texture/card/sprite_card_star_light',
        { at: [(i - 3) * pitch, 0], size },
        badge && sprite('light', 'texture/card/sprite_card_star_light', { size }),
        sprite('blank', 'texture/card/sprite_card_star_dark', { size }),
      ),
    ),
  );
}
