/*
 * Builds three panels with long lists, of rewards, players and chat, along with the cell for the
 * rewards and the row for the chat. The panels share one sheet of paper and one set of insets for
 * the list on it.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { avatarHead, chatList, itemCard, label, node, PLAYER_CARD, panel, sprite, table } from '../../kit';

/**
 * Size of a chat row; the places of its parts are derived from it.
 */
const ROW: [number, number] = [640, 110];
/**
 * The head's left edge meets the row's, at -320.
 */
const HEAD = 84;
/**
 * 640 - 84 - 16 = 540: the bubble runs from -220 to the row's right edge, 16 clear of the head.
 */
const BUBBLE = ROW[0] - HEAD - 16;

/**
 * One object, used in all three panels.
 */
const paper = sprite('paper', 'ui/panel/window', {
  size: [710, 1178],
  at: [0, -58],
  pin: { left: 20, right: 20, top: 124, bottom: 32 },
});
/**
 * Lies inside the paper's insets on every side, so the lists stay off its border.
 */
const inside = { left: 45, right: 45, top: 146, bottom: 56 };
/**
 * What `inside` leaves of 750 by 1334: 750 - 90 and 1334 - 202.
 */
const LIST: [number, number] = [660, 1132];

/** Long lists to fling through. */
export const prefabs: Record<string, NodeData> = {
  'tables/rewards': panel(
    'rewards',
    { title: '一万份奖励', back: false, view: 'RewardTable' },
    paper,
    table('list', {
      pin: inside,
      size: LIST,
      cell: [120, 120],
      gap: [12, 44],
      perLine: 5,
      margin: { top: 12, bottom: 40 },
    }),
  ),
  'tables/reward_cell': itemCard('reward_cell'),
  'tables/players': panel(
    'players',
    { title: '全部球员', back: false, view: 'PlayerTable' },
    paper,
    table('list', { pin: inside, size: LIST, cell: PLAYER_CARD, gap: [20, 20], perLine: 3 }),
  ),
  'tables/chat': panel(
    'chat',
    { title: '世界频道', back: false, view: 'ChatShow' },
    paper,
    chatList('list', { pin: inside, size: LIST, rows: 12 }),
  ),
  'tables/chat_row': node(
    'chat_row',
    { size: ROW, anchor: [0.5, 1] },
    avatarHead('head', HEAD, { at: [(HEAD - ROW[0]) / 2, -52] }),
    label('name', '', { at: [HEAD + 24 - ROW[0] / 2, 0], anchor: [0, 1], style: 'hint' }),
    sprite(
      'bubble',
      'ui/panel/row',
      { at: [ROW[0] / 2 - BUBBLE, -34], size: [BUBBLE, 76], anchor: [0, 1] },
      label('text', '', { at: [24, -16], size: [BUBBLE - 48, 30], anchor: [0, 1], overflow: 'grow', align: 'left' }),
    ),
  ),
};
