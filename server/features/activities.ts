import { register } from '../net/registry';
import { activitiesOf, listedActivity } from '../world/activities';

register('activity@getList', ({ account, world }) => ({ activities: activitiesOf(account, world) }));

register('activity@getInfo', ({ account, world, args }) =>
  listedActivity(account, world, args.int('activityId')).info(account, world, args.text('param')),
);
