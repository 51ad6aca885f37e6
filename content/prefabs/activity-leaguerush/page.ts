/*
 * Describes a league promotion page with a goal, a sideways list of notable players and a foot,
 * plus the prefabs of its goal list.
 */
import { caption, label, PLAYER_CARD, table } from '../../kit';
import { leagueFoot, leagueGoal, leagueGoalList } from '../../kit/activities/leagueRush';
import { carouselPage } from '../../kit/activities/offers';

/**
 * The empty message is centred on the table and starts hidden; the view swaps them when there are
 * no players.
 */
export const prefabs = {
  prefab_leagueView: carouselPage(
    'prefab_leagueView',
    {
      view: 'LeagueView',
      title: '联赛冲刺',
      tone: 'blue',
      header: ['trophy', 'rocket'],
      slogan: '一路升级',
      note: '每升一级联赛，都有奖励可领',
    },
    leagueGoal(186, 170),
    caption('caption', '值得关注的球员', { at: [0, 8] }),
    table('tableview', { at: [0, -168], size: [616, 290], cell: PLAYER_CARD, horizontal: true, gap: [8, 0] }),
    label('hasNone', '暂时没有新的球员', { at: [0, -168], style: 'hint', fontSize: 28, hidden: true }),
    leagueFoot(),
  ),
  ...leagueGoalList('prefab_leaguerush', 'blue'),
};
