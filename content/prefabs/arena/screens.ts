/*
 * Builds the arena screen and the row for its ranking. The player's own header stays in place
 * while a board beneath it holds four pages, for opponents, shop, ranking and match records, and a
 * row of tabs at the bottom has one tab for each. Every page starts hidden, so nothing shows on
 * the board until a page is switched on. Pins tie the parts to the edges of the screen, and the
 * offsets of header, board and tabs depend on one another.
 */
import { upTo } from '../../../src/names/upTo';
import {
  board,
  button,
  type Child,
  fill,
  headerPicture,
  iconButton,
  label,
  leftLabel,
  listRow,
  node,
  panel,
  priceButton,
  rankRow,
  richText,
  SCREEN,
  screenBackground,
  sprite,
  TOP_BAR,
  tabRow,
  titleBar,
  touchArea,
} from '../../kit';
import {
  darkPlate,
  goodsTable,
  lightText,
  matchTable,
  plusButton,
  rankTable,
} from '../../kit/competitions/competition';

/**
 * Pinned 8 below the title bar and 250 high, so it ends at TOP_BAR + 258; the board starts at
 * TOP_BAR + 266. A change in height has to be carried over to the board's top.
 */
const common = headerPicture(
  'common',
  { tone: 'red', header: ['none'], at: [0, 424], size: [726, 250], pin: { top: TOP_BAR + 8 } },
  node(
    'info',
    { at: [-280, 50] },
    node('sprite_Head'),
    leftLabel('label_teamName', '', { at: [66, 36], size: [250, 38], style: 'button', fontSize: 30 }),
    leftLabel('label_power', '', { at: [66, 0], size: [250, 30], style: 'light', fontSize: 23 }),
  ),
  leftLabel('label_rank', '', { at: [-214, 8], style: 'gold', fontSize: 36 }),
  darkPlate(
    'sprite_time_bg',
    { at: [-50, -76], size: [590, 60] },
    label('label_reward_time', '', { at: [176, 0], size: [220, 34], style: 'light', fontSize: 23 }),
  ),
  lightText('txt_reward1', { at: [-266, -76] }),
  lightText('txt_reward2', { at: [-116, -76] }),
  sprite('sprite_sign', 'ui/icon/crossed-swords', { at: [160, 40], size: [140, 140] }),
  iconButton('btnFormat', 'ui/icon/clipboard', '阵容', { at: [302, -56] }),
);

/**
 * Opponents 1, 2 and 3 land at y 254, 48 and -158, with 12 between rows 194 high. The two reward
 * texts start at x 0 and 112 inside reward and are anchored at the left, so a long first text
 * grows towards the second. As map calls this function directly, any second parameter would
 * receive the index.
 */
const competitor = (n: number) =>
  listRow(
    `competitor${n}`,
    { at: [0, 460 - 206 * n], size: [660, 194] },
    sprite('sprite_sort', 'ui/burst/red', { at: [-268, 0], size: [104, 104] }),
    label('label_sort', '', { at: [-268, 2], size: [70, 44], style: 'button' }),
    touchArea('head', { at: [-158, 0], size: [100, 100] }),
    richText('richText_name', '', { at: [-92, 54], anchor: [0, 0.5], fontSize: 28 }),
    leftLabel('label_power', '', { at: [-92, 10], fontSize: 24 }),
    node(
      'reward',
      { at: [-92, -42] },
      upTo(2).map(k => richText(`richText_reward${k}`, '', { at: [112 * (k - 1), 0], anchor: [0, 0.5], fontSize: 22 })),
    ),
    button('btn_league', '挑战', { at: [232, -24], size: [156, 78], tone: 'yellow' }),
  );

/**
 * Turns a short name into a full node name, so shop becomes prefab_shopView. All pages fill the
 * same area, which is why just one should be visible at a time.
 */
const page = (name: string, ...children: Child[]) =>
  node(`prefab_${name}View`, { size: [726, 850], pin: fill, hidden: true }, ...children);

/**
 * The bottom of 108 leaves room for the tabs, which are pinned 18 from the edge and 78 high and so
 * reach up to 96. Opponents sit in fixed rows inside ItemList, view and content, while the other
 * pages use ready-made tables under the same name ItemList; a lookup has to go through the page.
 * In the shop the refresh text and button are pinned to the top, so they stay above the goods when
 * the board's height changes.
 */
const content = board(
  'content',
  { top: TOP_BAR + 266, bottom: 108 },
  page(
    'competitor',
    node('ItemList', { at: [0, 30] }, node('view', {}, node('content', {}, upTo(3).map(competitor)))),
    darkPlate('sprite_times', { at: [-170, -330], size: [300, 56] }),
    lightText('richText_league_times', { at: [-186, -330], fontSize: 27 }, plusButton([150, 0])),
    button('btn_change', '换一批', { at: [210, -330], tone: 'blue' }),
  ),
  page(
    'shop',
    node('refresh', { at: [-320, 368], size: [10, 64], pin: { top: 26 } }, leftLabel('txt', '')),
    priceButton('btn_refresh', 'icon_diam', '', { at: [230, 368], size: [190, 68], pin: { top: 24 } }),
    goodsTable('ItemList', 98),
  ),
  page('rank', rankTable('ItemList', 28)),
  page('record', matchTable('ItemList', 28)),
);

/**
 * The background comes from screenBackground as the first child, with the panel's own turned off,
 * so that everything else lies above it. The tabs follow the order of the pages. The name
 * btn_league belongs both to the first tab and to the button on each opponent's row, so it
 * identifies a node only together with its parent.
 */
const screen = panel(
  'prefab_arenaView',
  { view: 'ArenaView', background: false },
  screenBackground('red', 'wall'),
  node('bg', { size: SCREEN, pin: fill }, node('sprite_ground_bg', { size: SCREEN, pin: fill }, common, content)),
  titleBar('竞技场', { name: 'sprite_top', tone: 'red' }),
  tabRow(
    'sprite_bottom_bg',
    [
      ['btn_league', '挑战', 'crossed-swords'],
      ['btn_reward', '商店', 'shopping-cart'],
      ['btn_rank', '排行', 'trophy'],
      ['btn_record', '战报', 'scroll'],
    ],
    { at: [0, -612], tab: [174, 78], pin: { bottom: 18 } },
  ),
);

/**
 * The ranking row is a prefab of its own, under ListNode, and is made with room for two rewards.
 */
export const prefabs = {
  prefab_arenaView: screen,
  'ListNode/prefab_rankNode': rankRow('prefab_rankNode', { rewards: 2 }),
};
