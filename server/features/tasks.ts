import { register } from '../net/registry';
import { advanceTask, claimTask, mainTaskList } from '../world/mainTask';

register('task@getInfo', ({ account }) => ({ taskList: mainTaskList(account) }));

register('task@updateProgress', ({ account, args }) => {
  advanceTask(account, args.text('key', { min: 1, max: 64 }), args.int('value', { max: 1_000_000 }));
  return {};
});

register('task@doneTask', ({ account, args }) => claimTask(account, args.int('taskId')));
