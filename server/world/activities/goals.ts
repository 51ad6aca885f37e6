import type { Reward } from '../../../content/catalogue/rewards';
import type { RechargeLadder } from '../../../src/model/records/activities/ActivityRows';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import type { TaskRecord } from '../../../src/model/records/TaskRecord';
import type { Deed } from '../progress/counters';
import {
  claimedIds,
  claimGoal,
  claimGoals,
  type Goal,
  type GoalList,
  hasClaimable,
  listGoals,
  settleAll,
  settleDue,
} from '../progress/goals';
import type { Period } from '../time/periods';
import type { Run } from './Run';
import { things } from './things';

/** A goal of an activity; its id is its place in the list, from 1. */
export interface RunGoal extends Omit<Goal, 'id' | 'progress'> {
  /** A deed, counted from the run's first day; or how far the player is. */
  progress: Deed | ((run: Run) => number);
  /** What it adds to the activity's score once it is claimed. */
  points?: number;
}

/** Tasks, point tracks and whatever else is reached and then claimed. */
export class Goals {
  /** @param name differs among the lists of one activity. With 'day' they begin anew each day. */
  constructor(
    private readonly name: string,
    readonly goals: readonly RunGoal[],
    private readonly per?: 'day',
  ) {}

  readonly list = (run: Run): TaskRecord[] => listGoals(run.account, this.of(run));
  readonly hasClaimable = (run: Run): boolean => hasClaimable(run.account, this.of(run));
  /** What waits to be claimed, for an activity's `owed`; it counts as claimed from here on. */
  readonly settleDue = (run: Run): Reward[] => settleDue(run.account, this.of(run));
  /** The same with what is still to be reached. */
  readonly settleAll = (run: Run): Reward[] => settleAll(run.account, this.of(run));
  /** Both refuse when there is nothing to claim. */
  readonly claimAll = (run: Run): RewardRecord[] => claimGoals(run.account, this.of(run));
  readonly claim = (run: Run, id: number): RewardRecord[] => claimGoal(run.account, this.of(run), id);
  readonly claimed = (run: Run): readonly number[] =>
    claimedIds(run.account, { key: run.key(this.name), period: this.periodOf(run) });
  /** Of goals that are claimed one after the other: the id of the one at hand. It stays on the last. */
  readonly current = (run: Run): number => Math.min(this.goals.length, this.claimed(run).length + 1);

  readonly isAllClaimed = (run: Run): boolean => this.claimed(run).length === this.goals.length;
  readonly points = (run: Run): number =>
    this.claimed(run).reduce((sum, id) => sum + (this.goals[id - 1]?.points ?? 0), 0);

  private of(run: Run): GoalList {
    const goals = this.goals.map(({ intro, progress, target, reward, gotoStr }, index) => ({
      id: index + 1,
      intro,
      target,
      reward,
      gotoStr,
      progress: typeof progress === 'function' ? () => progress(run) : progress,
    }));
    return { key: run.key(this.name), period: this.periodOf(run), goals };
  }

  private periodOf(run: Run): Period {
    return this.per ? run.daily : run.period;
  }
}

/** An activity's `owed` from several lists; what the first ones bring can count for the next. */
export const settleDueIn =
  (...lists: Pick<Goals, 'settleDue'>[]) =>
  (run: Run): Reward[] =>
    lists.flatMap(list => list.settleDue(run));

const DEEDS = {
  login: ['累计登录{}天'],
  paid: ['累计充值{}元', 'ShopPack'],
  'spent:diam': ['消耗{}钻石', 'DailyShop'],
  'spent:energy': ['消耗{}点体力', 'Army'],
  goodsBought: ['在商店购买{}件商品', 'DailyShop'],
  playerDrawn: ['招募球员{}次', 'Drop'],
  equipmentDrawn: ['抽取装备{}次', 'EquipDrop'],
  coachDrawn: ['招募教练{}次', 'EventCoach'],
  playerSigned: ['在转会市场签约{}名球员', 'Market'],
  playerLevelUp: ['提升球员等级{}次', 'Role'],
  playerStarUp: ['为球员升星{}次', 'Role'],
  equipmentLevelUp: ['升级装备{}次', 'Role'],
  coachLevelUp: ['提升教练等级{}次', 'Coach'],
  matchPlayed: ['完成{}场比赛', 'Army'],
  matchWon: ['赢得{}场比赛', 'Army'],
  goalScored: ['累计打进{}球', 'Army'],
  stageWon: ['通关征程{}次', 'Army'],
  challengeWon: ['赢得周挑战{}次', 'WeekChallenge'],
  leaguePlayed: ['参加{}场联赛', 'Match'],
  leagueWon: ['赢得{}场联赛', 'Match'],
  arenaPlayed: ['挑战竞技场{}次', 'Arena:1'],
  arenaWon: ['在竞技场获胜{}次', 'Arena:1'],
} satisfies Partial<Record<Deed, [intro: string, gotoStr?: string]>>;

/** A goal on one of the shared counters, with its usual words and the way to it. */
export function task(deed: keyof typeof DEEDS, target: number, reward: readonly Reward[], points?: number): RunGoal {
  const [intro, gotoStr] = DEEDS[deed];
  return { intro: intro.replace('{}', String(target)), progress: deed, target, reward, gotoStr, points };
}

/** A task, and what it adds to a score. */
export type ScoredTask = [deed: keyof typeof DEEDS, target: number, points: number];

/** Tasks that say what they add to a measure, and give so much money for each point. */
export const scoredTasks = (measure: string, moneyEach: number, rows: ScoredTask[]): RunGoal[] =>
  rows.map(([deed, target, points]) => {
    const goal = task(deed, target, things({ icon_money: points * moneyEach }), points);
    return { ...goal, intro: `${goal.intro}（${measure}+${points}）` };
  });

export type Step = [target: number, reward: readonly Reward[]];

/** Steps on one measure, as a point track has them. */
export const steps = (progress: RunGoal['progress'], rows: Step[]): RunGoal[] =>
  rows.map(([target, reward]) => ({ intro: `达到${target}`, progress, target, reward }));

/** One reward for each day on which the player is there, or for whatever else counts the days. */
export const dayRow = (rewards: readonly (readonly Reward[])[], progress: RunGoal['progress'] = 'login'): Goals =>
  new Goals(
    'days',
    rewards.map((reward, index) => ({ intro: `第${index + 1}天`, progress, target: index + 1, reward })),
  );

/** A whole activity that gives one reward for each day on which the player is there. */
export function signIn(rewards: readonly (readonly Reward[])[]) {
  const days = dayRow(rewards);
  return {
    info: (run: Run) => ({ detailInfo: days.list(run) }),
    hasTip: days.hasClaimable,
    getReward: days.claimAll,
    owed: days.settleDue,
  };
}

/** A whole activity that rewards the money paid while it runs. */
export function rechargeLadder(rows: [amount: number, reward: readonly Reward[]][]) {
  const goals = new Goals(
    'recharge',
    rows.map(([amount, reward]) => task('paid', amount, reward)),
  );
  return {
    info: (run: Run): Omit<RechargeLadder, 'leftTime'> => ({
      rechargeNum: run.counted('paid'),
      eventRechargeList: goals.list(run).map(({ intro, request, reward, state }) => ({
        intro,
        request: request.target,
        reward,
        state,
      })),
    }),
    hasTip: goals.hasClaimable,
    getReward: goals.claimAll,
    owed: goals.settleDue,
  };
}

/** Steps on one score. Each tells the whole score, also beyond its target. */
export function pointTrack(name: string, scoreOf: (run: Run) => number, rows: Step[]) {
  const goals = new Goals(name, steps(scoreOf, rows));
  const list = (run: Run): TaskRecord[] =>
    goals.list(run).map(step => ({ ...step, request: { ...step.request, curr: scoreOf(run) } }));
  const { hasClaimable, settleDue, claim, claimAll } = goals;
  return { list, hasClaimable, settleDue, claim, claimAll };
}
