/*
 * Builds three gallery panels that show the kit's card factories side by side. Each panel is a
 * stack of walls, and a wall is a grid of equal cards that carries the `CardWall` script. The
 * layout here makes the cards without content; the script receives the wall's name, which tells it
 * what the wall is for.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import {
  avatarHead,
  badge,
  fameCard,
  itemCard,
  type NodeOptions,
  node,
  panel,
  playerCard,
  roleCard,
  script,
  shopCell,
  smallPlayerCard,
  use,
} from '../../kit';

/**
 * Describes one grid of cards.
 */
interface Wall {
  /** Which cards the gallery fills in. */
  wall: string;
  /**
   * Takes just a name and options; a factory with other parameters needs a wrapper, as
   * `avatarHead` does below.
   */
  card: (name: string, options: NodeOptions) => NodeData;
  /**
   * Above `columns`, the cards go on in a further row. The walls with a vertical pitch of 0 have
   * as many cards as columns, since a second row would cover the first.
   */
  count: number;
  /**
   * Also centres the grid: the columns spread evenly around x = 0.
   */
  columns: number;
  /** From the middle of one card to that of the next. */
  pitch: [x: number, y: number];
  /** Height of the first row. */
  top: number;
  /**
   * When left out, undefined is passed on to the factory.
   */
  scale?: number;
}

/**
 * With 6 columns and a pitch of 122, x runs from -2.5 * 122 = -305 to 305. Card 7 is in column 1
 * of row 1, so in the players' wall it stands at [-183, 466 - 164 = 302].
 */
const cardWall = ({ wall, card, count, columns, pitch: [x, y], top, scale }: Wall): NodeData =>
  node(
    wall,
    { components: [script('CardWall', { wall })] },
    ...Array.from({ length: count }, (_, i) =>
      card(`card${i}`, {
        at: [((i % columns) - (columns - 1) / 2) * x, top - Math.floor(i / columns) * y],
        scale,
      }),
    ),
  );

/**
 * Has a `Skeleton` component but names no skeleton, so nothing is chosen for it here.
 */
const pet = (name: string, options: NodeOptions) => node(name, { ...options, components: [use('Skeleton')] });

/** Every card of the factories, filled from the catalogue. */
export const prefabs: Record<string, NodeData> = {
  'cards/players': panel(
    'players',
    { title: '球员与教练', back: false },
    cardWall({ wall: 'players', card: playerCard, count: 36, columns: 6, pitch: [122, 164], top: 466, scale: 0.58 }),
    cardWall({ wall: 'coaches', card: playerCard, count: 6, columns: 6, pitch: [122, 164], top: -560, scale: 0.58 }),
  ),
  'cards/items': panel(
    'items',
    { title: '道具、装备、碎片', back: false },
    cardWall({ wall: 'items', card: itemCard, count: 30, columns: 6, pitch: [122, 146], top: 480, scale: 0.95 }),
    cardWall({ wall: 'badges', card: badge, count: 6, columns: 6, pitch: [118, 0], top: -215 }),
    cardWall({ wall: 'flags', card: badge, count: 6, columns: 6, pitch: [118, 0], top: -325 }),
    cardWall({
      wall: 'heads',
      // Puts the size 100 between name and options, where `avatarHead` expects it.
      card: (name, options) => avatarHead(name, 100, options),
      count: 6,
      columns: 6,
      pitch: [118, 0],
      top: -440,
    }),
    cardWall({ wall: 'pets', card: pet, count: 6, columns: 6, pitch: [118, 0], top: -600 }),
  ),
  'cards/others': panel(
    'others',
    { title: '阵容、名人堂与商店', back: false },
    cardWall({ wall: 'roles', card: roleCard, count: 3, columns: 3, pitch: [242, 0], top: 372 }),
    cardWall({ wall: 'wanted', card: smallPlayerCard, count: 4, columns: 4, pitch: [170, 0], top: 90 }),
    cardWall({ wall: 'fame', card: fameCard, count: 3, columns: 3, pitch: [242, 0], top: -194 }),
    cardWall({ wall: 'goods', card: shopCell, count: 3, columns: 3, pitch: [236, 0], top: -520 }),
  ),
};
