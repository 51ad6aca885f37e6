/*
 * Defines three summer activities: a game of levels, gifts for days with payments, and a shop. The
 * game hands out tokens, and the shop takes them as its price. The levels and the gifts both turn
 * a count into steps of a Goals object, which lists, claims and settles the rewards. Each activity
 * keeps to its own run.
 */
import { avatarReward } from '../../../../content/catalogue/looks';
import { itemReward, type Reward } from '../../../../content/catalogue/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { SPOT_LEVELS } from '../../../../src/names/activities/spotLevels';
import { SPOT_TASKS } from '../../../../src/names/activities/summer';
import { TaskState } from '../../../../src/names/TaskState';
import { atPlace } from '../../../net/Arguments';
import { demand } from '../../../net/Refusal';
import {
  defineActivity,
  defineRunState,
  Goals,
  oncePerRequest,
  type Run,
  runShop,
  settleDueIn,
  shown,
  steps,
  things,
} from '../../../world/activities';
import { give } from '../../../world/rewards';
import { spanOf } from '../../../world/time/periods';
import type { Goods } from '../../../world/trade/shops';
import { tokens } from './tokens';

const LEVELS_A_DAY = 3;
const SAUCER_LEVEL = 10;
const SAUCER_MINUTES = 7 * 24 * 60;

/**
 * Levels are passed strictly in order, so one number tells which are done.
 */
const spotState = defineRunState('spot', () => ({ passed: 0 }));
/**
 * Three more levels open each day, so 12 are open on day 4 unless the game has fewer.
 */
const openLevels = (run: Run) => Math.min(SPOT_LEVELS, run.day * LEVELS_A_DAY);

const spotTasks = new Goals(
  'tasks',
  steps(
    run => spotState(run).passed,
    [
      [1, things({ icon_cur: 50, icon_diam: 30 })],
      [3, things({ icon_cur: 100, icon_draw: 2 })],
      [6, things({ icon_cur: 150, icon_diam: 100 })],
      [SAUCER_LEVEL, [avatarReward('ride_ufo', SAUCER_MINUTES), tokens(200)]],
      [15, things({ icon_cur: 300, icon_greatdraw: 2 })],
      [SPOT_LEVELS, things({ icon_cur: 500, icon_diam: 500, box_gold: 1 })],
    ],
  ),
);

defineActivity(ActivityId.DLS_ZhaoCha, {
  info(run) {
    const { passed } = spotState(run);
    return { passed, max: openLevels(run), taskList: spotTasks.list(run), state: Number(passed >= SAUCER_LEVEL) };
  },
  hasTip: run => spotState(run).passed < openLevels(run) || spotTasks.hasClaimable(run),
  getReward(run, param) {
    const level = Number(param);
    const prize = [tokens(30 + 2 * level)];
    // This one value asks for the task rewards and is no level, so it has to be sorted out before
    // the checks on levels.
    if (level === SPOT_TASKS) return spotTasks.claimAll(run);
    // Clients repeat a report whose reply was lost; it is answered as before, and gives nothing.
    if (level > 0 && level === spotState(run).passed) return shown(run, prize);
    // Only the next level is accepted, and only if its day has come. A parameter that is no number
    // fails the comparison and is refused too. Level 5 then brings 40 tokens.
    demand(level === spotState(run).passed + 1 && level <= openLevels(run), '该关卡尚未开放或已经通过');
    spotState(run).passed = level;
    return give(run.account, prize);
  },
  owed: spotTasks.settleDue,
});

const GIFT_DAYS = 14;

/**
 * All three tracks read these payments, several times in one request, so they are gathered once
 * for each request.
 */
const paidByDay = oncePerRequest(run => run.countedByDay('paid'));

/** A gift for each day on which so much is paid; the last of a week is the big one. */
function giftTrack(amount: number, usual: Reward[], big: Reward): { amount: number; goals: Goals } {
  // Days 7 and 14 bring the big gift, and the others go through the usual ones in turn. The turn
  // also counts the big days, so with three usual gifts day 8 brings the second, not the first.
  const rows = Array.from({ length: GIFT_DAYS }, (_, index): [number, Reward[]] => [
    index + 1,
    [(index + 1) % 7 ? usual[index % usual.length] : big],
  ]);
  // A step counts days with enough paid, not days of the calendar, so gaps do no harm. Payments of
  // 6, 40, 0 and 100 on four days make three days for the track of 6, two for that of 30 and one
  // for that of 98. The amount in the key keeps the tracks apart.
  return {
    amount,
    goals: new Goals(
      `days${amount}`,
      steps(run => paidByDay(run).filter(paid => paid >= amount).length, rows),
    ),
  };
}

/**
 * The order is part of the protocol: info names the tracks one, two and three by position, and a
 * claim picks its track by place.
 */
const tracks = [
  giftTrack(6, things({ icon_cur: 60, icon_diam: 60, icon_draw: 2 }), itemReward('icon_greatdraw', 2)),
  giftTrack(30, things({ icon_cur: 200, icon_draw: 5, item_star: 5 }), itemReward('icon_greatdraw', 6)),
  giftTrack(98, things({ icon_cur: 500, icon_greatdraw: 3, box_gold: 1 }), itemReward('item_cup', 10)),
];

defineActivity(ActivityId.DLS_SummerGift, {
  info(run) {
    const [one, two, three] = tracks.map(({ amount }) => amount);
    const [oneDetailInfo, twoDetailInfo, threeDetailInfo] = tracks.map(({ goals }) =>
      goals.list(run).map(({ id, state, reward }) => ({ day: id, state, reward })),
    );
    return { one, two, three, oneDetailInfo, twoDetailInfo, threeDetailInfo };
  },
  entry: run => ({
    bigRewardState: tracks.every(({ goals }) => goals.isAllClaimed(run)) ? TaskState.claimed : TaskState.running,
  }),
  hasTip: run => tracks.some(({ goals }) => goals.hasClaimable(run)),
  getReward: (run, level) => atPlace(tracks, level).goals.claimAll(run),
  owed: settleDueIn(...tracks.map(({ goals }) => goals)),
});

const STOCK: [pic: string, num: number, price: number, max: number, period?: 'day'][] = [
  ['icon_energy', 30, 20, 2, 'day'],
  ['icon_money', 50_000, 20, 3, 'day'],
  ['icon_penalty', 1, 40, 2, 'day'],
  ['icon_draw', 1, 60, 2, 'day'],
  ['icon_greatdraw', 1, 240, 10],
  ['box_gold', 1, 400, 5],
  ['item_star', 5, 150, 10],
  ['item_cup', 1, 300, 5],
  ['icon_memberexp', 20_000, 50, 30],
];

/**
 * Ids follow the position in the stock, so a row put in the middle renumbers all goods after it.
 */
const goods: Goods[] = STOCK.map(([pic, num, price, max, period], index) => ({
  id: index + 1,
  reward: [itemReward(pic, num)],
  cost: tokens(price),
  max,
  period,
}));
const shop = runShop(goods);

// The refresh time is looked up by position, which relies on the shop listing its goods in the
// order given. Goods without a period show -1.
defineActivity(ActivityId.DLS_Shop, {
  info: run => ({
    item: shown(run, [tokens(0)]),
    shopList: shop
      .list(run)
      .map((row, index) => ({ ...row, nextRefreshTime: goods[index].period ? spanOf('day', run.now).end : -1 })),
    now: run.now,
  }),
  getReward: shop.buy,
});
