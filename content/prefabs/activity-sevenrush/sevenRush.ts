/*
 * Builds a seven-day dialog with a milestone bar on top, a row of day tabs and a table of tasks,
 * plus the task row itself. One list of days drives both the milestones and the tabs.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import {
  dialog,
  itemCell,
  label,
  listRow,
  node,
  progressBar,
  richText,
  sprite,
  TASK_ROW,
  table,
  tabRow,
  taskRow,
} from '../../kit';
import { headerTime } from '../../kit/activities/activity';

/**
 * The tab positions are centred on day 4, so a different number of days would leave the row off
 * centre.
 */
const DAYS = [1, 2, 3, 4, 5, 6, 7];
/**
 * Passed to both the dialog and its header time, which have to agree on the size.
 */
const SIZE: [number, number] = [700, 1140];

/**
 * Borrows the look of a kit tab by building a row of one and keeping just its first child, so
 * nothing set on the row itself survives. The tab is copied with a new x and a hidden lock after
 * its own children, leaving the original untouched. Day 1 lands at x -276 and day 7 at 276, 92
 * apart for tabs 90 wide.
 */
const dayTab = (day: number): NodeData => {
  const [tab] = tabRow('tabs', [[`btn${day}`, `第${day}天`]], { tab: [90, 64] }).children!;
  const lock = sprite('lock', 'ui/mark/lock', { at: [28, 26], size: [32, 32], hidden: true });
  return { ...tab!, x: (day - 4) * 92, children: [...tab!.children!, lock] };
};

/**
 * Places 1 to 7 run from x -198 to 282. The text has the slider's height of -36, so it lies on the
 * bar.
 */
const milestone = (place: number) =>
  node(
    `node${place}`,
    { at: [place * 80 - 278, 0] },
    itemCell('card', { at: [0, 22], scale: 0.6 }),
    label('txt', '', { at: [0, -36], size: [70, 26], style: 'light', fontSize: 20 }),
  );

/**
 * The milestones come after the 'head' node so that their items and numbers lie over the slider.
 */
export const prefabs = {
  prefab_sevenrush: dialog(
    'prefab_sevenrush',
    {
      view: 'SevenRush',
      size: SIZE,
      title: '七日冲刺',
      tone: 'red',
      header: ['rocket', 'chequered-flag', 'trophy'],
      slogan: '冲向豪门之路',
      note: '完成每日目标，攒积分拿大奖',
    },
    headerTime(SIZE),
    listRow(
      'progressReward',
      { at: [0, 276], size: [650, 136], tone: 'red' },
      node(
        'head',
        {},
        progressBar('slider', { at: [22, -36], size: [570, 28], tone: 'yellow', textName: false }),
        sprite('icon', 'texture/res/sprite_icon_league', { at: [-282, 26], size: [64, 64] }),
        label('txt', '', { at: [-286, -30], size: [66, 36], style: 'gold', fontSize: 28 }),
      ),
      DAYS.map(milestone),
    ),
    node('tabGroup', { at: [0, 166] }, DAYS.map(dayTab)),
    table('tableview', { at: [0, -206], size: [650, 664], cell: TASK_ROW, gap: [0, 8], empty: '这一天没有任务' }),
  ),
  prefab_taskNode: taskRow('prefab_taskNode', {}, richText('txt_get', '', { at: [20, -22], fontSize: 28 })),
};
