import type { Arguments } from '../../net/Arguments';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import type { Activity, Answer, Run } from '../../world/activities';
import { activitiesOf, activityIds, activityOf, forceActivity, listedRun } from '../../world/activities/registry';
import { defineCommand, readAmount } from '../../world/commands';

/** Hands a request to the activity that it names. */
const toActivity =
  <Key extends string>(ask: (activity: Activity, run: Run, args: Arguments<Key>) => Answer | undefined) =>
  ({ account, args }: { account: Account; args: Arguments<Key | 'activityId'> }): object => {
    const run = listedRun(account, args.int('activityId'));
    const answer = ask(activityOf(run), run, args) ?? refuse('该活动不支持此操作');
    return Array.isArray(answer) ? { reward: answer } : answer;
  };

const paramOf = (args: Arguments<'param'>) => (args.has('param') ? args.text('param') : '');

register('activity@getList', ({ account }) => ({ activities: activitiesOf(account) }));

register(
  'activity@getInfo',
  toActivity<'param'>(({ info }, run, args) => ({ leftTime: run.leftTime, ...info(run, paramOf(args)) })),
);

for (const name of ['getReward', 'buy', 'markFinish', 'getPlayerList'] as const)
  register(
    `activity@${name}`,
    toActivity<'param'>((activity, run, args) => activity[name]?.(run, paramOf(args))),
  );

for (const name of ['getProb', 'getExploreRecord'] as const)
  register(
    `activity@${name}`,
    toActivity<never>((activity, run) => activity[name]?.(run)),
  );

register(
  'activity@buyDiamGift',
  toActivity<'id'>(({ buyDiamGift }, run, args) => buyDiamGift?.(run, args.int('id'))),
);

register(
  'activity@draw',
  toActivity<'times'>(({ draw }, run, args) => draw?.(run, args.int('times', { min: 1, max: 100 }))),
);

register(
  'activity@chooseCoach',
  toActivity<'coachId' | 'param'>(({ chooseCoach }, run, args) =>
    chooseCoach?.(run, args.has('coachId') ? args.int('coachId') : 0, paramOf(args)),
  ),
);

defineCommand('activity', (account, _world, param) => {
  const [which = '', order = 'start'] = param.trim().split(/\s+/);
  demand(order === 'start' || order === 'stop' || order === 'auto', '用法：activity 编号,编号|all [stop|auto]');
  for (const id of which === 'all' ? activityIds() : which.split(',').map(readAmount))
    forceActivity(account, id, order);
});
