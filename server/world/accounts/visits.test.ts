/*
 * Counts daily resets on a clock that only the test moves: entering brings the first, and 24 hours
 * later there is just one more.
 */
import { expect, it } from 'vitest';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { HOUR } from '../time/periods';
import { onNewDay } from './visits';

it('resets a player once a day, at the first request of that day', async () => {
  let resets = 0;
  // Registered before the player enters, because entering already runs the resets.
  onNewDay(() => resets++);
  const server = testServer();
  const player = await TestPlayer.enter(server, 'new');
  expect(resets).toBe(1);
  player.ask('task@getInfo');
  expect(resets).toBe(1);
  server.world.moveClock(24 * HOUR);
  player.ask('task@getInfo');
  player.ask('task@getInfo');
  expect(resets).toBe(2);
});
