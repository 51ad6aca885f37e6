import { timePlate } from '../../kit/activities/activity';
import { bannerCell, bannerWindow } from '../../kit/activities/offers';

export const prefabs = {
  prefab_activity_common_list: bannerWindow(
    'prefab_activity_common_list',
    { view: 'ActivityCommonList', title: '节日庆典', tone: 'red' },
    timePlate('cd', [0, -552]),
  ),
  prefab_activity_common_node: bannerCell('prefab_activity_common_node'),
};
