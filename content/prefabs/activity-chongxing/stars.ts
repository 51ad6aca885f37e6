import { slot } from '../../kit';
import { starGoalRow, starGoalWindow } from '../../kit/activities/festival';

export const prefabs = {
  prefab_activity_chongxing: starGoalWindow(
    'prefab_activity_chongxing',
    {
      view: 'Chongxing',
      title: '冲星好礼',
      tone: 'blue',
      header: ['none'],
      slogan: '每颗星都有奖',
      note: '为本期球星升星，领取好礼',
    },
    slot('sprite_role', [176, 176], { at: [190, 412] }),
  ),
  prefab_activity_chongxing_node: starGoalRow('prefab_activity_chongxing_node', 'blue'),
};
