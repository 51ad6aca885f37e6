/*
 * Configures the shared weekly ranking builder for the float popularity board.
 */
import { weeklyRanking } from '../../kit/society/weeklyRanking';

export const prefabs = weeklyRanking('prefab_rankhuache', {
  view: 'RankHuaChe',
  title: '花车人气榜',
  tone: 'orange',
  list: 'ItemList',
  own: 'userInfo',
  rewards: 1,
});
