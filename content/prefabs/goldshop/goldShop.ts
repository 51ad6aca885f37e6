/*
 * Builds the gold shop, a panel with three tabs and a page for each: goods, a fund with two tracks
 * of rewards, and gold to buy. It also builds the cells and rows that go with the tables. Places
 * are worked out from the top of the screen by two helpers, which give both a position and the
 * matching pin.
 */
import {
  board,
  button,
  emptyNote,
  equipmentShopCell,
  fill,
  headerPicture,
  leftLabel,
  moneyButton,
  type NodeOptions,
  node,
  PANEL_HEADER,
  panel,
  productCell,
  productGrid,
  richText,
  SCREEN,
  SHOP_CELL,
  sprite,
  TOP_BAR,
  TWO_TRACK_ROW,
  tab,
  table,
  tabRow,
  twoTrackHeads,
  twoTrackRow,
} from '../../kit';
import type { Child } from '../../kit/node';

/**
 * The pages cover the whole screen and all start hidden, so nothing but the board and tabs shows
 * until code reveals one.
 */
const PAGE = { size: SCREEN, pin: fill, hidden: true };
/**
 * Where the content of a page begins. The tabs end at PANEL_HEADER + 92, which leaves 12 between.
 */
const TOP = PANEL_HEADER + 104;
/**
 * Fills the height from `top` down to 40 above the bottom edge. With top = 240 the height is 1334
 * - 240 - 40 = 1054 and the middle is at -100, so it spans 427 to -627.
 */
const list = (top: number): NodeOptions & { size: [number, number] } => ({
  at: [0, (40 - top) / 2],
  size: [680, SCREEN[1] - top - 40],
  pin: { top, bottom: 40 },
});
/**
 * 667 is half the screen's height. For top = 100 and height = 64 the middle is at 667 - 100 - 32 =
 * 535. The height must match the node's own size, or position and pin disagree.
 */
const atTop = (top: number, height: number, x = 0): NodeOptions => ({ at: [x, 667 - top - height / 2], pin: { top } });

/**
 * The fund's page passes undefined for slogan and note and puts its own text and pay button in as
 * children.
 */
const header = (slogan: string | undefined, note: string | undefined, ...children: Child[]) =>
  headerPicture(
    'bg',
    {
      ...atTop(TOP_BAR + 8, 210),
      size: [726, 210],
      tone: 'brown',
      header: ['money-bag', 'coin', 'crown'],
      slogan,
      note,
    },
    children,
  );

/**
 * The fund's blocks follow each other down from TOP: the buttons take 64, the heads start at 76
 * and end at 112, and the rewards start at 120. `prefab_jijinqishubtn` has the size of a cell in
 * `scroll_btn`, so change both together.
 */
export const prefabs = {
  GoldShop: panel(
    'GoldShop',
    { view: 'GoldShopView', title: '金砖商店', tone: 'brown' },
    board('board', { top: PANEL_HEADER }),
    tabRow(
      'tabgroup',
      [
        ['btn_goldshop', '金砖商店', 'shopping-cart'],
        ['btn_goldjijing', '成长基金', 'chart-increasing'],
        ['btn_goldpay', '购买金砖', 'money-bag'],
      ],
      { ...atTop(PANEL_HEADER + 22, 70), tab: [216, 70] },
    ),
    node(
      'goldshop',
      PAGE,
      header('珍品每周上新', '每周一补货，还有一份免费好礼'),
      table('scroll', { ...list(TOP), cell: SHOP_CELL, perLine: 3, gap: [8, 0] }),
    ),
    node(
      'goldjijing',
      PAGE,
      header(
        undefined,
        undefined,
        node(
          'toptxt',
          { at: [-334, 0] },
          leftLabel('label', '越踢越有钱', { at: [0, 64], style: 'gold', fontSize: 40 }),
          richText('richtxt', '', { at: [0, 14], anchor: [0, 0.5], align: 'left', color: '#ffffff', fontSize: 24 }),
        ),
        moneyButton('btn_pay', { at: [-238, -54], size: [196, 72] }),
      ),
      node(
        'mid',
        { size: SCREEN, pin: fill },
        table('scroll_btn', {
          ...atTop(TOP, 64, -84),
          size: [470, 64],
          horizontal: true,
          cell: [140, 60],
          gap: [8, 0],
        }),
        button('btn_goto', '前往征程', { ...atTop(TOP, 64, 240), size: [164, 64], tone: 'blue' }),
        twoTrackHeads(['通关数', '免费奖励', '基金奖励'], atTop(TOP + 76, 36)),
        table('scroll_reward', { ...list(TOP + 120), cell: TWO_TRACK_ROW, gap: [0, 8] }),
      ),
    ),
    node(
      'goldpay',
      PAGE,
      header('金砖到手', '每笔购买都附赠竞猜券'),
      emptyNote('note', '金砖可在金砖商店换取稀有道具', 'shopping-bags', {
        at: [0, -500],
        hidden: false,
        pin: { bottom: 40 },
      }),
      productGrid(
        'scroll',
        list(TOP + 10),
        [1, 2, 3, 4, 5, 6].map(n => productCell(`node${n}`, null)),
      ),
    ),
  ),
  prefab_goldshop_item: equipmentShopCell('prefab_goldshop_item'),
  prefab_jijinqishubtn: tab('prefab_jijinqishubtn', '', { size: [140, 60] }),
  prefab_line_reward: twoTrackRow(
    'prefab_line_reward',
    node(
      'left_txt',
      { at: [-210, 0] },
      sprite('icon', 'ui/icon/triangular-flag', { at: [-44, 0], size: [56, 56] }),
      leftLabel('label', '', { at: [-10, 0], size: [100, 44], style: 'strong', fontSize: 34 }),
    ),
  ),
};
