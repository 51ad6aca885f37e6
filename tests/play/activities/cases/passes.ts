import { count, type Deed } from '../../../../server/world/progress/counters';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import type { Move } from '../../harness/moves';
import { closeAllRewards } from '../../harness/windows';
import { type ActivityCase, festivalBanner, hud } from '../ActivityCase';

const ORDER = hud('left_top/btn_list/btn_warOrder');

/** Does enough for the first levels, and claims them. */
const pass = (id: ActivityId, window: string, way: Move[], deed: Deed, times: number, lv: number): ActivityCase => ({
  id,
  way,
  window,
  progress: account => count(account, deed, times),
  hasDot: true,
  take: [`${window}/window/progressView/btnGetLowAll`],
  afterwards: ['window/lvIcon', new RegExp(`^${lv}$`)],
  again: 1,
});

/** The same behind a tab of the war order. */
const behindTab = (
  id: ActivityId,
  window: string,
  tab: string,
  deed: Deed,
  times: number,
  lv: number,
): ActivityCase => ({
  ...pass(id, window, [ORDER, `prefab_warorder/window/tagGroup/${tab}`], deed, times, lv),
  with: [ActivityId.WarOrder],
});

/** Levels that come from a task. */
const throughTask = (window: string, claim: string): Move[] => [
  `${window}/window/tabGroup/btn_task`,
  game => game.tapText(`${window}/window/taskView`, '领取'),
  game => game.waitFor('DropReward'),
  closeAllRewards,
  `${window}/window/tabGroup/btn_reward`,
  `${window}/window/progressView/${claim}`,
];

export const cases: ActivityCase[] = [
  pass(ActivityId.WarOrder, 'prefab_warorder', [ORDER], 'matchPlayed', 45, 2),
  pass(ActivityId.TiliPass, 'prefab_pass', [ORDER], 'spent:energy', 330, 3),
  {
    ...behindTab(ActivityId.ChallengePass, 'prefab_pass', 'btnChallenge', 'challengeWon', 5, 3),
    take: throughTask('prefab_pass', 'btnGetLowAll'),
  },
  {
    ...behindTab(ActivityId.RankPass, 'prefab_pass', 'btnRank', 'rankedPlayed', 5, 1),
    take: ['prefab_pass/window/progressView/btn_getLow'],
  },
  behindTab(ActivityId.RankPassMix, 'prefab_rankPassMix', 'btnRankMix', 'rankedWon', 5, 1),
  {
    ...pass(
      ActivityId.ZiYuanPass,
      'prefab_ziYuanPass',
      [hud('left_top/btn_list_horizontal/btn_ziYuanPass')],
      'stageWon',
      40,
      3,
    ),
    take: throughTask('prefab_ziYuanPass', 'btn_getLow'),
  },
  {
    ...pass(
      ActivityId.WorldCupOrder,
      'prefab_worldCupOrder',
      [hud('left_top/btn_list_horizontal/btn_worldCupOrder')],
      'goalScored',
      20,
      1,
    ),
    take: ['prefab_worldCupOrder/window/progressView/btn_getLow'],
  },
  {
    id: ActivityId.DLS_Pass,
    with: [ActivityId.DLS_Charge],
    way: [hud('left_top/btn_list_horizontal/btn_activity1'), festivalBanner(ActivityId.DLS_Pass)],
    window: 'prefab_dlspass',
    hasDot: true,
    take: [
      'prefab_dlspass/window/tabGroup/btn_daytask',
      game => game.tapText('prefab_dlspass/window/taskView', '领取'),
      game => game.waitFor('DropReward'),
      closeAllRewards,
      'prefab_dlspass/window/tabGroup/btn_reward',
      'prefab_dlspass/window/btn_buylv',
      'prefab_buyLvDetail/window/slider/btn_add',
      'prefab_buyLvDetail/window/btn',
      'prefab_dlspass/window/progressView/progressRewardList/view/content/prefab_lineNode/lowCard',
    ],
    afterwards: ['window/lvIcon', /^2$/],
    again: 1,
  },
];
