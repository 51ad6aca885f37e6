/*
 * Connects the main tasks to requests, a tip, a hook on every visit and a command. Progress and
 * claims are handled by the world modules; here requests are only checked and passed on.
 */
import { register } from '../net/registry';
import { onEveryVisit } from '../world/accounts/visits';
import { defineCommand, readAmount } from '../world/commands';
import { advanceTask, claimTask, holdProgress, mainTaskList, mainTaskStanding, setMainTask } from '../world/mainTask';
import { claimListedTask } from '../world/progress/taskLists';
import { defineTip } from '../world/tips';

register('task@getInfo', ({ account }) => ({ taskList: mainTaskList(account) }));

register('task@updateProgress', ({ account, args }) => {
  advanceTask(account, args.text('key', { min: 1, max: 64 }), args.int('value', { max: 1_000_000 }));
  return {};
});

register('task@doneTask', ({ account, args }) => {
  const id = args.int('taskId');
  // The listed tasks get the id first. Only when they return null or undefined is it claimed as
  // the main task.
  return claimListedTask(account, id) ?? claimTask(account, id);
});

defineTip('mainTask', mainTaskStanding);
onEveryVisit(holdProgress);

// "task done" passes undefined in place of a number; any other text is read as an amount.
defineCommand('task', (account, _world, param) =>
  setMainTask(account, param === 'done' ? undefined : readAmount(param)),
);
