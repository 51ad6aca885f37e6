import { expect, it } from 'vitest';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import type { Account } from '../../world/Account';
import { things } from '../../world/activities';
import { forceActivity } from '../../world/activities/registry';
import { count } from '../../world/progress/counters';
import { give } from '../../world/rewards';
import { mailsOf } from '../../world/society/mail';
import { DAY } from '../../world/time/periods';

async function veteran(...started: ActivityId[]) {
  const server = testServer();
  const player = await TestPlayer.enter(server, 'veteran');
  const { world } = server;
  const change = <T>(action: (account: Account) => T) => world.run(() => action(world.accountNamed('veteran')!));
  for (const id of started) change(account => forceActivity(account, id, 'start'));
  return { player, world, change };
}

it('draws only for the chosen legend, keeps its promise, and stops at the limit of a day', async () => {
  const { player, change } = await veteran();
  const call = { type: 7002, times: 10 };
  change(account => give(account, things({ icon_greatdraw: 300 })));
  expect(player.refusal('greatCardShop@call', call)).toContain('选择');

  player.ask('greatCardShop@chooseGreatMember', { type: 7002 });
  const won = Array.from({ length: 20 }, () => player.ask('greatCardShop@call', call).reward).flat();
  expect(won.slice(0, 60)).toContainEqual(expect.objectContaining({ pic: 'legend7002', num: 30 }));
  expect(player.refusal('greatCardShop@call', call)).toContain('今日');
  expect(player.ask('greatCardShop@getInfo').itemOneCost.currNum).toBe(150);
  expect(player.ask('greatCardShop@doneTask', { id: 8 }).reward).toHaveLength(1);
});

it('lets a coach join with each full round, and keeps the talks for the next run', async () => {
  const activityId = ActivityId.Coach;
  const { player, world, change } = await veteran(activityId);
  change(account => give(account, things({ icon_invitation: 100 })));
  const replies = Array.from({ length: 15 }, () => player.ask('activity@draw', { activityId, times: 10 }));
  const joined = replies.flatMap(({ list }) => list).flatMap(({ bigReward }) => bigReward ?? []);
  const { endRound, endProgress } = replies.at(-1);
  expect(joined).toHaveLength(endRound - 1);
  expect(joined[1].have).toBe(joined[0].have + 1);

  world.moveClock(DAY);
  change(account => forceActivity(account, activityId, 'start'));
  expect(player.ask('activity@getInfo', { activityId }).progressInfo[0].process).toBe(endProgress);
});

it('mails the prize of a week of talks once', async () => {
  const { player, world, change } = await veteran();
  const prizes = () => change(account => mailsOf(account).filter(({ title }) => title.includes('谈判')));
  change(account => count(account, 'coachPersuaded', 50_000));
  expect(player.ask('activity@getInfo', { activityId: ActivityId.CoachTanPanLeader }).myRank.rank).toBe(1);
  for (const _ of [1, 2]) {
    world.moveClock(7 * DAY);
    player.ask('activity@getList');
    expect(prizes()).toHaveLength(1);
  }
});

it('turns the places of a season into the terms of the next pool', async () => {
  const { player, world, change } = await veteran();
  change(account => count(account, 'matchWon', 9000));
  world.moveClock(player.ask('activity@getInfo', { activityId: ActivityId.OverLord }).leftTime + DAY);
  change(account => forceActivity(account, ActivityId.BazhuDrop, 'start'));
  expect(player.ask('activity@getInfo', { activityId: ActivityId.SeasonResults })).toMatchObject({
    serverRank: 1,
    playerRank: 1,
    cardShop: 23,
  });
  expect(player.ask('activity@getInfo', { activityId: ActivityId.BazhuDrop })).toMatchObject({
    freeDraw: 50,
    maxDraw: 300,
    callType: 23,
  });
  expect(change(account => mailsOf(account).filter(({ title }) => title.includes('霸主')))).toHaveLength(1);
});
