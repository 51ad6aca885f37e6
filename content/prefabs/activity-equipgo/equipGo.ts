/*
 * Describes a points event for equipment: a score window with a button for prize details, and the
 * blue row for its points rewards.
 */
import { headerButton, scoreWindow } from '../../kit/activities/festival';
import { pointRow } from '../../kit/activities/points';

export const prefabs = {
  prefab_equipGo: scoreWindow(
    'prefab_equipGo',
    {
      view: 'EquipGo',
      title: '装备狂欢',
      tone: 'blue',
      header: ['running-shoe', 'gloves', 'admission-tickets'],
      slogan: '全副武装',
      note: '抽装备、做任务，积分换好礼',
    },
    '抽装备',
    headerButton('btnDetail', '大奖详情'),
  ),
  prefab_lineNode: pointRow('blue', 'ui/icon/gear'),
};
