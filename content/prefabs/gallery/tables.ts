import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { area, chatList, fill, itemCard, label, node, script, sprite, table } from '../../kit';

const ROW: [number, number] = [640, 110];

/** Long lists to fling through. */
export const prefabs: Record<string, NodeData> = {
  'tables/rewards': node(
    'rewards',
    { pin: fill, size: [750, 1334], components: [script('RewardTable')] },
    area('back', '#fdf3d7', { pin: { left: 30, right: 30, top: 110, bottom: 60 }, size: [690, 1164] }),
    label('title', '一万份奖励', { pin: { top: 40, centerX: 0 }, style: 'title' }),
    table('list', {
      pin: { left: 45, right: 45, top: 125, bottom: 75 },
      size: [660, 1134],
      cell: [120, 120],
      gap: [12, 44],
      perLine: 5,
      margin: { top: 12, bottom: 40 },
    }),
  ),
  'tables/reward_cell': itemCard('reward_cell'),
  'tables/chat': node(
    'chat',
    { pin: fill, size: [750, 1334], components: [script('ChatShow')] },
    area('back', '#fdf3d7', { pin: { left: 30, right: 30, top: 110, bottom: 60 }, size: [690, 1164] }),
    label('title', '世界频道', { pin: { top: 40, centerX: 0 }, style: 'title' }),
    chatList('list', {
      pin: { left: 45, right: 45, top: 125, bottom: 75 },
      size: [660, 1134],
      rows: 12,
    }),
  ),
  'tables/chat_row': node(
    'chat_row',
    { size: ROW, anchor: [0.5, 1] },
    label('name', '', { at: [-ROW[0] / 2 + 12, 0], anchor: [0, 1], style: 'hint' }),
    sprite(
      'bubble',
      'ui/panel/card',
      { at: [-ROW[0] / 2, -34], size: ROW, anchor: [0, 1] },
      label('text', '', { at: [24, -16], size: [ROW[0] - 48, 30], anchor: [0, 1], overflow: 'grow', align: 'left' }),
    ),
  ),
};
