import type { TaskClaim } from '../../../src/model/records/TaskRecord';
import type { FuncId } from '../../../src/names/FuncId';
import { TaskState } from '../../../src/names/TaskState';
import { demandOpen } from '../functions';
import type { Owner } from '../Owner';
import { claimGoal, type GoalList } from './goals';

const lists = new Map<GoalList, FuncId>();

/** Lets "task@doneTask" claim these goals while their function is open. Their ids must be unlike those of all other tasks. */
export function defineTaskList(list: GoalList, func: FuncId): void {
  lists.set(list, func);
}

/** Nothing when no list has the task. */
export function claimListedTask(owner: Owner, id: number): TaskClaim | undefined {
  const [list, func] = [...lists].find(([{ goals }]) => goals.some(goal => goal.id === id)) ?? [];
  if (!list || func === undefined) return undefined;
  demandOpen(owner, func);
  return { id, state: TaskState.claimed, reward: claimGoal(owner, list, id) };
}
