/*
 * Pairs the activity-list window with its banner cell, both shaped entirely by the shared offers
 * kit.
 */
import { bannerCell, bannerWindow } from '../../kit/activities/offers';

export const prefabs = {
  prefab_activity_list: bannerWindow('prefab_activity_list', {
    view: 'ActivityList',
    title: '精彩活动',
    tone: 'orange',
  }),
  prefab_activity_node: bannerCell('prefab_activity_node'),
};
