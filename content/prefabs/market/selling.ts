/*
 * Describes the selling side of the market: the dialog in which a player is put up for sale, the
 * card for the list of players, and the dialog that asks before an offer is answered. The upper
 * part of the sale dialog holds the nodes for every stage at once, from no choice to an offer
 * received. Most of them start hidden, and the view shows those that fit the stage.
 */
import { upTo } from '../../../src/names/upTo';
import {
  blocker,
  button,
  type Child,
  dialog,
  label,
  leftLabel,
  listRow,
  masked,
  node,
  playerCard,
  richText,
  slot,
  sprite,
  starGroup,
  table,
  touchArea,
} from '../../kit';
import { positionTabs } from '../../kit/society/market';

/**
 * Shared by the table and the card in it. Five across take 5 × 124 + 4 × 4 = 636 of the table's
 * 648, so the cell can grow by 2 at most before the row is too wide.
 */
const CELL: [number, number] = [124, 168];

/**
 * One line about the player, with a heading and a value that reads as none until it is set. Extra
 * children follow both and are placed from the line's start at x -90, so the tag at 120 lies at x
 * 30 in the row.
 */
const fact = (name: string, head: string, y: number, ...children: Child[]) =>
  node(
    name,
    { at: [-90, y] },
    leftLabel('head', head, { style: 'hint', fontSize: 25 }),
    leftLabel('txt', '暂无', { at: [78, 0], size: [300, 36], style: 'strong', fontSize: 26 }),
    children,
  );

/**
 * There are two places, x 4 and 206, for four buttons 184 wide. Looking and withdrawing form one
 * pair, refusing and agreeing the other. Two buttons with the same x cover each other, so one pair
 * has to be hidden before the other is shown.
 */
const action = (name: string, text: string, x: number, tone: 'green' | 'red' | 'blue') =>
  button(name, text, { at: [x, -138], size: [184, 70], tone, hidden: true });

/**
 * Lies in the middle of the dialog, tilted. Both stamps come after `blockMask` among the children.
 */
const stamp = (name: string, picture: string) => sprite(name, picture, { size: [360, 202], angle: 10, hidden: true });
/**
 * All three questions take the same place and start hidden, so only one may be shown at a time.
 * The height of 84 leaves room for the two lines of the longest.
 */
const question = (name: string, text: string) =>
  label(name, text, { at: [0, -56], size: [520, 84], fontSize: 27, hidden: true });

/**
 * `none` starts visible and has its icon where the head goes, so it must be hidden once a player
 * is chosen. In `price`, the difference and the note that no higher offer will come share one
 * line. The sale card hangs from its upper left corner, so its middle is at [62, -84], half a cell
 * right and down; that follows from `CELL`. In the tip dialog the two buttons share a place as the
 * questions do, and button and question must be shown to match.
 */
export const prefabs = {
  prefab_marketSale: dialog(
    'prefab_marketSale',
    { size: [700, 1120], at: [0, -20], title: '出售球员', tone: 'blue', view: 'MarketSale' },
    listRow(
      'sell',
      { at: [0, 314], size: [648, 376] },
      slot('bg', [200, 300], { at: [-208, 0] }),
      masked('head', { at: [-208, 20], size: [184, 240] }, slot('sprite_head', [200, 300], { at: [0, -26] })),
      node(
        'none',
        {},
        sprite('icon', 'ui/mark/player', { at: [-208, 20], size: [130, 130] }),
        label('txt', '点击下方的球员，将他挂牌出售', { at: [106, -80], style: 'hint', fontSize: 25 }),
      ),
      label('txt_name', '', { at: [-208, -120], size: [180, 38], style: 'light', fontSize: 27 }),
      fact('intro1', '位置', 142),
      fact('intro2', '品质', 94, sprite('tag', null, { at: [120, 0], scale: 0.85 })),
      fact('intro3', '身价', 46),
      label('txtWait', '已挂牌，过几分钟就会有买家报价', {
        at: [106, -40],
        size: [400, 36],
        style: 'good',
        hidden: true,
      }),
      node(
        'price',
        { at: [-90, -14], hidden: true },
        richText('cost', '', { anchor: [0, 0.5], align: 'left', fontSize: 32 }),
        richText('diffCost', '', { at: [0, -50], anchor: [0, 0.5], align: 'left', fontSize: 25 }),
        leftLabel('highest', '不会有更高的报价了！', { at: [0, -50], style: 'gold', fontSize: 25 }),
      ),
      action('btn_detail', '查看', 4, 'blue'),
      action('btn_cancel', '撤销挂牌', 206, 'red'),
      action('btn_disAgree', '拒绝', 4, 'red'),
      action('btn_agree', '同意', 206, 'green'),
    ),
    positionTabs(
      'ToggleGroup',
      upTo(6).map(n => `Toggle${n}`),
      84,
    ),
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, -246], size: [660, 574] }),
    table('table_view', {
      at: [0, -246],
      size: [648, 554],
      cell: CELL,
      perLine: 5,
      gap: [4, 6],
      empty: '没有可以出售的球员',
    }),
    blocker('blockMask'),
    stamp('agreeTip', 'ui/stamp/green/交易达成'),
    stamp('refuseTip', 'ui/stamp/red/已拒绝'),
  ),
  // The tutorial's frame is laid out for a cell that hangs from its upper left corner.
  prefab_saleCard: touchArea(
    'prefab_saleCard',
    { size: CELL, anchor: [0, 1] },
    playerCard('card', { at: [CELL[0] / 2, -CELL[1] / 2], scale: 0.62 }),
  ),
  prefab_marketTip: dialog(
    'prefab_marketTip',
    { size: [600, 520], title: '答复报价', tone: 'blue', view: 'MarketTipView' },
    node(
      'Node',
      { at: [0, 124] },
      slot('sprite_quality', [130, 130]),
      slot('sprite_head', [110, 110]),
      starGroup('starGroup', { at: [0, -60], star: 26 }),
      label('label_name', '', { at: [0, -100], size: [300, 38], style: 'strong' }),
    ),
    question('agreeTxt', '接受报价后，他将离开球队。'),
    question('groupAgreeTxt', '他是首发球员，离队后将由替补顶上。\n确定接受报价吗？'),
    question('refuseTxt', '拒绝后需要等待下一份报价。'),
    button('btn_agree', '接受报价', { at: [0, -170], hidden: true }),
    button('btn_refuse', '拒绝报价', { at: [0, -170], tone: 'red', hidden: true }),
  ),
};
