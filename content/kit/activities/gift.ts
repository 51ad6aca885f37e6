/*
 * Builds the node trees for giving gifts: the halves and foot buttons of an offer window, a window
 * where a friend is chosen, and a list of past gifts. The builders only return data. The two list
 * windows hand `listBetween` a row size and not the row itself, so each row is a separate tree
 * that must keep to the same size constant. Child names are the contract with the code that fills
 * the trees, and labels built with an empty text have no words until then.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { button, moneyButton, touchArea } from '../button';
import { avatarHead, itemCard } from '../card';
import { tag } from '../competitions/competition';
import { type Child, node } from '../node';
import { listRow, ROW_WIDTH, rewardRow } from '../rows';
import { masked, sprite } from '../sprite';
import { label, leftLabel } from '../text';
import { dialog } from '../window';
import { listBetween } from './event';

/**
 * Shared by the list in `receiverWindow` and by `receiverRow`, so spacing and drawn row change
 * together. In the row, `label_get` and `choose` are both centred at x 252, and `label_online` and
 * `offline` start from the same point. None of them starts hidden, so whatever fills a row has to
 * show one of each pair.
 */
const RECEIVER_ROW: [number, number] = [ROW_WIDTH, 108];
/**
 * The list uses no gap, so these rows touch and `sprite_bg` fills the whole cell. The height
 * leaves room for the reward: a card of 120 at scale 0.68 is 81.6 high, about 7 less than the row
 * on either side.
 */
const RECORD_ROW: [number, number] = [ROW_WIDTH, 96];

/**
 * `y` is the middle of a half 256 high, and the parts inside are placed relative to it. Two halves
 * must therefore stand at least 256 apart: with 100 and -156 they just touch.
 */
interface Half {
  title: string;
  tone: ToneName;
  y: number;
}

/** The half "buy" or "send" of a gift's window: three rewards, the line `txtName`, and the button `btn_<name>`. */
export const giftHalf = (name: 'buy' | 'send', { title, tone, y }: Half, ...children: Child[]): NodeData =>
  listRow(
    name,
    { at: [0, y], size: [ROW_WIDTH, 256], tone },
    tag('title', title, tone, { at: [-160, 92], size: [292, 48] }),
    rewardRow('rewards', 3, { at: [-298, -4], anchor: [0, 0.5] }),
    leftLabel('txtName', '', { at: [-296, -92], size: [420, 34], style: 'strong', fontSize: 25 }),
    moneyButton(`btn_${name}`, { at: [208, -4], size: [184, 80], textName: 'label_btn' }),
    ...children,
  );

/** What stands at the foot of that window. */
export const giftButtons = (previewText: string): NodeData[] => [
  button('btn_preview', previewText, { at: [-150, -456], size: [240, 76], tone: 'blue' }),
  button('btn_gift', '赠礼记录', { at: [150, -456], size: [240, 76], tone: 'purple' }),
];

/** The window of a `ReceiverChoice`. */
export const receiverWindow = (name: string, view: string, tone: ToneName): NodeData =>
  dialog(
    name,
    { view, tone, title: '选择好友', size: [700, 1060] },
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, 396], size: [ROW_WIDTH, 146] }),
    label('txt', '对方将收到', { at: [-210, 396], style: 'strong', fontSize: 28 }),
    rewardRow('rewards', 3, { at: [90, 396] }),
    listBetween('tableview', [312, -404], RECEIVER_ROW, { empty: ['还没有好友', 'people-hugging'] }),
    moneyButton('btn_buy', { at: [0, -460], size: [260, 84], textName: 'label_btn' }),
  );

/** Its row. */
export const receiverRow = (name: string): NodeData =>
  listRow(
    name,
    { size: RECEIVER_ROW },
    touchArea(
      'head',
      { at: [-258, 0], size: [86, 86] },
      sprite('frame', 'ui/panel/inset', { size: [86, 86] }),
      masked('view', { size: [80, 80] }, avatarHead('pic', 96, { at: [0, -8] })),
    ),
    leftLabel('label_name', '', { at: [-198, 18], size: [370, 38], style: 'strong', fontSize: 27 }),
    leftLabel('label_online', '在线', { at: [-198, -20], style: 'good', fontSize: 23 }),
    node(
      'offline',
      { at: [-198, -20] },
      leftLabel('txt', '离线', { style: 'hint' }),
      leftLabel('label_offline', '', { at: [56, 0], style: 'hint' }),
    ),
    label('label_get', '已拥有', { at: [252, 0], style: 'hint', fontSize: 25 }),
    touchArea(
      'choose',
      { at: [252, 0], size: [120, 100] },
      sprite('box', 'ui/box', { size: [56, 56] }),
      sprite('sprite_tick', 'ui/tick', { size: [52, 52] }),
    ),
  );

/**
 * Drives both the headings and the cells, which keeps them aligned: the key is the node name in
 * both, followed by the heading and its x. `reward` becomes a card and other keys become labels
 * 168 wide, so a new column needs that much room; `label_get` covers -34 to 134 and `label_time`
 * 146 to 314. `as const` keeps the pairs as tuples, so that x is typed as a number.
 */
const COLUMNS = {
  label_send: ['赠送者', -230],
  reward: ['礼物', -90],
  label_get: ['接收者', 50],
  label_time: ['日期', 230],
} as const;

/** The window of a `GiftRecord`. */
export const giftRecordWindow = (name: string, view: string, tone: ToneName): NodeData =>
  dialog(
    name,
    { view, tone, title: '赠礼记录', size: [700, 820] },
    sprite('heading', `ui/tag/${tone}`, { at: [0, 326], size: [ROW_WIDTH, 52] }),
    Object.entries(COLUMNS).map(([column, [text, x]]) =>
      label(column, text, { at: [x, 327], style: 'light', fontSize: 27 }),
    ),
    listBetween('tableview', [296, -380], RECORD_ROW, { gap: [0, 0], empty: ['还没有人送出礼物', 'love-letter'] }),
  );

/** Its row. */
export const giftRecordRow = (name: string): NodeData =>
  node(
    name,
    { size: RECORD_ROW },
    sprite('sprite_bg', 'ui/panel/inset', { size: RECORD_ROW }),
    Object.entries(COLUMNS).map(([column, [, x]]) =>
      column === 'reward'
        ? itemCard(column, { at: [x, 0], scale: 0.68 })
        : label(column, '', { at: [x, 0], size: [168, 36], fontSize: 24 }),
    ),
  );
