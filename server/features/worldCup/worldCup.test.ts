import { expect, it } from 'vitest';
import type { Country, SignUpRound } from '../../../src/features/worldcup/records';
import { ServerType } from '../../../src/names/ServerType';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { runCommand } from '../../world/commands';
import { mailsOf } from '../../world/society/mail';
import { DAY, MINUTE } from '../../world/time/periods';
import { easiestCountry } from './testing';

async function entered() {
  const server = testServer();
  const { world } = server;
  const player = await TestPlayer.enter(server, 'veteran');
  const account = world.accountNamed('veteran')!;
  const { matchId } = player.ask('worldCup@getInfo');
  const ask = (command: string, args = {}) => player.ask(`wcup@${command}`, { matchId, ...args }, ServerType.WorldCup);
  const gm = (param: string) => world.run(() => runCommand('worldcup', account, world, param));
  const signUp = ({ countryId }: Pick<Country, 'countryId'>) => player.ask('worldCup@signUp', { country: countryId });
  const prizes = () => world.run(() => mailsOf(account)).filter(({ title }) => title === '世界大赛名次奖励');
  return { world, player, ask, gm, signUp, prizes, rounds: (): SignUpRound[] => ask('getSignUpInfo').roundList };
}

it('signs up for the round of the country, gives its gift once, and refuses a round that has closed', async () => {
  const { player, gm, signUp, rounds } = await entered();
  const [first, , third] = rounds();
  expect(signUp(third.countryList[0]).reward).toHaveLength(1);
  expect(signUp(third.countryList[1]).reward).toEqual([]);
  expect(rounds().map(({ countryInfo }) => countryInfo?.countryId)).toEqual([
    undefined,
    undefined,
    third.countryList[1].countryId,
    undefined,
  ]);
  expect(player.refusal('worldCup@signUp', { country: 999 })).toBe('该国家没有参加本届大赛');
  gm('step');
  expect(player.refusal('worldCup@signUp', { country: first.countryList[0].countryId })).toBe('本轮报名已经截止');
});

it('lets a manager play for one country only, whatever else he has signed up for', async () => {
  const { world, player, ask, gm, signUp, rounds } = await entered();
  for (const round of [1, 2, 3]) signUp(easiestCountry(world, round));
  gm('step');
  world.moveClock(7 * MINUTE);
  expect(ask('getQualifyInfo').roundList).toMatchObject([{ round: 1, myRank: 1, state: 0 }]);
  expect(player.refusal('worldCup@signUp', { country: rounds()[3].countryList[0].countryId })).toBe(
    '你已经获得代表资格',
  );
  gm('step');
  const chosen = ask('getQualifyFinalInfo').roundList.flatMap(
    ({ countryList }: { countryList: unknown[] }) => countryList,
  );
  expect(new Set(chosen.map(({ playerId }: { playerId: string }) => playerId)).size).toBe(48);
});

it('leads from the groups to a champion whose final can be replayed', async () => {
  const { player, ask, gm } = await entered();
  for (let step = 0; step < 4; step++) gm('step');
  const thirds = Array.from({ length: 12 }, (_, i) => ask('getScoreRankInfo', { group: i + 1 }).teamRankList[2]);
  const names = JSON.stringify(ask('getCSchedule').matchList.slice(0, 16));
  const [through, out] = [true, false].map(isIn => thirds.filter(({ name }) => names.includes(`"${name}"`) === isIn));
  expect(through).toHaveLength(8);
  expect(Math.min(...through.map(({ points }) => points))).toBeGreaterThanOrEqual(
    Math.max(...out.map(({ points }) => points)),
  );

  const final = ask('getCFinalInfo', { type: 4 }).matchList.at(-1);
  expect(player.ask('getReport', { id: final.reportId }).result.result).toBe(final.result);
  const [champion] = player.ask('worldCup@getHistoryChampionInfo').list;
  expect(champion.playerInfo.playerId).toBe((final.winSide === 1 ? final.attTeam : final.defTeam).playerId);
});

it('pays a manager who was away for a month, once', async () => {
  const { world, player, signUp, prizes } = await entered();
  signUp(easiestCountry(world, 1));
  world.moveClock(30 * DAY);
  const { list } = player.ask('worldCup@getResultInfo');
  expect(list.at(-1)).toMatchObject({ season: 2 });
  expect(list.at(-1).rank).toBeLessThanOrEqual(48);
  world.moveClock(DAY);
  expect(prizes()).toHaveLength(1);
});
