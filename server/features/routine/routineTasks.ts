/*
 * Runs the daily and weekly tasks and the boxes that their active points open. `routine` builds
 * both goal lists of a period, and claiming a task pays points as a reward. The holding defined
 * here turns such a reward into a count on `dayPoint` or `weekPoint`, and the boxes take that same
 * counter as their progress. The requests and tips at the end read the lists and never change
 * them.
 */
import { chestReward, itemReward, type Reward } from '../../../content/catalogue/rewards';
import { FuncId } from '../../../src/names/FuncId';
import { register } from '../../net/registry';
import { dayNumber } from '../../world/days';
import '../../world/things/expressChests';
import { isFunctionOpen } from '../../world/functions';
import type { Owner } from '../../world/Owner';
import { count, counted, type Deed } from '../../world/progress/counters';
import { type GoalList, hasClaimable, listGoals } from '../../world/progress/goals';
import { defineTaskList } from '../../world/progress/taskLists';
import { defineHolding } from '../../world/rewards';
import { spanOf } from '../../world/time/periods';
import { defineTip } from '../../world/tips';

/**
 * Adds the two counters to the shared `Deeds` type, so that `count`, `counted` and the goals below
 * accept their names.
 */
declare module '../../world/progress/counters' {
  interface Deeds {
    /** Active points. */
    dayPoint: true;
    weekPoint: true;
  }
}

type Row = [deed: Deed, target: number, intro: string, gotoStr: string | undefined, points: number];

/**
 * The ids tell the two kinds of points apart within the one drop type; `periodOf` reads them back.
 */
const POINTS = { dropType: 101, day: 1, week: 2 };
const MOST_POINTS = 100;

/**
 * Counts only from the day on which the current period began, so the points start again from
 * nothing with a new day or week without being reset.
 */
const pointsOf = (owner: Owner, period: 'day' | 'week') =>
  counted(owner, `${period}Point`, dayNumber(spanOf(period, owner.world.clock.now()).start));

/**
 * Any id other than the one for the day is taken as the week, so a third kind of points would need
 * a case here.
 */
const periodOf = ({ id }: Reward) => (id === POINTS.day ? 'day' : 'week');

// Lets points be given like any other reward: a change to the holding is counted on the counter of
// its period, and `pointsOf` reads it from there.
defineHolding(POINTS.dropType, {
  count: (owner, points) => pointsOf(owner, periodOf(points)),
  change: (owner, points, by) => count(owner, `${periodOf(points)}Point`, by),
});

const activePoints = (period: 'day' | 'week', num: number): Reward => ({
  dropType: POINTS.dropType,
  id: POINTS[period],
  pic: 'icon_active',
  name: period === 'day' ? '日活跃度' : '周活跃度',
  quality: 4,
  num,
  intro: '完成任务获得，达到一定数量可以开启活跃宝箱。',
});

/** The tasks of a day or a week, each paid in points and `pay`, and the boxes that the points open at even steps. */
function routine(period: 'day' | 'week', firstId: number, rows: Row[], pay: Reward[], contents: Reward[][]) {
  // A task's id is `firstId` plus its row, so a row put in the middle moves the ids of the later
  // ones. The points come first in the reward, before the pay that the tasks of the period share.
  const tasks: GoalList = {
    key: `${period}Tasks`,
    period,
    goals: rows.map(([progress, target, intro, gotoStr, points], i) => {
      const reward = [activePoints(period, points), ...pay];
      return { id: firstId + i, intro: intro.replace('{}', String(target)), progress, target, gotoStr, reward };
    }),
  };
  const boxes: GoalList = {
    key: `${period}Boxes`,
    period,
    goals: contents.map((reward, i) => {
      // Four boxes open at 25, 50, 75 and 100 points. A number of boxes that does not divide 100
      // would give broken targets, which also show in the intro.
      const target = (MOST_POINTS * (i + 1)) / contents.length;
      // Box ids start 100 after those of the tasks, 110101 for the day, so a period has room for
      // 100 tasks before the two lists meet.
      return {
        id: firstId + 100 + i,
        intro: `活跃度达到${target}`,
        progress: `${period}Point` as const,
        target,
        reward,
      };
    }),
  };
  for (const list of [tasks, boxes]) defineTaskList(list, FuncId.DailyTask);
  // Boxes are looked at too, since points already earned may have opened one when no task is left
  // to claim.
  const tip = (owner: Owner) => ({
    hasFinishTask:
      isFunctionOpen(owner, FuncId.DailyTask) && (hasClaimable(owner, tasks) || hasClaimable(owner, boxes)),
  });
  return { tasks, boxes, tip };
}

/**
 * The tasks are worth 125 points together while the last box needs 100, so a few can be left
 * undone.
 */
const daily = routine(
  'day',
  110_001,
  [
    ['login', 1, '登录游戏', undefined, 10],
    ['stageWon', 5, '通关或扫荡征程{}次', 'Army', 15],
    ['spent:energy', 60, '消耗{}点体力', 'Army', 15],
    ['goalScored', 3, '在比赛中打进{}球', 'Army', 10],
    ['chestOpened', 5, '打开{}个快递', 'Delivery', 10],
    ['playerLevelUp', 1, '提升球员等级{}次', 'Role', 10],
    ['playerDrawn', 1, '招募球员{}次', 'Drop', 15],
    ['goodsBought', 1, '在商店购买{}件商品', 'DailyShop', 10],
    ['leaguePlayed', 2, '参加{}场联赛', 'Match', 15],
    ['arenaPlayed', 2, '参加{}场竞技场比赛', 'Arena:1', 15],
  ],
  [itemReward('icon_exp', 60), itemReward('icon_money', 10_000)],
  [
    [itemReward('icon_energy', 30), chestReward(1, 5)],
    [itemReward('icon_diam', 30), itemReward('box_wood', 1), chestReward(2, 2)],
    [itemReward('icon_draw', 1), itemReward('icon_storm', 2), itemReward('piece_any3', 5), itemReward('box_number', 1)],
    [itemReward('icon_diam', 60), itemReward('icon_draw', 1), itemReward('box_silver', 1), chestReward(3)],
  ],
);

/**
 * Here the tasks add up to 120 points. The first id lies far enough from the daily ones to keep
 * the two ranges apart.
 */
const weekly = routine(
  'week',
  120_001,
  [
    ['login', 5, '登录{}天', undefined, 15],
    ['stageWon', 60, '通关或扫荡征程{}次', 'Army', 20],
    ['matchWon', 20, '赢下{}场比赛', 'Army', 15],
    ['chestOpened', 60, '打开{}个快递', 'Delivery', 10],
    ['playerDrawn', 15, '招募球员{}次', 'Drop', 15],
    ['leagueWon', 10, '赢下{}场联赛', 'Match', 20],
    ['arenaWon', 8, '在竞技场获胜{}次', 'Arena:1', 15],
    ['spent:diam', 500, '消耗{}钻石', 'DailyShop', 10],
  ],
  [itemReward('icon_diam', 20), itemReward('icon_memberexp', 5000)],
  [
    [itemReward('icon_diam', 80), chestReward(3, 2)],
    [itemReward('icon_draw', 3), itemReward('box_mix', 5), itemReward('food_pizza', 5)],
    [itemReward('piece_any4', 10), itemReward('box_choose', 1), chestReward(4)],
    [itemReward('icon_diam', 200), itemReward('box_gold', 1), itemReward('piece_any5', 5), chestReward(5)],
  ],
);

register('task@getDailyTaskInfo', ({ account }) => ({
  dailyTaskPoint: pointsOf(account, 'day'),
  maxDailyTaskPoint: MOST_POINTS,
  dailyActiveTasks: listGoals(account, daily.boxes),
  dailyTasks: listGoals(account, daily.tasks),
}));

register('task@getWeekTaskInfo', ({ account }) => ({
  weekTaskPoint: pointsOf(account, 'week'),
  maxWeekTaskPoint: MOST_POINTS,
  weekActiveTasks: listGoals(account, weekly.boxes),
  weekTasks: listGoals(account, weekly.tasks),
}));

defineTip('dailyTask', daily.tip);
defineTip('weekTask', weekly.tip);
