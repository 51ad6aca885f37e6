import { beforeAll, expect, it } from 'vitest';
import { TestPlayer } from '../../../server/testing/TestPlayer';
import { defineActivity } from '../../../server/world/activities';
import { skipToTask } from '../../../server/world/mainTask';
import { playerOf } from '../../../server/world/player';
import { ActivityManager } from '../../../src/common/activity/ActivityManager';
import { DateUtil } from '../../../src/core/util/DateUtil';
import type { ActivityRecord } from '../../../src/model/records/activities/ActivityRecord';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { playGame } from '../harness/playGame';

const game = playGame();
const FAIR = 9001 as ActivityId;
const manager = () => ActivityManager.Instance;

// It runs for whoever has a brick, has a dot from two on, and is over at three.
defineActivity(FAIR, {
  isOffered: account => playerOf(account).brick > 0 && playerOf(account).brick < 100,
  hasTip: ({ account }) => playerOf(account).brick === 2,
  isFinish: ({ account }) => playerOf(account).brick === 3,
  info: ({ account }) => ({ bricks: playerOf(account).brick }),
});

async function holdBricks(brick: number): Promise<void> {
  const { world } = game.server;
  world.run(() => Object.assign(playerOf(game.veteran), { brick }));
  await game.advance(1);
}

const record = (id: ActivityId, day: number): ActivityRecord => ({
  id,
  isFinish: false,
  hasTip: true,
  leftTime: 1,
  currentTime: day * DateUtil.DAY_MS,
});

beforeAll(() => game.enter());

it('hears when an activity begins, gets a red dot and ends', async () => {
  expect([manager().getActivity(FAIR), manager().isActivityFinish(FAIR)]).toEqual([null, true]);
  await holdBricks(1);
  expect([manager().isActivityFinish(FAIR), manager().getActivityTip(FAIR)]).toEqual([false, false]);

  const fair = manager().getActivity(FAIR)!;
  await holdBricks(2);
  fair.getDetailData();
  await game.advance(0.3);
  expect([fair.tip, fair.detailData]).toMatchObject([true, { bricks: 2 }]);

  await holdBricks(3);
  expect([manager().getActivity(FAIR), manager().isActivityFinish(FAIR)]).toEqual([null, true]);
  expect(manager().activityData.find(({ id }) => id === FAIR)?.isFinish).toBe(true);
});

it('lets the times of its last list run on', async () => {
  await holdBricks(1);
  const { data } = manager().getActivity(FAIR)!;
  const { leftTime } = data;
  await game.advance(60);
  expect(data.leftTime - leftTime).toBeCloseTo(-DateUtil.MINUTE_MS, -3);
});

it('refuses the details of an activity that does not run', async () => {
  const player = await TestPlayer.enter(game.server, 'new');
  for (const activityId of [FAIR, 424242])
    expect(player.refusal('activity@getInfo', { activityId })).toBe('活动未开启或已结束');
});

it('opens the first charge by itself once a day of the server', () => {
  const charge = manager().create(record(ActivityId.FirstCharge, 20));
  charge.setDailyOpen();
  expect(charge.canAutoOpen()).toBe(true);
  charge.setLifeOpen();
  expect([charge.canAutoOpen(), charge.tip]).toEqual([false, true]);
  charge.setData(record(ActivityId.FirstCharge, 21));
  expect(charge.canAutoOpen()).toBe(true);
});

it('keeps the dot of all linked purchases out for the day on which one was opened', () => {
  manager().create(record(ActivityId.BrazilLianGouGift, 20)).setDailyOpen();
  const other = manager().create(record(ActivityId.LianGou, 20));
  other.setTip(true);
  expect(other.tip).toBe(false);
  other.setData(record(ActivityId.LianGou, 21));
  expect(other.tip).toBe(true);
});

it('still knows the first activity of a club that comes back in the middle of its tutorial', async () => {
  const { world } = game.server;
  const isTeamBuilding = () => manager().getActivity(ActivityId.BuildTeam) !== null;
  await game.enterAgain('beginner');
  expect(isTeamBuilding()).toBe(false);
  world.run(() => skipToTask(world.accountNamed('beginner')!, 3006));
  await game.waitFor(isTeamBuilding);
  await game.enterAgain('beginner');
  await game.waitFor(isTeamBuilding);
});
