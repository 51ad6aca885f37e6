import { expect, it } from 'vitest';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { testAccount } from '../../testing/testAccount';
import { catchUp } from '../../world/accounts/visits';
import { activityDots, forceActivity } from '../../world/activities/registry';
import { orderForMoney } from '../../world/money/orders';
import { count } from '../../world/progress/counters';
import { mailsOf } from '../../world/society/mail';
import { DAY, MINUTE } from '../../world/time/periods';

const { ChannelServerFirst, TiliPass, VoridudiLeichong, WarOrder, ZiYuanPass, weekcard } = ActivityId;

function veteran() {
  const { account, world, act } = testAccount('veteran');
  return {
    world,
    visit: () => act(() => catchUp(account, world)),
    force: (id: ActivityId, order: 'start' | 'stop' | 'auto') => act(() => forceActivity(account, id, order)),
    buy: (id: ActivityId, offer: string) => act(() => orderForMoney(account, world, `activity_${id}_${offer}`, '')),
    play: (matches: number) =>
      act(() => {
        count(account, 'matchPlayed', matches);
        count(account, 'spent:energy', 160 * matches);
      }),
    /** As when somebody else's request concerns the player. */
    isMet: () => act(() => activityDots(account)),
    sent: (things: string) =>
      mailsOf(account).filter(({ items }) => items.map(({ pic, num }) => `${pic}:${num}`).join(' ') === things),
  };
}

const PASS_LEVEL = 'icon_money:30000 icon_diam:120';

it.each([
  [
    'the days to come of a pack bought on the last one',
    ChannelServerFirst,
    [ChannelServerFirst, 'first'],
    'icon_diam:480 item_star:5 icon_greatdraw:3',
  ],
  [
    'a goal that was reached',
    VoridudiLeichong,
    [ChannelServerFirst, 'first'],
    'piece_any5:5 icon_diam:12 icon_money:12000',
  ],
  ['the levels of both tracks of a pass', WarOrder, [WarOrder, 'high'], PASS_LEVEL],
  [
    'two whole rounds of a pass, and what follows',
    TiliPass,
    [TiliPass, 'high'],
    'icon_energy:410 icon_money:220000 icon_diam:700 item_drink:5',
  ],
  [
    'a task of a pass and the levels that it brings',
    ZiYuanPass,
    [ZiYuanPass, 'high'],
    'icon_money:140000 icon_memberexp:10000 icon_coachexp:2000 item_cup:4 icon_diam:150 item_polish:50',
  ],
  [
    'the paid days of a week card',
    weekcard,
    [weekcard, 'card'],
    'icon_diam:700 icon_draw:5 icon_equipdraw02:3 box_gold:1',
  ],
] as const)('sends %s by mail when the activity is over, once', (_, id, [seller, offer], things) => {
  const { world, visit, force, buy, play, isMet, sent } = veteran();
  for (const one of new Set([seller, id])) force(one, 'start');
  world.moveClock(13 * DAY);
  visit();
  buy(seller, offer);
  play(20);
  world.moveClock(MINUTE);
  world.moveClock(DAY);
  isMet();
  visit();
  visit();
  expect(sent(things)).toHaveLength(1);
});

it('takes what came by mail for claimed, should the activity come back', () => {
  const { world, visit, force, buy, play, sent } = veteran();
  visit();
  buy(WarOrder, 'high');
  play(20);
  world.moveClock(MINUTE);
  for (const order of ['stop', 'auto', 'stop'] as const) {
    force(WarOrder, order);
    visit();
  }
  expect(sent(PASS_LEVEL)).toHaveLength(1);
});
