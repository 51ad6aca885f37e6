import { expect, it } from 'vitest';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { HOUR } from '../../world/time/periods';

const lying = (player: TestPlayer): number =>
  player.ask('structure@getGroundChestInfo').chestInfo.reduce((sum: number, { num }: { num: number }) => sum + num, 0);

it('opens a street box once', async () => {
  const player = await TestPlayer.enter(testServer(), 'veteran');
  expect(player.ask('structure@receiveGroundChest', { type: 4, num: 1 }).reward).toHaveLength(3);
  expect(player.refusal('structure@receiveGroundChest', { type: 4, num: 1 })).toBe('这个快递已经领取过了');
});

it.each([
  ['veteran', 5],
  ['new', 0],
])('brings boxes with time to %s, until %i lie in the street', async (name, most) => {
  const server = testServer();
  const player = await TestPlayer.enter(server, name);
  const before = lying(player);
  for (let hour = 0; hour < 9; hour++) {
    server.world.moveClock(HOUR);
    lying(player);
  }
  expect(lying(player)).toBe(most);
  expect(player.pushed('push@tips').filter(({ tips }) => tips.groundChest)).toHaveLength(most - before);
});
