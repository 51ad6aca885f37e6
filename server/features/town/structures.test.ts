import { expect, it } from 'vitest';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { MINUTE } from '../../world/time/periods';

it('lets income grow up to its cap while the player is away, and keeps a production that has begun', async () => {
  const server = testServer();
  const player = await TestPlayer.enter(server, 'veteran');
  const meals = () => player.ask('player@getHandupInfo').handupInfo[0];
  server.world.moveClock(3 * 24 * 60 * MINUTE);
  expect(meals()).toMatchObject({ canReceiveNum: 480, nextGetTime: -1 });
  expect(player.ask('player@getHandupReward', { output: 1 }).reward[0].num).toBe(480 * meals().reward[0].num);
  expect(player.refusal('player@getHandupReward', { output: 1 })).toBe('还没有可以领取的收益');
  server.world.moveClock(2.5 * MINUTE);
  player.ask('player@getHandupReward', { output: 1 });
  expect(meals()).toMatchObject({ canReceiveNum: 0, nextGetTime: MINUTE / 2 });
});

it("builds the tutorial's restaurant at once and with something in store, but nothing else before its time", async () => {
  const player = await TestPlayer.enter(testServer());
  for (const type of [1, 2, 6, 9]) expect(player.refusal('structure@upgrade', { type })).toContain('可建造');
  player.ask('structure@upgrade', { type: 7 });
  expect(player.ask('player@getHandupInfo').handupInfo[0].canReceiveNum).toBeGreaterThan(0);
  expect(player.refusal('structure@upgrade', { type: 7 })).toContain('可建造');
});
