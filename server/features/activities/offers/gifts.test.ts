/*
 * Plays the gift activities through requests, as a client would send them, and checks the answers.
 * Each test starts a server of its own, forces the activity to start for the accounts concerned
 * and moves the world's clock by hand. Because of that clock the order of steps matters: after a
 * paid order it is moved on before the effect is read.
 */
import { expect, it } from 'vitest';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { TaskState } from '../../../../src/names/TaskState';
import { TestPlayer, testServer } from '../../../testing/TestPlayer';
import { forceActivity } from '../../../world/activities/registry';
import { mailsOf } from '../../../world/society/mail';
import { DAY } from '../../../world/time/periods';

/**
 * The second test declares an `activityId` of its own that hides this one.
 */
const activityId = ActivityId.ValentineSendGift;

// Follows the free gift through its three states: locked before the purchase, ready after it, sent
// at the end.
it('sends the free gift once, after the purchase, to a friend, by mail', async () => {
  const server = testServer();
  const { world } = server;
  const [sender, friend] = [await TestPlayer.enter(server, 'veteran'), await TestPlayer.enter(server, 'new')];
  const [from, to] = [world.accountNamed('veteran')!, world.accountNamed('new')!];
  const send = { activityId, param: to.playerId };
  world.run(() => forceActivity(from, activityId, 'start'));

  // The receiver is no friend yet either, but the state is checked before the receiver, so the
  // missing purchase is what gets named.
  expect(sender.refusal('activity@getReward', send)).toBe('购买礼包后才能赠送');
  sender.ask('pay@createPayOrder', { itemId: `activity_${activityId}_1` });
  world.moveClock(2000);
  // Now the purchase is there, and the same request fails on the receiver instead.
  expect(sender.refusal('activity@getReward', send)).toBe('请选择要赠送的好友');

  sender.ask('friends@addFriend', { friendId: to.playerId }, 'FriendServer');
  friend.ask('friends@accept', { friendId: from.playerId }, 'FriendServer');
  sender.ask('activity@getReward', send);
  // The pet stands first among the mail's items, ahead of the extras.
  expect(world.run(() => mailsOf(to)[0]?.items[0]?.pic)).toBe('pet_swan');
  // The friend hasn't taken the pet out of the mail, yet already counts as having it.
  expect(sender.ask('activity@getPlayerList', { activityId }).friendList).toContainEqual(
    expect.objectContaining({ playerId: to.playerId, hasAvatar: true }),
  );
  expect(sender.refusal('activity@getReward', send)).toBe('礼物已经送出了');
});

it('gives the packs of a paid bundle on three days', async () => {
  const server = testServer();
  const { world } = server;
  const player = await TestPlayer.enter(server, 'veteran');
  const activityId = ActivityId.DailyGift;
  world.run(() => forceActivity(world.accountNamed('veteran')!, activityId, 'start'));
  player.ask('pay@createPayOrder', { itemId: `activity_${activityId}_5` });
  world.moveClock(2000);
  // Nothing is claimed between the calls. Each call counts the packs of the current day and then
  // moves the clock to the next one.
  const claimable = () => {
    const { list } = player.ask('activity@getInfo', { activityId });
    world.moveClock(DAY);
    return list.filter(({ state }: { state: TaskState }) => state === TaskState.done).length;
  };
  // The bundle covers the day of purchase and the two after it. On the fourth day the free pack
  // alone is left.
  expect([claimable(), claimable(), claimable(), claimable()]).toEqual([4, 4, 4, 1]);
});

// Here a paid gift, not a purchase of his own, is what stands in the friend's way.
it('sells nobody the pet that a friend has sent him and that still lies in his mailbox', async () => {
  const server = testServer();
  const { world } = server;
  const [sender, friend] = [await TestPlayer.enter(server, 'veteran'), await TestPlayer.enter(server, 'rival')];
  const [from, to] = [world.accountNamed('veteran')!, world.accountNamed('rival')!];
  const id = ActivityId.yuandan_gift;
  for (const account of [from, to]) world.run(() => forceActivity(account, id, 'start'));
  sender.ask('friends@addFriend', { friendId: to.playerId }, 'FriendServer');
  friend.ask('friends@addFriend', { friendId: from.playerId }, 'FriendServer');
  // The item id holds the pet's option, and the param names the receiver.
  sender.ask('pay@createPayOrder', { itemId: `activity_${id}_gift1`, param: to.playerId });
  world.moveClock(2000);
  // Uses the raw answer, so that a refused and an accepted order can be told apart. Option 2 is a
  // different pet, which nobody has sent him.
  const buy = (option: number) => friend.request('pay@createPayOrder', { itemId: `activity_${id}_${option}` });
  expect(buy(1).data.msg).toBe('好友已经送给你了，请到邮箱领取');
  expect(buy(2).state).toBe(1);
});
