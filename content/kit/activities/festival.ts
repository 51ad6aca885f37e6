import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../src/names/upTo';
import type { ToneName } from '../../paint/palette';
import { button } from '../button';
import { itemCell, playerCard } from '../card';
import { row } from '../list';
import { type Child, node } from '../node';
import { listRow, PACK_ROW, ROW_WIDTH, TASK_ROW } from '../rows';
import { redDot, sprite } from '../sprite';
import { tabRow } from '../tabs';
import { label, leftLabel } from '../text';
import { dayCell, TRACK_ROW } from './activity';
import { EVENT_TOP, type EventOptions, eventWindow, linkedPacks, listBetween } from './event';

const BELOW_TABS = EVENT_TOP - 78;

/** The window of a `ScoreWindow`, whose subclass says where `btnGO` leads. */
export const scoreWindow = (name: string, options: EventOptions, goText: string, ...children: Child[]): NodeData =>
  eventWindow(
    name,
    { ...options, timeCaption: '剩余时间' },
    tabRow(
      'tabGroup',
      [
        ['btn_reward', '积分奖励', 'trophy'],
        ['btn_task', '任务', 'clipboard'],
        ['btn_gift', '礼包', 'wrapped-gift'],
      ],
      { at: [0, EVENT_TOP - 36], tab: [208, 66] },
    ),
    node(
      'progressView',
      {},
      sprite(
        'scoreNode',
        'ui/panel/inset',
        { at: [0, BELOW_TABS - 38], size: [ROW_WIDTH, 76] },
        leftLabel('lb_score', '', { at: [-300, 0], size: [230, 40], style: 'strong', fontSize: 28 }),
        label('txt_score', '', { at: [36, 0], size: [200, 34], style: 'hint', fontSize: 24 }),
      ),
      button('btnGO', goText, { at: [232, BELOW_TABS - 38], size: [160, 62], tone: 'blue' }),
      listBetween('progressRewardList', [BELOW_TABS - 82], TRACK_ROW, { gap: [0, 0] }),
    ),
    node('taskView', { hidden: true }, listBetween('tableview', [BELOW_TABS], TASK_ROW)),
    node('giftView', { hidden: true }, linkedPacks(BELOW_TABS)),
    ...children,
  );

/** A window of packs. */
export const packWindow = (name: string, options: EventOptions): NodeData =>
  eventWindow(name, options, listBetween('tableview', [EVENT_TOP], PACK_ROW, { empty: '礼包正在补货' }));

/** The same below the way to a grand prize. */
export const linkedPackWindow = (name: string, options: EventOptions, ...children: Child[]): NodeData =>
  eventWindow(name, options, ...children, linkedPacks(EVENT_TOP));

/** A small button on the lower right of an `eventWindow`'s header; further ones stand to the left of the first. */
export const headerButton = (name: string, text: string, place = 0): NodeData =>
  button(
    name,
    text,
    { at: [246 - 148 * place, 350], size: [142, 52], tone: 'blue', text: { fontSize: 24 } },
    redDot([62, 20]),
  );

/** Seven days of a `DayRow`, the last a large one. */
export const loginWindow = (name: string, options: EventOptions): NodeData => {
  const light = (size: [number, number]) => sprite('light', 'ui/select', { size, hidden: true });
  const [small, large]: [number, number][] = [
    [204, 250],
    [632, 280],
  ];
  return eventWindow(
    name,
    options,
    node(
      'content',
      {},
      upTo(6).map(n =>
        dayCell(
          n,
          { at: [(((n - 1) % 3) - 1) * 214, n <= 3 ? 180 : -80], size: small, tone: options.tone },
          light(small!),
        ),
      ),
      dayCell(
        7,
        { at: [0, -356], size: large, tone: 'yellow' },
        [-1, 1].map(side =>
          sprite(`decor${side}`, `ui/icon/${options.header?.[0]}`, { at: [side * 200, -16], size: [130, 130] }),
        ),
        light(large!),
      ),
    ),
  );
};

const STAR_ROW: [number, number] = [ROW_WIDTH, 240];

/** The window of a `StarGoalWindow`. */
export const starGoalWindow = (name: string, options: EventOptions, ...children: Child[]): NodeData =>
  eventWindow(
    name,
    options,
    ...children,
    label('txt1', '达成条件', { at: [-160, EVENT_TOP - 18], style: 'strong', fontSize: 27 }),
    label('txt2', '奖励', { at: [178, EVENT_TOP - 18], style: 'strong', fontSize: 27 }),
    listBetween('tableview', [EVENT_TOP - 42], STAR_ROW),
  );

/** Its row: up to two players, and up to two rewards. */
export const starGoalRow = (name: string, tone: ToneName): NodeData =>
  listRow(
    name,
    { size: STAR_ROW, tone },
    leftLabel('txtName', '', { at: [-298, 92], size: [596, 38], style: 'strong', fontSize: 27 }),
    row(
      'roles',
      { at: [-160, -22], size: [412, 270], scale: 0.64 },
      upTo(2).map(n =>
        node(
          `card${n}`,
          { size: [200, 270] },
          playerCard('roleCard'),
          sprite('has', 'ui/tick', { size: [120, 120], hidden: true }),
        ),
      ),
    ),
    sprite('arrow', `ui/round/${tone}/right`, { at: [12, -22], size: [48, 50] }),
    row(
      'rewards',
      { at: [178, -22], size: [252, 120], scale: 0.96 },
      upTo(2).map(n => itemCell(`card${n}`)),
    ),
  );
