/*
 * Pairs a linked season pass window with the row prefab for it, both in blue so that they match.
 */
import { passRow } from '../../kit/activities/activity';
import { linkedPassWindow } from '../../kit/activities/passes';

export const prefabs = {
  prefab_warorder: linkedPassWindow('prefab_warorder', {
    view: 'WarOrder',
    title: '赛季战令',
    tone: 'blue',
    header: ['scroll', 'military-medal', 'trophy'],
    slogan: '征战整个赛季',
    note: '踢比赛、做任务，提升战令等级',
  }),
  prefab_lineNode: passRow('blue'),
};
