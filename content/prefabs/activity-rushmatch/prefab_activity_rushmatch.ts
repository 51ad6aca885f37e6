/*
 * Shows the fan level and its progress on one line, above a list of tasks in an untimed event
 * window.
 */
import { label, leftLabel, progressBar, TASK_ROW } from '../../kit';
import { EVENT_TOP, eventWindow, listBetween } from '../../kit/activities/event';

/**
 * Common centre line of caption, level and bar. The level label is the tallest at 42 and ends at
 * EVENT_TOP - 57, clear of the list at EVENT_TOP - 76.
 */
const y = EVENT_TOP - 36;

export default eventWindow(
  'prefab_activity_rushmatch',
  {
    view: 'RushMatch',
    title: '联赛冲级',
    tone: 'orange',
    header: ['megaphone', 'stadium', 'clapping-hands'],
    slogan: '座无虚席',
    note: '赢下联赛，吸引更多球迷',
    isTimed: false,
  },
  leftLabel('label_fans', '球迷等级', { at: [-316, y], style: 'strong', fontSize: 28 }),
  label('label_lv', '', { at: [-140, y], size: [110, 42], style: 'gold' }),
  progressBar('fans', { at: [124, y], size: [390, 38], tone: 'orange' }),
  listBetween('tableview', [EVENT_TOP - 76], TASK_ROW),
);
