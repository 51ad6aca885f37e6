import type { NodeData } from '../../src/engine/prefab/PrefabData';
import type { ToneName } from '../paint/palette';
import { claimButton, moneyButton } from './button';
import { ITEM_CARD, rewardSlot } from './card';
import { row } from './list';
import { type Child, type NodeOptions, node, type Pair } from './node';
import { progressBar } from './progress';
import { redDot, sprite } from './sprite';
import { label, leftLabel, richText } from './text';

/** Rows fit a window 700 wide, and the `board` of a panel. */
export const ROW_WIDTH = 640;
export const TASK_ROW: [number, number] = [ROW_WIDTH, 156];
export const PACK_ROW: [number, number] = [ROW_WIDTH, 200];

export interface RowOptions extends NodeOptions {
  /** Paper when absent. */
  tone?: ToneName;
}

/** The ground of one row of a list. */
export const listRow = (name: string, { tone, ...place }: RowOptions, ...children: Child[]): NodeData =>
  sprite(name, tone ? `ui/row/${tone}` : 'ui/panel/row', place, ...children);

/** Slots `reward1`, `reward2` … for `fillSlots`; hidden ones close up towards the anchor. `side` is that of one card. */
export const rewardRow = (name: string, count: number, options: NodeOptions & { side?: number } = {}): NodeData => {
  const { side = ITEM_CARD, ...place } = options;
  const gap = 12;
  return row(
    name,
    { size: [count * (ITEM_CARD + gap) - gap, ITEM_CARD], scale: side / ITEM_CARD, gap, ...place },
    Array.from({ length: count }, (_, i) => rewardSlot(`reward${i + 1}`)),
  );
};

/** What covers a cell whose reward is claimed: `mask` and the stamp `hasGet`. */
export const claimedCover = (size: Pair, at: Pair = [0, 0]): NodeData[] => [
  sprite('mask', 'ui/panel/dark', { size, opacity: 130, hidden: true }),
  sprite('hasGet', 'ui/stamp/got', { at, size: [150, 82], angle: 10, hidden: true }),
];

/** A goal with its progress, up to four rewards and a button; `fillTaskRow` fills it. */
export function taskRow(name: string, options: RowOptions = {}, ...children: Child[]): NodeData {
  const { size = TASK_ROW } = options;
  const left = 22 - size[0] / 2;
  const right = size[0] / 2 - 106;
  return listRow(
    name,
    { ...options, size },
    leftLabel('label_task', '', { at: [left, 46], size: [size[0] - 230, 38], style: 'strong', fontSize: 27 }),
    rewardRow('rewards', 4, { at: [left, -22], anchor: [0, 0.5], side: 88 }),
    progressBar('slider', { at: [right, 44], size: [168, 30] }),
    claimButton('btn_get', { at: [right, -22] }),
    ...children,
    claimedCover(size, [right, -10]),
  );
}

/** A pack of up to three rewards with its limit and price; `fillPackRow` fills it. */
export function packRow(name: string, options: RowOptions = {}, ...children: Child[]): NodeData {
  const { size = PACK_ROW, tone = 'orange' } = options;
  const left = 22 - size[0] / 2;
  const right = size[0] / 2 - 114;
  return listRow(
    name,
    { ...options, size },
    sprite('sprite_title', `ui/tag/${tone}`, { at: [left - 8, 64], anchor: [0, 0.5], size: [330, 48] }),
    leftLabel('label_name', '', { at: [left + 8, 65], size: [296, 40], style: 'light', fontSize: 27 }),
    rewardRow('rewards', 3, { at: [left, -26], anchor: [0, 0.5], side: 108 }),
    label('label_limit', '', { at: [right, 44], size: [190, 30], fontSize: 23 }),
    moneyButton(
      'btn_buy',
      { at: [right, -12], size: [184, 74], textName: 'label_btn' },
      node(
        'diam',
        { hidden: true },
        richText('rich_cost', '', { at: [0, 4], align: 'center', fontSize: 30, color: '#ffffff' }),
      ),
    ),
    redDot([right + 84, 18], 'sprite_tip'),
    label('label_buyTimes', '', { at: [right, -70], size: [190, 28], style: 'hint' }),
    sprite('sprite_discard', 'ui/burst/red', { at: [left + 344, 66], size: [76, 76], angle: -8, hidden: true }),
    richText('rich_discard', '', {
      at: [left + 344, 67],
      align: 'center',
      fontSize: 22,
      color: '#ffffff',
      hidden: true,
    }),
    sprite('must', 'ui/mark/must', { at: [left + 344, 66], size: [76, 76], hidden: true }),
    ...children,
    sprite('sprite_mask', 'ui/panel/dark', { size, opacity: 90, hidden: true }),
    sprite('label_buy', 'ui/stamp/sold', { at: [right, -12], size: [150, 82], angle: 8, hidden: true }),
  );
}
