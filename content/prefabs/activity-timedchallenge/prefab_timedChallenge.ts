/*
 * Lays out a timed challenge dialog, with a sideways table of final rewards above an upright table
 * of tasks.
 */
import { dialog, label, listRow, node, TASK_ROW, table } from '../../kit';
import { headerTime } from '../../kit/activities/activity';

/**
 * Shared by the dialog and headerTime, so that the time display is placed for the same window
 * size.
 */
const SIZE: [number, number] = [700, 1060];

/**
 * The reward strip ends at y 148 and the task table starts at 138. Both tables are called
 * tableview and are told apart by their parents, rewardView and taskView.
 */
export default dialog(
  'prefab_timedChallenge',
  {
    view: 'TimedChallenge',
    size: SIZE,
    title: '限时挑战',
    tone: 'night',
    header: ['stopwatch', 'bullseye', 'wrapped-gift'],
    slogan: '和时间赛跑',
    note: '完成全部任务，再得大礼包',
  },
  headerTime(SIZE),
  listRow(
    'rewardView',
    { at: [0, 226], size: [640, 156], tone: 'yellow' },
    label('txt', '通关\n大礼', { at: [-256, 0], style: 'gold', fontSize: 38, lineHeight: 46 }),
    table('tableview', { at: [56, 0], size: [500, 140], cell: [120, 120], gap: [6, 0], horizontal: true }),
  ),
  node('taskView', {}, table('tableview', { at: [0, -186], size: [650, 648], cell: TASK_ROW, gap: [0, 8] })),
);
