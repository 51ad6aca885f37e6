/*
 * Sets up the passes: ladders of levels that are climbed with experience, with a free track and
 * one or two paid ones. Experience comes from counters of the run, from tasks, or from both, and
 * `Pass` turns it into levels and rewards. Most passes are registered as they are; two send their
 * levels in the compact form that `packed` makes. One of those two also sells levels for diamonds.
 */
import type { PassDetail } from '../../../src/model/records/activities/PassDetail';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { TRACKS } from '../../../src/names/activities/activity';
import { demand } from '../../net/Refusal';
import {
  defineActivity,
  Goals,
  Pass,
  type PassRules,
  type Run,
  type ScoredTask,
  scoredTasks,
  shown,
  things,
  trackOf,
} from '../../world/activities';
import { take } from '../../world/rewards';

/**
 * These three tracks are shared by several passes, so a change to one reaches each pass that names
 * it.
 */
const FREE = trackOf({ icon_money: 30_000, icon_memberexp: 8000, icon_energy: 30, icon_draw: 1, icon_diam: 50 });
const BETTER = trackOf({ icon_diam: 60, icon_draw: 2, item_star: 2, box_silver: 1, icon_greatdraw: 1 });
const BEST = trackOf({ icon_diam: 120, icon_greatdraw: 1, item_cup: 2, box_gold: 1, piece_any5: 10 });

/**
 * `per` is the period and also the key. A pass with lasting and daily tasks therefore keeps them
 * under 'tasks' and 'day', apart from each other.
 */
const tasksOf = (rows: ScoredTask[], per?: 'day') => new Goals(per ?? 'tasks', scoredTasks('经验', 100, rows), per);

/** The short form: rows of numbers that point into one table of rewards for each track. */
function packed(info: ReturnType<Pass['info']>): Omit<PassDetail, 'leftTime'> {
  const levels = info.orderList;
  // The first level decides which tracks exist: one without a reward there, such as the middle
  // track of a pass that has none, is left out.
  const tables = TRACKS.filter(track => levels[0]?.[`${track}Reward`]).map(track => {
    // Rewards are compared as JSON text, because equal ones may be separate objects.
    const keys = levels.map(level => JSON.stringify(level[`${track}Reward`]));
    const kinds = [...new Set(keys)];
    // Each distinct reward is taken from the first level that has it.
    const entries = kinds.map(key => ({ [`${track}Reward`]: levels[keys.indexOf(key)]![`${track}Reward`] }));
    // Rewards A, B, A give the entries [A, B] and the places [0, 1, 0].
    return { track, entries, places: keys.map(key => kinds.indexOf(key)) };
  });
  // Each level becomes a flat row: level, experience needed, the locks of all tracks, then their
  // places. With two tracks that makes six values, with three it makes eight. The order within
  // each group follows TRACKS.
  return {
    ...info,
    ...Object.fromEntries(tables.map(({ track, entries }) => [`${track}RewardList`, entries])),
    orderList: levels.map((level, index) => [
      level.level,
      level.needExp,
      ...tables.map(({ track }) => level[`${track}Lock`]!),
      ...tables.map(({ places }) => places[index]!),
    ]),
  };
}

/**
 * For passes that need nothing beyond `Pass` itself, which serves as the definition.
 */
const definePass = (id: ActivityId, rules: PassRules) => defineActivity(id, new Pass(id, rules));

/**
 * Wins are added on top of matches played: ten matches with four wins give 20 * 14 = 280.
 */
const byRankedMatches = (run: Run) => 20 * (run.counted('rankedPlayed') + run.counted('rankedWon'));

const warOrder = new Pass(ActivityId.WarOrder, {
  name: '赛季战令',
  levels: 30,
  needExp: 100,
  // Twenty matches make up the 100 for a level, besides what the tasks give.
  exp: run => 5 * run.counted('matchPlayed'),
  low: FREE,
  high: { price: 68, reward: BEST },
  tasks: tasksOf([
    ['login', 3, 100],
    ['login', 15, 300],
    ['matchWon', 20, 200],
    ['goalScored', 100, 300],
    ['playerDrawn', 50, 300],
    ['leaguePlayed', 30, 300],
    ['arenaPlayed', 30, 300],
    ['spent:diam', 3000, 400],
  ]),
});

// Written out instead of using `definePass`, because the info has to pass through `packed`.
defineActivity(ActivityId.WarOrder, {
  info: run => packed(warOrder.info(run)),
  hasTip: warOrder.hasTip,
  getReward: warOrder.getReward,
  owed: warOrder.owed,
});

definePass(ActivityId.ChallengePass, {
  name: '挑战通行证',
  levels: 20,
  needExp: 100,
  // Five wins make a level.
  exp: run => 20 * run.counted('challengeWon'),
  low: trackOf({ item_polish: 10, item_leather: 5, icon_equipdraw01: 1, icon_diam: 40 }),
  high: { price: 30, reward: trackOf({ icon_equipdraw02: 1, item_iron: 10, icon_diam: 100, icon_equipdraw03: 1 }) },
  tasks: tasksOf([
    ['challengeWon', 5, 200],
    ['challengeWon', 30, 300],
    ['equipmentLevelUp', 30, 200],
    ['equipmentDrawn', 20, 200],
    ['matchWon', 50, 300],
  ]),
});

/**
 * The passes built on this have no tasks, so their experience comes from counters alone.
 */
const inRounds = { levels: 15, needExp: 100, hasRounds: true };

definePass(ActivityId.RankPass, {
  ...inRounds,
  name: '排位通行证',
  exp: byRankedMatches,
  low: FREE,
  high: { price: 30, reward: BETTER },
});
// Differs from the pass above in its price and its paid track alone.
definePass(ActivityId.RankPassMix, {
  ...inRounds,
  name: '排位通行证',
  exp: byRankedMatches,
  low: FREE,
  high: { price: 68, reward: BEST },
});
definePass(ActivityId.TiliPass, {
  ...inRounds,
  name: '体力通行证',
  // One point for each unit of energy spent, so 100 units make a level.
  exp: run => run.counted('spent:energy'),
  low: trackOf({ icon_energy: 10, icon_money: 20_000, icon_diam: 20 }),
  high: { price: 30, reward: trackOf({ icon_energy: 60, item_drink: 1, icon_diam: 100 }) },
});

/**
 * The order matters: one pass takes the whole list, another just the first four rows.
 */
const FORTNIGHT: ScoredTask[] = [
  ['login', 2, 200],
  ['login', 7, 300],
  ['stageWon', 40, 300],
  ['playerLevelUp', 40, 300],
  ['spent:energy', 800, 400],
  ['goodsBought', 10, 500],
];

// There is no `exp` rule, so experience comes from the tasks: their 2000 points match the 20
// levels of 100.
definePass(ActivityId.ZiYuanPass, {
  name: '资源战令',
  levels: 20,
  needExp: 100,
  low: trackOf({ icon_money: 50_000, icon_memberexp: 10_000, icon_coachexp: 2000 }),
  mid: { price: 30, reward: trackOf({ icon_memberexp: 40_000, icon_money: 200_000, item_star: 3 }) },
  high: { price: 68, reward: trackOf({ item_cup: 2, icon_diam: 150, item_polish: 50 }) },
  tasks: tasksOf(FORTNIGHT),
});

definePass(ActivityId.WorldCupOrder, {
  name: '世界战令',
  levels: 20,
  needExp: 100,
  // Twenty goals make a level.
  exp: run => 5 * run.counted('goalScored'),
  low: trackOf({ piece_any3: 5, icon_lotteryticket1: 100, icon_draw: 1 }),
  mid: { price: 30, reward: trackOf({ piece_any4: 5, icon_diam: 60, icon_draw: 2 }) },
  high: { price: 98, reward: trackOf({ piece_any5: 5, icon_diam: 150, icon_greatdraw: 1 }) },
  tasks: tasksOf([
    ['login', 2, 200],
    ['matchWon', 30, 300],
    ['leagueWon', 15, 400],
    ['arenaWon', 15, 400],
  ]),
});

/**
 * The four lasting tasks give 1100 points. The daily ones add up to 100, which is one level for
 * each day on which they are all done.
 */
const summer = new Pass(ActivityId.DLS_Pass, {
  name: '盛夏手册',
  levels: 30,
  needExp: 100,
  low: trackOf({ icon_cur: 50, icon_money: 30_000, icon_draw: 1, icon_energy: 30 }),
  mid: { price: 30, reward: BETTER },
  high: { price: 98, reward: BEST },
  tasks: tasksOf(FORTNIGHT.slice(0, 4)),
  dailyTasks: tasksOf(
    [
      ['login', 1, 30],
      ['matchPlayed', 3, 40],
      ['playerDrawn', 1, 30],
    ],
    'day',
  ),
});

/**
 * Serves both the price shown and the price taken, so they agree. Three levels cost 450.
 */
const levelPrice = (levels: number) => things({ icon_diam: 150 * levels });

defineActivity(ActivityId.DLS_Pass, {
  info(run) {
    // The two totals go out under other names, so they are taken out before the rest is packed.
    const { smallReward, bigReward, ...info } = summer.info(run);
    const resourceCost = shown(run, levelPrice(1));
    return {
      ...packed(info),
      midAllReward: smallReward,
      highAllReward: bigReward,
      maxLv: summer.rules.levels,
      resourceCost,
    };
  },
  hasTip: summer.hasTip,
  getReward: summer.getReward,
  owed: summer.owed,
  // The param is the number of levels to add, not the level to reach. At level 28 of 30, two is
  // the most that can be bought; a missing or broken number turns into NaN and is refused.
  buy(run, param) {
    const levels = Number(param);
    demand(
      Number.isInteger(levels) && levels > 0 && summer.levelOf(run) + levels <= summer.rules.levels,
      '购买等级有误',
    );
    // Payment comes before the gain, so if it is refused no experience is added.
    take(run.account, levelPrice(levels));
    // Adds whole levels' worth of experience, so progress already made within the current level is
    // kept.
    summer.gain(run, levels * summer.rules.needExp);
    return {};
  },
});
