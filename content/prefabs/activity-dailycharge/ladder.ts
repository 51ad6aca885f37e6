import { dialog, TASK_ROW, table, taskRow } from '../../kit';
import { headerTime } from '../../kit/activities/activity';

const SIZE: [number, number] = [700, 930];

export const prefabs = {
  prefab_dailyCharge: dialog(
    'prefab_dailyCharge',
    {
      view: 'DailyCharge',
      size: SIZE,
      title: '每日充值',
      tone: 'blue',
      header: ['gem-stone', 'sun', 'coin'],
      slogan: '今日奖励今日领',
      note: '每天零点重新计算',
    },
    headerTime(SIZE),
    table('tableview', { at: [0, -96], size: [650, 668], cell: TASK_ROW, gap: [0, 8] }),
  ),
  prefab_dailyCharge_node: taskRow('prefab_dailyCharge_node', { tone: 'blue' }),
};
