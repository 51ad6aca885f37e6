import { itemReward } from '../../../../content/catalogue/rewards';
import type { Account } from '../../../../server/world/Account';
import { things } from '../../../../server/world/activities';
import { count, type Deed } from '../../../../server/world/progress/counters';
import { standingOf } from '../../../../server/world/progress/standing';
import { countHeld, give, take } from '../../../../server/world/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { GameModule } from '../../../../src/names/GameModule';
import { Actions } from '../../../../src/net/Network';
import { findNode } from '../../harness/findNode';
import type { Move } from '../../harness/moves';
import { closeAllRewards } from '../../harness/windows';
import { type ActivityCase, byList, hud, opening } from '../ActivityCase';

const doing = (deed: Deed, times: number) => (account: Account) => count(account, deed, times);
/** Exactly so many. */
const holding = (pic: string, num: number) => (account: Account) => {
  take(account, things({ [pic]: countHeld(account, itemReward(pic, 1)) }));
  give(account, things({ [pic]: num }));
};
const pastCoach: Move = async game => {
  await game.advance(2);
  if (findNode('prefab_drop_coach')) await game.tap('prefab_drop_coach/btn_skip');
};
const claimIn =
  (path: string, text = '领取'): Move =>
  game =>
    game.tapText(path, text);
const COACH = hud('left_top/btn_list/btn_coach');
const inTurn = (times: number, move: Move): Move[] =>
  Array.from({ length: times }, () => [move, closeAllRewards]).flat();

const coachEvent = (id: ActivityId): ActivityCase => ({
  id,
  way: [COACH],
  progress: holding('icon_invitation', 2),
  window: 'prefab_coach',
  hasDot: true,
  take: [
    'prefab_coach/coachs/coach2',
    'prefab_coach/btn_free',
    game => game.advance(2),
    game => Promise.resolve(game.finger.tap(findNode('prefab_coach/prefab_coach_talk/mask')!)),
    'prefab_coach/side/btn_task',
    ...inTurn(1, claimIn('prefab_coach/prefab_coach_task/window/tableview')),
    'prefab_coach/prefab_coach_task/window/btn_close',
    'prefab_coach/side/btn_shop',
    claimIn('prefab_coach/prefab_coach_gift/window/tableview', '免费'),
  ],
  afterwards: ['exp', /意向 [1-9]\d+\/6000/],
  again: [Actions.ActivityDraw, id, 10],
});

const mark = (panel: string, ...cells: number[]): Move[] => [
  ...cells.map(
    (cell): Move =>
      async game => {
        await game.advance(0.5);
        game.finger.tap((await game.waitFor(`${panel}/window/tableview/view/content`)).children[cell]!.find('touch')!);
      },
  ),
  `${panel}/window/btn_close`,
];

const festival = (id: ActivityId, window: string, module: string, deed: Deed): ActivityCase => ({
  id,
  way: [opening(window, module)],
  window,
  progress: doing(deed, 12),
  hasDot: true,
  take: [
    ...inTurn(1, claimIn(`${window}/window/progressView`)),
    `${window}/window/tabGroup/btn_task`,
    claimIn(`${window}/window/taskView`),
  ],
  afterwards: ['window/taskView', /1\/1$/],
  again: 2,
});

export const cases: ActivityCase[] = [
  {
    id: ActivityId.LeagueRush,
    way: [hud('right_top/btn_list/btn_leagueRush')],
    window: 'prefab_activityMix/content/prefab_leagueView',
    progress: account => Object.assign(standingOf(account), { leagueLv: 2, wonLv: 1 }),
    hasDot: true,
    take: ['prefab_activityMix/content/prefab_leagueView/window/bot/btnGet'],
    afterwards: ['window/bot/btnGet', '查看奖励'],
    again: 1,
  },
  {
    id: ActivityId.LeagueRush2,
    way: [opening('prefab_activityMix', GameModule.Activity_Mix)],
    window: 'prefab_activityMix/content/prefab_leagueView2',
    progress: account => Object.assign(standingOf(account), { leagueLv: 9 }),
    hasDot: true,
    take: ['prefab_activityMix/content/prefab_leagueView2/window/bot/btnGet'],
    afterwards: ['window/bot/btnGet', '查看奖励'],
    again: 1,
  },
  {
    id: ActivityId.RushMatch,
    way: [hud('right_top/btn_list/btn_liansaichongji')],
    window: 'prefab_activity_rushmatch',
    hasDot: true,
    take: inTurn(4, claimIn('prefab_activity_rushmatch/window/tableview')).slice(0, -1),
    afterwards: ['window/label_lv', 'Lv.11'],
    again: 4,
  },
  {
    id: ActivityId.OverLord,
    with: [ActivityId.Supply],
    way: byList(ActivityId.OverLord),
    window: 'prefab_overlord',
    progress: doing('matchWon', 10),
    hasDot: true,
    take: [
      ...['btnRank', 'btnReward', 'btnPerson', 'btnTask'].map(tab => `prefab_overlord/window/tabGroup/${tab}`),
      'prefab_overlord/window/content/task/tbview/view/content/prefab_taskNode/reward1/card',
    ],
    afterwards: ['window/content/task', '10/10'],
    again: [Actions.HegemonyDoneTask, 1],
  },
  {
    id: ActivityId.SeasonResults,
    way: [hud('left_top/btn_list/btn_seasonResults')],
    window: 'prefab_seasonResults',
    hasDot: true,
    take: ['prefab_seasonResults/window/tabGroup/btnReset', claimIn('prefab_seasonResults', '绿茵霸主')],
    givesNothing: true,
    afterwards: ['introDetail', '积分清零'],
    again: '',
  },
  {
    id: ActivityId.mrt_card,
    way: [hud('right_bot/btn_mrt')],
    window: 'prefab_activity_mingrentang',
    progress: holding('icon_greatdraw', 1),
    hasDot: false,
    take: ['prefab_activity_mingrentang/mid/btns/left/btn_get'],
    afterwards: ['mid/label_limit', '1/200'],
    again: 0,
    outlasts: true,
  },
  {
    id: ActivityId.MingRenTang_zhuli,
    way: [hud('left_top/btn_list_horizontal/btn_activity1')],
    window: 'prefab_mingrentangzhuliView',
    progress: doing('legendDrawn', 7),
    hasDot: true,
    take: [
      ...inTurn(1, claimIn('prefab_mingrentangzhuliView/window/zhaomuView')),
      'prefab_mingrentangzhuliView/window/tabGroup/btn_gift',
      claimIn('prefab_mingrentangzhuliView/window/giftView', '免费'),
    ],
    afterwards: ['window/giftView', '名宿礼包'],
    again: 101,
  },
  ...[ActivityId.Coach, ActivityId.Coach2, ActivityId.Coach3].map(coachEvent),
  {
    id: ActivityId.CoachTanPanLeader,
    with: [ActivityId.Coach],
    way: [
      COACH,
      'prefab_coach/side/btn_leaderboard',
      'prefab_coach/prefab_coach_leaderboard/window/btn_close',
      'prefab_coach/side/btn_tanpan',
    ],
    window: 'prefab_coach/prefab_tanpancoachView',
    progress: doing('coachPersuaded', 1200),
    hasDot: true,
    take: [claimIn('prefab_coach/prefab_tanpancoachView/window/tableview')],
    afterwards: ['window/scoreNode', '1200'],
    again: '',
  },
  {
    id: ActivityId.WuYiCoach,
    way: [hud('left_top/btn_list_horizontal/btn_wuyi')],
    window: 'prefab_wycoach',
    progress: holding('icon_chuanpiao', 1),
    hasDot: true,
    take: [
      'prefab_wycoach/left',
      ...mark('prefab_wycoach/prefab_wuyi_choose', 3, 0, 1),
      'prefab_wycoach/mid',
      ...mark('prefab_wycoach/prefab_wuyi_choose', 2),
      'prefab_wycoach/btns/left/btn_get',
      pastCoach,
    ],
    afterwards: ['tip', /49|50/],
    again: 1,
  },
  {
    id: ActivityId.YuanxiaoDrop,
    way: [hud('left_top/btn_list_horizontal/btn_yuanxiao')],
    window: 'prefab_yxcoach',
    progress: holding('icon_tangyuan', 1),
    hasDot: true,
    take: [
      'prefab_yxcoach/right',
      ...mark('prefab_yxcoach/prefab_yuanxiao_choose', 0, 1),
      'prefab_yxcoach/btnSkip/box',
      'prefab_yxcoach/btns/left/btn_get',
      pastCoach,
    ],
    afterwards: ['tip', /49|50/],
    again: 1,
  },
  festival(ActivityId.WuYi, 'prefab_wuyiView', GameModule.Activity_WuYi, 'coachDrawn'),
  festival(ActivityId.Yuanxiao, 'prefab_yuanxiaoView', GameModule.Activity_YuanxiaoCoach, 'equipmentDrawn'),
];
