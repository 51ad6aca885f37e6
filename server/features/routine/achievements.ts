/*
 * Builds one lasting goal list out of chains of rising targets, and serves it to the client. Each
 * target of a chain becomes a goal of its own, whose id tells the chain and the step. The info
 * request uses that id to gather the goals by chain again and show one of each, while claims and
 * the tip work on the whole list.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import { FuncId } from '../../../src/names/FuncId';
import { TaskState } from '../../../src/names/TaskState';
import { register } from '../../net/registry';
import { isFunctionOpen } from '../../world/functions';
import { playerOf } from '../../world/player';
import { allStars } from '../../world/progress/campaign';
import { claimGoal, type Goal, type GoalList, hasClaimable, listGoals } from '../../world/progress/goals';
import { defineTip } from '../../world/tips';

/** An id is the number of its chain times this, and its step. */
const CHAIN = 100;
const DIAMONDS_A_STEP = 20;

/**
 * Progress is either a function of the owner or the name of a counter. Ids follow from the
 * position in this table, so a chain or target put before others changes the ids of those after
 * it.
 */
const chains: [intro: string, progress: Goal['progress'], targets: number[], gotoStr?: string][] = [
  ['球队等级达到{}级', owner => playerOf(owner).playerLv, [10, 20, 40, 60, 80, 120], 'Army'],
  ['球队战力达到{}', owner => playerOf(owner).playerBattlePoint, [10_000, 30_000, 80_000, 160_000, 320_000], 'Role'],
  ['在征程中获得{}颗星', allStars, [27, 100, 250, 500, 800, 1134], 'Army'],
  ['累计赢下{}场比赛', 'matchWon', [10, 100, 500, 1000, 3000], 'Army'],
  ['累计打进{}球', 'goalScored', [20, 200, 1000, 2000, 8000], 'Army'],
  ['累计招募{}名球员', 'playerDrawn', [10, 100, 500, 2000], 'Drop'],
  ['球员累计升星{}次', 'playerStarUp', [3, 20, 60, 200], 'Role'],
  ['累计签约{}名球员', 'playerSigned', [1, 20, 100], 'Market'],
  ['累计赢下{}场联赛', 'leagueWon', [5, 50, 200, 800], 'Match'],
  ['在竞技场累计获胜{}次', 'arenaWon', [5, 50, 200, 800], 'Arena:1'],
  ['累计打开{}个快递', 'chestOpened', [20, 200, 1000, 5000], 'Delivery'],
  ['累计登录{}天', 'login', [3, 30, 100, 365]],
];

/**
 * The second step of the third chain has the id 301, asks for 100 stars and pays 40 diamonds. A
 * chain must stay below 100 steps, or its ids would run into those of the next.
 */
const achievements: GoalList = {
  key: 'achievements',
  period: 'ever',
  goals: chains.flatMap(([intro, progress, targets, gotoStr], chain) =>
    targets.map((target, step) => ({
      id: (chain + 1) * CHAIN + step,
      intro: intro.replace('{}', String(target)),
      progress,
      target,
      gotoStr,
      reward: [itemReward('icon_diam', DIAMONDS_A_STEP * (step + 1))],
    })),
  ),
};

// Of each chain only the first step that is not claimed shows, or else its last.
register('achievement@getInfo', ({ account }) => {
  const records = listGoals(account, achievements);
  return {
    achievementList: chains.map((_, chain) => {
      // Dividing drops the step: 301 gives 3, which is the chain at index 2.
      const steps = records.filter(({ id }) => Math.floor(id / CHAIN) === chain + 1);
      return steps.find(({ state }) => state !== TaskState.claimed) ?? steps[steps.length - 1];
    }),
  };
});

register('achievement@doneTask', ({ account, args }) => ({
  reward: claimGoal(account, achievements, args.int('taskId')),
}));

defineTip('achievementTask', account => ({
  hasFinishTask: isFunctionOpen(account, FuncId.Achievement) && hasClaimable(account, achievements),
}));
