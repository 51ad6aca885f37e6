import { expect, it } from 'vitest';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { testAccount } from '../../testing/testAccount';
import { catchUp } from '../../world/accounts/visits';
import { forceActivity } from '../../world/activities/registry';
import { orderForMoney } from '../../world/money/orders';
import { mailsOf } from '../../world/society/mail';
import { DAY, MINUTE } from '../../world/time/periods';

const { ChannelServerFirst, VoridudiLeichong } = ActivityId;

it.each([
  [
    'the days to come of a pack bought on the last one',
    ChannelServerFirst,
    'icon_diam:480 item_star:5 icon_greatdraw:3',
  ],
  ['a goal that was reached', VoridudiLeichong, 'piece_any5:5 icon_diam:12 icon_money:12000'],
])('sends %s by mail when the activity is over, once', (_, id, things) => {
  const { account, world, act } = testAccount('veteran');
  const visit = () => act(() => catchUp(account, world));
  act(() => {
    for (const one of [ChannelServerFirst, id]) forceActivity(account, one, 'start');
  });
  world.moveClock(13 * DAY);
  visit();
  act(() => orderForMoney(account, world, `activity_${ChannelServerFirst}_first`, ''));
  world.moveClock(MINUTE);
  world.moveClock(DAY);
  visit();
  visit();
  const sent = mailsOf(account).map(({ items }) => items.map(({ pic, num }) => `${pic}:${num}`).join(' '));
  expect(sent.filter(items => items === things)).toHaveLength(1);
});
