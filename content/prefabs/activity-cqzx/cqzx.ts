import { scoreWindow } from '../../kit/activities/festival';
import { pointRow } from '../../kit/activities/points';

export const prefabs = {
  prefab_cqzx: scoreWindow(
    'prefab_cqzx',
    {
      view: 'CQZX',
      title: '传奇之星',
      tone: 'night',
      header: ['flying-saucer', 'glowing-star', 'trophy'],
      slogan: '攒积分，赢飞碟',
      note: '完成任务即可获得积分',
    },
    '做任务',
  ),
  prefab_rewardNode: pointRow('green', 'ui/icon/glowing-star'),
};
