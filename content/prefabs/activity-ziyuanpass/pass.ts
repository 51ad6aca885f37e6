/*
 * Pairs a resource pass window that sets hasMid with a green row that is likewise given true.
 */
import { passRow, passWindow } from '../../kit/activities/activity';

export const prefabs = {
  prefab_ziYuanPass: passWindow('prefab_ziYuanPass', {
    view: 'ZiYuanPass',
    title: '资源战令',
    header: ['package', 'money-with-wings', 'open-book'],
    slogan: '养成快人一步',
    note: '完成任务，领取海量资源',
    hasMid: true,
  }),
  prefab_lineNode: passRow('green', true),
};
