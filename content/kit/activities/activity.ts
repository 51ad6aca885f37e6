import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { Track } from '../../../src/names/activities/activity';
import type { ToneName } from '../../paint/palette';
import { button, moneyButton } from '../button';
import { ITEM_CARD, itemCard, itemCell } from '../card';
import { row, table } from '../list';
import { type Child, type NodeOptions, node, type Pair, use } from '../node';
import { progressBar } from '../progress';
import { claimedCover, listRow, ROW_WIDTH, rewardRow, TASK_ROW } from '../rows';
import { area, sprite } from '../sprite';
import { tabRow } from '../tabs';
import { label, leftLabel } from '../text';
import { type DialogOptions, dialog, WINDOW_HEADER } from '../window';

/** The time that an activity has left, on a dark plate: the label is `<name>/txt`. A bare duration needs a caption. */
export const timePlate = (name: string, at: Pair, width = 320, caption = ''): NodeData =>
  sprite(
    name,
    'ui/panel/dark',
    { at, size: [width, 34] },
    sprite('icon', 'ui/icon/alarm-clock', { at: [20 - width / 2, 2], size: [38, 38] }),
    !!caption && leftLabel('caption', caption, { at: [48 - width / 2, 0], style: 'light', fontSize: 22 }),
    label('txt', '', {
      at: [caption ? 66 : 16, 0],
      size: [width - (caption ? 150 : 56), 32],
      style: 'light',
      fontSize: 22,
    }),
  );

/** Where a `timePlate` stands on the header picture of a window: below its two lines. */
export const headerTime = ([width, height]: Pair, caption?: string): NodeData =>
  timePlate('cd', [212 - width / 2, height / 2 - 188], 320, caption);

interface DayOptions extends NodeOptions {
  tone?: ToneName;
  /** One card by default; more stand in a row. With 0 the children show the reward. */
  cards?: number;
}

/** One day of a `DayRow`, named `day<number>`. */
export function dayCell(day: number, options: DayOptions, ...children: Child[]): NodeData {
  const { tone = 'orange', cards = 1, size = [196, 200], ...place } = options;
  const side = Math.min(ITEM_CARD, size[1] - 72, (size[0] - 24) / (Math.max(1, cards) * 1.1));
  return listRow(
    `day${day}`,
    { ...place, size, tone },
    sprite(
      'tag',
      `ui/tag/${tone}`,
      { at: [0, size[1] / 2 - 26], size: [Math.min(150, size[0] - 16), 42] },
      label('txt', `第${day}天`, { at: [0, 1], style: 'light', fontSize: 25 }),
    ),
    cards === 1 && itemCard('cardNode', { at: [0, -20], scale: side / ITEM_CARD }),
    cards > 1 && rewardRow('rewards', cards, { at: [0, -20], side }),
    ...children,
    claimedCover(size, [0, -16]),
  );
}

export const TRACK_ROW: Pair = [ROW_WIDTH, 145];

/** A piece of the line through a track, which fills downwards from `y`. */
const linePiece = (name: string, y: number, length: number) =>
  area(
    name,
    '#d9b06c',
    { at: [0, y], anchor: [0.5, 1], size: [17, length] },
    area('progress', '#5fcb55', { anchor: [0.5, 1], size: [17, length] }),
  );

/** A row of a track: its mark `icon` with the number `txt_lv` on the line `slider`, which `showTrackLine` draws. */
export const trackRow = (name: string, tone: ToneName, ...children: Child[]): NodeData =>
  node(
    name,
    { size: TRACK_ROW },
    listRow('bg', { at: [44, 0], size: [552, 137], tone }),
    node('slider', { at: [-278, 0] }, linePiece('cur', 70, 70), linePiece('next', 0, 75)),
    sprite(
      'icon',
      `ui/round/${tone}`,
      { at: [-278, 0], size: [68, 71] },
      sprite('cur', 'ui/round/yellow', { size: [78, 82], hidden: true }),
      label('txt_lv', '', { at: [0, 4], size: [56, 40], style: 'button', fontSize: 28 }),
    ),
    ...children,
  );

const TRACK_NAMES = { low: '免费奖励', mid: '进阶奖励', high: '豪华奖励' };
const TRACK_TONES = { low: 'green', mid: 'blue', high: 'orange' };

/** The tracks of a pass, each with the middle of its column. */
const columns = (hasMid = false): [Track, number][] =>
  hasMid
    ? [
        ['low', -136],
        ['mid', 44],
        ['high', 224],
      ]
    : [
        ['low', -94],
        ['high', 182],
      ];

/** The level row of a `passWindow`. */
export const passRow = (tone: ToneName, hasMid = false): NodeData =>
  trackRow(
    'prefab_lineNode',
    tone,
    columns(hasMid).map(([track, x]) => itemCell(`${track}Card`, { at: [x, 0], scale: 0.92 })),
  );

/** For a `tabRow` whose tabs may be hidden: the others move to the middle. */
export const closingUp = use('Layout', { flow: 'row', spacingX: 8, resize: true });

const PASS_WINDOW: Pair = [700, 1100];

export interface PassOptions extends Omit<DialogOptions, 'size'> {
  hasMid?: boolean;
  /** Tabs besides that of the levels: 1 for tasks, 2 for tasks and daily ones. */
  taskTabs?: 0 | 1 | 2;
  /**
   * The button that claims all levels: "btnGetLowAll" greys while none is due, and has a "btn_getLow" beside the prices that shows
   * while one is. A "btn_getLow" alone never greys. With none, the glowing cards claim.
   */
  claimsAll?: 'btnGetLowAll' | 'btn_getLow' | false;
  /** Without a time line. */
  isTimeless?: boolean;
}

/** The window of a `PassWindow`. Its time line is `window/cd/txt`; the right end of its level bar is free for a button. */
export function passWindow(name: string, options: PassOptions, ...children: Child[]): NodeData {
  const { hasMid, taskTabs = 1, claimsAll = 'btn_getLow', isTimeless, tone = 'green' } = options;
  const top = PASS_WINDOW[1] / 2 - WINDOW_HEADER;
  const tabs: [string, string][] = [
    ['btn_reward', '等级奖励'],
    ['btn_task', taskTabs > 1 ? '挑战任务' : '任务'],
    ['btn_daytask', '每日任务'],
  ];
  const [listTop, floor] = [top - 272, claimsAll ? -436 : -514];
  const heading = ([track, x]: [Track, number]) => [
    sprite(
      `title_${track}`,
      `ui/tag/${TRACK_TONES[track]}`,
      { at: [x, top - 184], size: [164, 44] },
      label('txt', TRACK_NAMES[track], { at: [0, 1], style: 'light', fontSize: 25 }),
    ),
    track === 'low' && label('txt_low', '升级即可领取', { at: [x, top - 238], style: 'hint' }),
    track === 'low' &&
      claimsAll === 'btnGetLowAll' &&
      button('btn_getLow', '领取', { at: [x, top - 238], size: [164, 60], tone: 'yellow', hidden: true }),
    track !== 'low' && moneyButton(`btn_${track}`, { at: [x, top - 238], size: [164, 60], hidden: true }),
  ];
  return dialog(
    name,
    { ...options, size: PASS_WINDOW },
    !isTimeless && headerTime(PASS_WINDOW),
    progressBar('topSlider', { at: [-60, top - 44], size: [400, 38], barName: 'progress', textName: 'txt' }),
    sprite(
      'lvIcon',
      `ui/burst/${tone}`,
      { at: [-274, top - 44], size: [92, 92] },
      label('txt_level', '0', { size: [60, 44], style: 'button' }),
    ),
    tabRow('tabGroup', tabs.slice(0, taskTabs + 1), { at: [0, top - 122], tab: [200, 64], components: [closingUp] }),
    node(
      'progressView',
      {},
      columns(hasMid).map(heading),
      table('progressRewardList', { at: [0, (listTop + floor) / 2], size: [650, listTop - floor], cell: TRACK_ROW }),
      claimsAll && button(claimsAll, '一键领取', { at: [0, -480], size: [260, 76], tone: 'yellow' }),
    ),
    node(
      'taskView',
      { hidden: true },
      table('tableview', { at: [0, -176], size: [650, 676], cell: TASK_ROW, gap: [0, 8], empty: '暂时没有任务' }),
    ),
    ...children,
  );
}

export const STEP_ROW: Pair = [ROW_WIDTH, 150];

/** A pack of a chain; `fillStepRow` fills it. */
export const stepRow = (name: string, tone: ToneName, ...children: Child[]): NodeData =>
  listRow(
    name,
    { size: STEP_ROW, tone },
    row(
      'rewards',
      { at: [-296, 0], anchor: [0, 0.5], size: [384, ITEM_CARD], scale: 0.92 },
      [1, 2, 3].map(n => itemCell(`card${n}`)),
    ),
    withBelow(
      moneyButton(
        'btn',
        { at: [206, 0], size: [184, 76], tone: 'green' },
        node(
          'video',
          { at: [0, 4], hidden: true },
          sprite('icon', 'ui/icon/television', { at: [-50, 1], size: [48, 48] }),
          label('words', '看广告', { at: [22, 0], style: 'button', fontSize: 28 }),
        ),
      ),
      sprite('yellow', 'ui/btn/yellow', { size: [184, 76], hidden: true }),
    ),
    ...children,
    claimedCover(STEP_ROW, [206, 0]),
  );

const withBelow = (parent: NodeData, lowest: NodeData): NodeData => ({
  ...parent,
  children: [lowest, ...(parent.children ?? [])],
});
