/*
 * Plays penalty kicks through the server's own requests, with the random number fixed for each
 * kick so that a goal or a miss is certain.
 */
import { expect, it, vi } from 'vitest';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { TestPlayer, testServer } from '../../../testing/TestPlayer';

const activityId = ActivityId.DianQiu;

it('spends the free kick first, and gives a sure goal for three misses in a row', async () => {
  const server = testServer();
  const player = await TestPlayer.enter(server, 'veteran');
  const info = () => player.ask('activity@getInfo', { activityId });
  const kick = (param: string, luck: number) => {
    vi.spyOn(server.world, 'random').mockReturnValue(luck);
    return player.ask('activity@getReward', { activityId, param }).win;
  };
  const { memberList, battleTimes } = info();
  player.ask('activity@chooseCoach', { activityId, coachId: memberList[0].memberId, param: 0 });

  // A veteran starts at level 5, where a goal needs a number below 0.56. Four kicks cost three
  // tickets because the free one goes first, and the goal in second place restarts the count of
  // misses.
  expect([kick('0', 0.9), kick('1', 0.1), kick('0', 0.9), kick('1', 0.9)]).toEqual([false, true, false, false]);
  expect(info()).toMatchObject({ freeBattleTimes: 0, battleTimes: battleTimes - 3, missScore: 2, process: 1 });
  expect(player.refusal('activity@getReward', { activityId, param: '0_1' })).toContain('必杀');
  expect([kick('0', 0.9), kick('1_1', 0.9)]).toEqual([false, true]);
  expect(info()).toMatchObject({ skillTimes: 0, missScore: 0, process: 2 });
});
