import { expect, it } from 'vitest';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { FuncId } from '../../../src/names/FuncId';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { visitData } from '../../world/accounts/visits';
import { openFunction } from '../../world/functions';
import { skipToTask } from '../../world/mainTask';
import { playerOf } from '../../world/player';
import { count } from '../../world/progress/counters';
import { DAY } from '../../world/time/periods';
import { tipsOf } from '../../world/tips';

async function enterPreparing() {
  const server = testServer();
  const { world } = server;
  const player = await TestPlayer.enter(server, 'new');
  const account = world.accountNamed('new')!;
  world.run(() => {
    skipToTask(account, 4002);
    playerOf(account).playerLv = 6;
  });
  return { player, account, act: <T>(action: () => T) => world.run(action) };
}

it('opens the league with the last of its preparations, and has no dot lead there before', async () => {
  const { player, account, act } = await enterPreparing();
  const hasMarketDot = () => act(() => tipsOf(account, account.world)).leagueMarket?.marketRefreshTips;
  const prepared = () => {
    const entry = player
      .ask('activity@getList')
      .activities.find(({ id }: { id: number }) => id === ActivityId.LeagueOpen);
    return [entry.currNum, entry.targetNum];
  };
  act(() => {
    for (const [deed, times] of [
      ['stageWon', 9],
      ['goalScored', 12],
      ['playerLevelUp', 20],
    ] as const)
      count(account, deed, times);
  });
  expect(prepared()).toEqual([7, 8]);
  expect(player.refusal('league@getInfo')).toBe('该功能尚未开放');
  expect(hasMarketDot()).toBe(false);
  act(() => count(account, 'playerDrawn', 3));
  expect(prepared()).toEqual([8, 8]);
  player.ask('league@getInfo');
  expect(hasMarketDot()).toBe(true);
});

it('leaves the league to a club to which its level had opened it', async () => {
  const { player, account, act } = await enterPreparing();
  act(() => {
    const visits = visitData(account);
    visits.welcomed = visits.welcomed.filter(name => name !== 'league');
  });
  player.ask('league@getInfo');
});

it('has the one-yuan offer follow the first match of the league', async () => {
  const { player, account, act } = await enterPreparing();
  const isOffered = () =>
    player.ask('activity@getList').activities.some(({ id }: { id: number }) => id === ActivityId.YiYuanTeHui);
  act(() => openFunction(account, FuncId.League));
  player.ask('league@beginNewSeason');
  expect(isOffered()).toBe(false);
  player.ask('league@createMatch');
  player.ask('match@endMatch');
  expect(isOffered()).toBe(true);
  expect(player.ask('activity@getInfo', { activityId: ActivityId.YiYuanTeHui }).totalLeagueBattleTimes).toBe(1);
});

it('keeps the star that the sign-in has promised, and the season by which clients show him, over the end of a month', async () => {
  const server = testServer();
  const { world } = server;
  while (new Date(world.clock.now()).getDate() !== 28) world.moveClock(DAY);
  const seen: [season: number, star: number][] = [];
  for (let day = 0; day < 8; day++) {
    const player = await TestPlayer.enter(server, 'new');
    world.run(() => openFunction(world.accountNamed('new')!, FuncId.Activity_Sign));
    const activityId = ActivityId.Sign;
    const [star] = player.ask('activity@getInfo', { activityId }).detailInfo[6].reward;
    seen.push([player.ask('player@getPlayerInfo').gameSeason, star.memberId]);
    if (day < 7) player.ask('activity@getReward', { activityId, param: -1 });
    world.moveClock(DAY);
  }
  const [[season, star]] = seen;
  expect(seen).toEqual([...Array(7).fill([season, star]), [(season % 3) + 1, star]]);
});
