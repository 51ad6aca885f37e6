import { dialog, slot, TASK_ROW, table, taskRow } from '../../kit';
import { headerTime } from '../../kit/activities/activity';

export const prefabs = {
  prefab_activity_accumulatecharge: dialog(
    'prefab_activity_accumulatecharge',
    { view: 'AccumulateCharge', size: [700, 1060], tone: 'yellow' },
    slot('sprite_bg', [652, 186], { at: [0, 413] }),
    headerTime([700, 1060]),
    table('tableview', { at: [0, -96], size: [650, 804], cell: TASK_ROW, gap: [0, 8] }),
  ),
  prefab_activity_accumulatecharge_node: taskRow('prefab_activity_accumulatecharge_node', { tone: 'yellow' }),
};
