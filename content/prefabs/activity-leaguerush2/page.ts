/*
 * Describes the purple league page for the top division. It has a goal and a hint about the title
 * in place of a player list, and adds its own goal list prefabs.
 */
import { label } from '../../kit';
import { leagueFoot, leagueGoal, leagueGoalList } from '../../kit/activities/leagueRush';
import { carouselPage } from '../../kit/activities/offers';

export const prefabs = {
  prefab_leagueView2: carouselPage(
    'prefab_leagueView2',
    {
      view: 'LeagueView2',
      title: '巅峰之路',
      tone: 'purple',
      header: ['crown', 'trophy'],
      slogan: '问鼎之巅',
      note: '向最高级别联赛的冠军发起冲击',
    },
    leagueGoal(50, 340),
    label('label_hint', '夺得最高级别联赛冠军，可获专属称号', { at: [0, -250], style: 'hint', fontSize: 26 }),
    leagueFoot(),
  ),
  ...leagueGoalList('prefab_leaguerush2', 'purple'),
};
