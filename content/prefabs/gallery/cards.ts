import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import {
  avatarHead,
  badge,
  fameCard,
  itemCard,
  label,
  type NodeOptions,
  node,
  playerCard,
  roleCard,
  script,
  shopCell,
  smallPlayerCard,
  use,
} from '../../kit';

interface Wall {
  /** Which cards the gallery fills in. */
  wall: string;
  card: (name: string, options: NodeOptions) => NodeData;
  count: number;
  columns: number;
  /** From the middle of one card to that of the next. */
  pitch: [x: number, y: number];
  /** Height of the first row. */
  top: number;
  scale?: number;
}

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

const pet = (name: string, options: NodeOptions) => node(name, { ...options, components: [use('Skeleton')] });

const title = (text: string, y: number) => label(`title${y}`, text, { at: [0, y], style: 'title', fontSize: 34 });

/** Every card of the factories, filled from the catalogue. */
export const prefabs: Record<string, NodeData> = {
  'cards/players': node(
    'players',
    {},
    title('球员：六种品质、五个位置、零到五星', 610),
    cardWall({ wall: 'players', card: playerCard, count: 36, columns: 6, pitch: [122, 168], top: 490, scale: 0.58 }),
    title('教练', -480),
    cardWall({ wall: 'coaches', card: playerCard, count: 6, columns: 6, pitch: [122, 168], top: -580, scale: 0.5 }),
  ),
  'cards/items': node(
    'items',
    {},
    title('道具、装备、碎片……', 610),
    cardWall({ wall: 'items', card: itemCard, count: 30, columns: 6, pitch: [122, 150], top: 510, scale: 0.95 }),
    cardWall({ wall: 'badges', card: badge, count: 6, columns: 6, pitch: [118, 0], top: -215 }),
    cardWall({ wall: 'flags', card: badge, count: 6, columns: 6, pitch: [118, 0], top: -325 }),
    cardWall({
      wall: 'heads',
      card: (name, options) => avatarHead(name, 100, options),
      count: 6,
      columns: 6,
      pitch: [118, 0],
      top: -440,
    }),
    cardWall({ wall: 'pets', card: pet, count: 6, columns: 6, pitch: [118, 0], top: -600 }),
  ),
  'cards/others': node(
    'others',
    {},
    title('阵容、需求、名人堂与商店', 610),
    cardWall({ wall: 'roles', card: roleCard, count: 3, columns: 3, pitch: [242, 0], top: 400 }),
    cardWall({ wall: 'wanted', card: smallPlayerCard, count: 4, columns: 4, pitch: [170, 0], top: 105 }),
    cardWall({ wall: 'fame', card: fameCard, count: 3, columns: 3, pitch: [242, 0], top: -190 }),
    cardWall({ wall: 'goods', card: shopCell, count: 3, columns: 3, pitch: [236, 0], top: -520 }),
  ),
};
