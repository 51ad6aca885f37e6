/*
 * Pairs a red pass window that sets hasMid with a row given the matching tone and true.
 */
import { passRow, passWindow } from '../../kit/activities/activity';

export const prefabs = {
  prefab_worldCupOrder: passWindow('prefab_worldCupOrder', {
    view: 'WorldCupOrder',
    title: '世界战令',
    tone: 'red',
    header: ['globe-showing-europe-africa', 'trophy', 'soccer-ball'],
    slogan: '向世界之巅进发',
    note: '完成任务，赢取球星碎片',
    hasMid: true,
  }),
  prefab_lineNode: passRow('red', true),
};
