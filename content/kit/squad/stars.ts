import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { type NodeOptions, node, picture, use } from '../node';
import { sprite } from '../sprite';

interface StarOptions extends NodeOptions {
  /** Side of one star. */
  star?: number;
  /** Badge stars change their colour: each has a `light` of its own. */
  badge?: boolean;
  /** A dark ground that grows with the row, for stars that stand on a picture. */
  plate?: boolean;
}

/** Five stars around a middle; hidden ones close up. `blank` covers a star that is not earned. */
export function starGroup(name = 'starGroup', options: StarOptions = {}): NodeData {
  const { star: side = 36, badge = false, plate = false, components = [], ...place } = options;
  const size: [number, number] = [side, side];
  const pitch = side * 0.86;
  const margin = plate ? side / 4 : 0;
  const layout = use('Layout', {
    flow: 'row',
    spacingX: pitch - side,
    paddingLeft: margin,
    paddingRight: margin,
    resize: true,
  });
  const ground = plate ? [use('Sprite', { picture: picture('ui/panel/dark'), mode: 'sliced' })] : [];
  return node(
    name,
    {
      size: [pitch * 5, side],
      ...place,
      components: [...ground, layout, ...components],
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
