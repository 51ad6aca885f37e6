import { itemReward } from '../../../../content/catalogue/rewards';
import { penaltyOf } from '../../../../server/features/activities/penalty/shooters';
import { tokens } from '../../../../server/features/activities/summer/tokens';
import { count } from '../../../../server/world/progress/counters';
import { countHeld, give, take } from '../../../../server/world/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import type { Move } from '../../harness/moves';
import { answerYes, closeRewards } from '../../harness/windows';
import { type ActivityCase, festivalBanner, hud } from '../ActivityCase';
import { answerFirst, passLevel, QUESTION } from '../summerMoves';

const TICKET = itemReward('icon_penalty', 1);

const inSummer = (id: ActivityId) => ({
  id,
  with: [ActivityId.DLS_Charge],
  way: [hud('left_top/btn_list_horizontal/btn_activity1'), festivalBanner(id)],
});

export const cases: ActivityCase[] = [
  {
    id: ActivityId.DianQiu,
    way: [hud('left_top/btn_list/btn_dianqiu')],
    window: 'prefab_dianqiu',
    progress(account) {
      penaltyOf(account).skills = 1;
      take(account, [{ ...TICKET, num: countHeld(account, TICKET) }]);
    },
    hasDot: true,
    take: [
      'prefab_dianqiu/window/choose/btn_change',
      'prefab_dianqiu/choose/window/tableview/view/content/prefab_dianqiu_choose_node/card',
      'prefab_dianqiu/choose/window/btn_choose',
      'prefab_dianqiu/window/btn_fight',
      game => game.advance(1),
      'prefab_activity_battle/view/bot/mid',
      closeRewards,
      game => game.waitFor(() => game.textOf('prefab_activity_battle/result/label_score') === '本场打进1球'),
      'prefab_activity_battle/result/sprite_mask',
    ],
    showsRewardsItself: true,
    afterwards: ['window/choose/label_tip', '：1/'],
    again: 0,
  },
  {
    ...inSummer(ActivityId.DLS_ZhaoCha),
    window: 'prefab_dls_zhaocha',
    hasDot: true,
    take: [
      'prefab_dls_zhaocha/mid/btn_enter',
      ...[1, 2, 3].map(
        (level): Move =>
          game =>
            passLevel(game, level),
      ),
      'prefab_dls_zhaocha/mid/btn_reward',
      game => game.tapText('prefab_dls_zhaocha_reward/window/tableview', '领取'),
    ],
    afterwards: ['mid/btn_enter', '今日已完成'],
    again: 4,
  },
  {
    ...inSummer(ActivityId.DLS_ZSWD),
    window: 'prefab_dls_zhyx',
    hasDot: true,
    take: [
      'prefab_dls_zhyx/mid/sprite_btn',
      ...Array.from({ length: 9 }, (): Move[] => [answerFirst, `${QUESTION}/right/btn_next`]).flat(),
      answerFirst,
      game => game.waitFor('prefab_dls_zhyx_result/result'),
    ],
    showsRewardsItself: true,
    afterwards: ['mid/result/label_counts', '共10题'],
    again: 0,
  },
  {
    ...inSummer(ActivityId.DLS_Guess),
    window: 'prefab_dlsjingcai',
    hasDot: true,
    take: ['prefab_dlsjingcai/board/teams/view/content/area4/prefab_countrychoose/btn_pick', answerYes],
    givesNothing: true,
    afterwards: ['board/teams', '已支持'],
    again: 2,
  },
  {
    ...inSummer(ActivityId.DLS_JDSS),
    window: 'prefab_dls_jdss',
    hasDot: true,
    take: ['prefab_dls_jdss/match/btn_support_right', answerYes],
    givesNothing: true,
    afterwards: ['match/teams/guest', '已支持'],
    again: 1,
  },
  {
    ...inSummer(ActivityId.DLS_SummerGift),
    window: 'prefab_summergift',
    progress: account => count(account, 'paid', 6),
    hasDot: true,
    take: [
      'prefab_summergift/window/btn_tip',
      'prefab_summergift_tip/window/btn_close',
      'prefab_summergift/window/days/day1/card',
    ],
    afterwards: ['window/sprite_header', '满6元'],
    again: 1,
  },
  {
    ...inSummer(ActivityId.DLS_Shop),
    window: 'prefab_dlsshop',
    progress: account => give(account, [tokens(100)]),
    hasDot: false,
    take: [
      game => game.tapText('prefab_dlsshop/window/tableview', '体力'),
      'prefab_buyDetail/window/count/btn_add',
      'prefab_buyDetail/window/buttons/btn_buy',
    ],
    afterwards: ['window/tableview', '后补货'],
    again: '1:1',
  },
];
