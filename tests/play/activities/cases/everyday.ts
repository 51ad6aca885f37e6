import { playersOf } from '../../../../content/catalogue/players';
import { count } from '../../../../server/world/progress/counters';
import { addCard } from '../../../../server/world/squad/roster';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { GameModule } from '../../../../src/names/GameModule';
import type { Move } from '../../harness/moves';
import { closeAllRewards } from '../../harness/windows';
import { type ActivityCase, byList, hud, opening } from '../ActivityCase';

const SUPPLY = [ActivityId.Supply];
const firstRow = (table: string) => `${table}/view/content/prefab_task_row`;

export const cases: ActivityCase[] = [
  {
    id: ActivityId.Sign,
    way: [],
    window: 'prefab_sign',
    hasDot: true,
    take: [],
    afterwards: ['window/content/day7', /橙卡/],
    again: -1,
  },
  {
    id: ActivityId.Supply,
    way: byList(ActivityId.Supply),
    window: 'prefab_activity_supply',
    hasDot: true,
    take: [game => game.tapText('prefab_activity_supply/window/btnGroup', '领取')],
    afterwards: ['window/btnGroup', '已领取'],
    again: '1_0',
  },
  {
    id: ActivityId.SevenRush,
    way: byList(ActivityId.SevenRush),
    window: 'prefab_sevenrush',
    progress: account => count(account, 'stageWon', 12),
    hasDot: true,
    take: [game => game.tapText('prefab_sevenrush/window/tableview', '领取')],
    // The second day's twelve stages wait for their day.
    afterwards: ['window/progressReward/head/txt', /^20$/],
    again: 1,
  },
  {
    id: ActivityId.Moren,
    way: byList(ActivityId.Moren),
    window: 'prefab_moren',
    progress: account => count(account, 'matchWon', 15),
    hasDot: true,
    take: ['prefab_moren/window/taskGroup/task1/btn_get'],
    afterwards: ['window/mid/slider', '1/3'],
    again: '2_1',
  },
  {
    id: ActivityId.Collection,
    way: byList(ActivityId.Collection),
    window: 'prefab_collection',
    progress(account) {
      for (const quality of [3, 4, 5]) addCard(account, playersOf(quality, 0)[0]!.memberId);
    },
    hasDot: true,
    take: ['junhen', 'jingong', 'kongqiu'].flatMap((tab): Move[] => [
      closeAllRewards,
      ...(tab === 'junhen' ? [] : [`prefab_collection/window/tabGroup/${tab}`]),
      'prefab_collection/window/reward/intro/btnGet',
      game => game.waitFor('DropReward'),
    ]),
    afterwards: ['window/reward/intro/richtext_intro', '控球之队'],
    again: 3,
  },
  {
    id: ActivityId.timedChallenge,
    way: [hud('left_top/btn_list/btn_timedchallenge')],
    window: 'prefab_timedChallenge',
    progress: account => count(account, 'stageWon', 20),
    hasDot: true,
    take: [`${firstRow('prefab_timedChallenge/window/taskView/tableview')}/btn_get`],
    afterwards: ['window/taskView', /20\/20$/],
    again: '',
  },
  {
    id: ActivityId.Cloth,
    with: SUPPLY,
    way: [opening('prefab_act_cloth', GameModule.Activity_cloth)],
    window: 'prefab_act_cloth',
    hasDot: true,
    take: [],
    givesNothing: true,
    afterwards: ['window/label_title', '新春换装'],
    again: '',
  },
  {
    id: ActivityId.BuildTeam,
    way: [hud('right_top/btn_list/btn_buildteam')],
    window: 'prefab_activityMix',
    hasDot: true,
    take: [
      'prefab_activityMix/content/prefab_buildteam/window/content/member9',
      game => game.waitFor('DropReward'),
      closeAllRewards,
      'prefab_activityMix/content/prefab_buildteam/window/reward/intro/btnGet',
    ],
    afterwards: ['content/prefab_buildteam/window/reward/intro/btnGet', '已领取'],
    again: -1,
  },
  {
    id: ActivityId.LeagueOpen,
    way: [hud('right_top/btn_list/btn_leagueopen')],
    window: 'prefab_activityMix',
    progress: account => count(account, 'stageWon', 3),
    hasDot: true,
    take: ['prefab_activityMix/content/prefab_leagueopen/window/reward/intro/btnGet'],
    afterwards: ['content/prefab_leagueopen/window/reward/intro/richtext_intro', '3/4'],
    again: 1,
  },
];
