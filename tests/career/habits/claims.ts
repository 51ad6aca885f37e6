/*
 * Collects rewards that are waiting: for daily, weekly and achievement tasks, VIP, mail and
 * handbooks. A red dot on the manager decides whether a list is asked for at all, which spares
 * needless requests. Task lists pass through one filter for finished entries, which other habits
 * share.
 */
import type { TaskRecord } from '../../../src/model/records/TaskRecord';
import { TaskState } from '../../../src/names/TaskState';
import type { Manager } from '../Manager';

/**
 * With just these two fields required, lists of quite different records can be passed in.
 */
type Claimable = Pick<TaskRecord, 'id' | 'state'>;

/**
 * Tasks in any other state, claimed ones included, drop out. The order is kept, and an empty list
 * gives an empty one.
 */
export const doneIds = (tasks: readonly Claimable[]): number[] =>
  tasks.filter(({ state }) => state === TaskState.done).map(({ id }) => id);

export function claimTasks(manager: Manager): void {
  const claim = (...lists: Claimable[][]) => {
    for (const taskId of doneIds(lists.flat())) manager.ask('task@doneTask', { taskId });
  };
  // The lists are read anew in each round, so a task that becomes done only through the claims of
  // one round is taken in the next. The loop relies on the dot going out.
  while (manager.seesDot('dailyTask')) {
    const { dailyTasks, dailyActiveTasks } = manager.ask('task@getDailyTaskInfo');
    claim(dailyTasks, dailyActiveTasks);
  }
  while (manager.seesDot('weekTask')) {
    const { weekTasks, weekActiveTasks } = manager.ask('task@getWeekTaskInfo');
    claim(weekTasks, weekActiveTasks);
  }
  while (manager.seesDot('achievementTask'))
    for (const taskId of doneIds(manager.ask('achievement@getInfo').achievementList))
      manager.ask('achievement@doneTask', { taskId });
}

export function claimVip(manager: Manager): void {
  if (manager.seesDot('vipTask'))
    for (const taskId of doneIds(manager.ask('vip@getVipInfo').vipTaskList)) manager.ask('task@doneTask', { taskId });
  if (manager.seesDot('vip')) manager.ask('vip@receiveVipReward');
}

export function readMail(manager: Manager): void {
  if (!manager.seesDot('mail')) return;
  manager.attempt('mail@recieveAll');
  manager.attempt('mail@deleteRead');
}

export function claimHandbooks(manager: Manager): void {
  if (manager.seesDot('handbook')) manager.attempt('member@getHandbookReward');
  // The same dot is looked at again because the claim above may have put it out.
  if (manager.seesDot('handbook')) manager.ask('member@getScoreReward');
  if (manager.seesDot('coachHandbook', 'hasReward')) manager.ask('coachHb@getReward', { coachId: 0 });
}
