import type { Reward } from '../../../content/catalogue/rewards';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import type { TaskRecord } from '../../../src/model/records/TaskRecord';
import { GotoType } from '../../../src/names/GotoType';
import { TaskState } from '../../../src/names/TaskState';
import { demand, refuse } from '../../net/Refusal';
import { dayNumber } from '../days';
import { defineSlice, type Owner } from '../Owner';
import { give, heaped, showRewards } from '../rewards';
import { type Period, spanOf } from '../time/periods';
import { counted, type Deed } from './counters';

/** Something to reach, and what is given for it. */
export interface Goal {
  id: number;
  intro: string;
  /** A deed, counted from the first day of the period; or how far the player is, for levels, points and the like. */
  progress: Deed | ((owner: Owner) => number);
  target: number;
  reward: readonly Reward[];
  /** Where its button leads. */
  gotoStr?: string;
}

/** Goals that begin anew together. */
export interface GoalList {
  key: string;
  period: Period;
  goals: readonly Goal[];
}

const claims = defineSlice<Record<string, { since: number; ids: number[] }>>('goals', () => ({}));

const startOf = (owner: Owner, { period }: Pick<GoalList, 'period'>) => spanOf(period, owner.world.clock.now()).start;

/** The ids that have been claimed in this period. */
export function claimedIds(owner: Owner, list: Omit<GoalList, 'goals'>): readonly number[] {
  const kept = claims(owner)[list.key];
  return kept?.since === startOf(owner, list) ? kept.ids : [];
}

function progressOf(owner: Owner, list: GoalList, { progress }: Goal): number {
  if (typeof progress === 'function') return progress(owner);
  return counted(owner, progress, list.period === 'ever' ? undefined : dayNumber(startOf(owner, list)));
}

function stateOf(owner: Owner, list: GoalList, goal: Goal): TaskState {
  if (claimedIds(owner, list).includes(goal.id)) return TaskState.claimed;
  return progressOf(owner, list, goal) >= goal.target ? TaskState.done : TaskState.running;
}

/** The goals as task rows show them. */
export const listGoals = (owner: Owner, list: GoalList): TaskRecord[] =>
  list.goals.map(goal => {
    const { id, intro, target, gotoStr } = goal;
    const state = stateOf(owner, list, goal);
    const curr = state === TaskState.running ? progressOf(owner, list, goal) : target;
    const reward = showRewards(owner, goal.reward);
    return {
      id,
      state,
      name: intro,
      intro,
      type: 1,
      gotoStr,
      gotoType: GotoType.screen,
      reward,
      request: { curr, target },
    };
  });

function claimable(owner: Owner, list: GoalList): Goal[] {
  const claimed = claimedIds(owner, list);
  return list.goals.filter(goal => !claimed.includes(goal.id) && progressOf(owner, list, goal) >= goal.target);
}

/** For red dots. */
export const hasClaimable = (owner: Owner, list: GoalList): boolean => claimable(owner, list).length > 0;

/** They count as claimed from here on, and whoever asks gives their rewards. */
function settle(owner: Owner, list: GoalList, goals: Goal[]): Reward[] {
  const ids = [...claimedIds(owner, list), ...goals.map(({ id }) => id)];
  if (goals.length > 0) claims(owner)[list.key] = { since: startOf(owner, list), ids };
  return goals.flatMap(goal => goal.reward);
}

/** Settles what waits to be claimed. */
export const settleDue = (owner: Owner, list: GoalList): Reward[] => settle(owner, list, claimable(owner, list));

/** Settles all that has not been claimed, also what is still to be reached. */
export function settleAll(owner: Owner, list: GoalList): Reward[] {
  const claimed = claimedIds(owner, list);
  return settle(
    owner,
    list,
    list.goals.filter(({ id }) => !claimed.includes(id)),
  );
}

const reward = (owner: Owner, list: GoalList, goals: Goal[]): RewardRecord[] =>
  give(owner, heaped(settle(owner, list, goals)));

export function claimGoal(owner: Owner, list: GoalList, id: number): RewardRecord[] {
  const goal = list.goals.find(one => one.id === id) ?? refuse('任务不存在');
  const state = stateOf(owner, list, goal);
  demand(state !== TaskState.claimed, '该任务奖励已领取');
  demand(state === TaskState.done, '任务尚未完成');
  return reward(owner, list, [goal]);
}

/** Claims all that are done. Refuses when there is none: clients wait for the window that a reward opens. */
export function claimGoals(owner: Owner, list: GoalList): RewardRecord[] {
  const goals = claimable(owner, list);
  demand(goals.length > 0, '没有可领取的奖励');
  return reward(owner, list, goals);
}
