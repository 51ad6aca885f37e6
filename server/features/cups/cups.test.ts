import { describe, expect, it } from 'vitest';
import type { StandingRecord, TournamentMatch } from '../../../src/model/records/competitions/tournament';
import { CupStep } from '../../../src/names/competitions/cup';
import { RoomEvent } from '../../../src/names/competitions/tournament';
import { BattleType } from '../../../src/names/match/battle';
import { ServerType } from '../../../src/names/ServerType';
import { enterVeteran } from '../../testing/enterVeteran';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { runCommand } from '../../world/commands';
import { playerOf } from '../../world/player';
import { mailsOf } from '../../world/society/mail';
import { DAY, MINUTE } from '../../world/time/periods';
import { tipsOf } from '../../world/tips';
import { keptResult, type Meeting } from '../../world/tournament';
import { cups } from './cup/Cup';
import { leagues } from './league/ClubLeague';

async function veteran() {
  const { server, player, world, account } = await enterVeteran();
  const gm = (name: string, ...params: string[]) => {
    for (const param of params) world.run(() => runCommand(name, account, world, param));
  };
  const prizes = () => world.run(() => mailsOf(account).filter(({ title }) => /(杯|入围赛|跨服联赛)奖励$/.test(title)));
  return { server, player, world, account, gm, prizes };
}

describe.each([
  ['cupMatch', 'cup'],
  ['cup2Match', 'cup2'],
])('the cup of %s', (game, cup) => {
  it('is played from sign-up to its champions, as its replays show, and pays once', async () => {
    const { player, gm, prizes } = await veteran();
    gm('generation', cup === 'cup' ? '1' : '2');
    const { matchId } = player.ask(`${game}@getInfo`);
    player.ask(`${game}@signUp`);
    expect(player.refusal(`${game}@signUp`)).toBe('已经报过名了');
    expect(player.refusal(`${cup}@getInfo`, { matchId })).toBe('正赛尚未开始');

    gm('cup', 'step', 'step', 'step');
    const { rankList } = player.ask(`${game}@getQualifyFinalRank`);
    const own = rankList.find(({ playerId }: { playerId: string }) => playerId === '10001');
    expect(player.ask(`${cup}@getInfo`, { matchId }).teamType).toBe(own?.teamType ?? 0);

    gm('cup', 'step');
    const qualified = Array.from({ length: 16 }, (_, i) => {
      const table: StandingRecord[] = player.ask(`${cup}@getScoreRankInfo`, { matchId, group: i + 1 }).teamRankList;
      expect(table.map(({ wins, evens, fails }) => wins + evens + fails)).toEqual([6, 6, 6, 6]);
      return table.slice(0, 2).map(({ name }) => name);
    });
    const page = (type: number): TournamentMatch[] => player.ask(`${cup}@getCFinalInfo`, { matchId, type }).matchList;
    const sides = [...page(1), ...page(2)].flatMap(({ attTeam, defTeam }) => [attTeam.name, defTeam.name]);
    expect(sides.sort()).toEqual(qualified.flat().sort());

    gm('cup', 'step');
    expect([1, 2, 3, 4].map(type => page(type).length)).toEqual([12, 12, 6, 2]);
    for (const { reportId, result } of page(3))
      expect(player.ask('getReport', { id: reportId! }).result.result).toBe(result);
    const { attTeam, defTeam, winSide } = page(4).find(({ round }) => round === 6)!;
    const { list } = player.ask('cupMatch@getHistoryChampionInfo');
    expect(list.at(-2)).toMatchObject({ round: 2, playerInfo: { name: (winSide === 1 ? attTeam : defTeam).name } });
    expect(prizes()).toHaveLength(1);

    gm('cup', 'step');
    expect(player.ask(`${game}@getInfo`)).toMatchObject({ step: CupStep.signUp, hasSignUp: false, season: 3 });
    expect(prizes()).toHaveLength(1);
  }, 60_000);
});

it('takes one stake of a sound size before the kickoff, and pays the winning side double', async () => {
  const { player, world, account, gm } = await veteran();
  const { matchId } = player.ask('cup2Match@getInfo');
  gm('cup', 'step', 'step', 'step', 'step', 'kickoff');
  const offer = (matchType: number) => player.ask('cup2@getGuessInfo', { matchId, matchType }).matchInfo.id;
  const stake = { matchType: 4, id: offer(4), winSide: 1, coinNum: 300 };
  const tickets = () => world.run(() => playerOf(account).guessPoint);
  world.run(() => Object.assign(playerOf(account), { guessPoint: 500 }));
  const refused = (change: object) => player.refusal('cup2Match@guess', { ...stake, ...change });
  expect([{ coinNum: 0 }, { coinNum: 501 }, { coinNum: 'NaN' }, { winSide: 3 }, { id: offer(5) }].map(refused)).toEqual(
    ['请输入投入的竞猜券', expect.stringContaining('不足'), '请求参数有误', '请选择支持的球队', '现在不能竞猜这场比赛'],
  );
  player.ask('cup2Match@guess', stake);
  expect(refused({ coinNum: 1 })).toBe('每场比赛只能竞猜一次');
  player.ask('cup2Match@getGuessReward', stake);
  expect(player.refusal('cup2Match@getGuessReward', stake)).toBe('没有可领取的竞猜券');
  expect(tickets()).toBe(400);

  const late = { matchType: 5, id: offer(5) };
  world.moveClock(6 * MINUTE);
  expect(refused(late)).toBe('现在不能竞猜这场比赛');
  world.moveClock(10 * MINUTE);
  const [{ matchInfo, guessInfo }] = player.ask('cup2@getGuessRecord', { matchId, matchType: 4 }).recordList;
  expect(guessInfo.winNum).toBe(matchInfo.winSide === 1 ? 600 : 0);
  expect(tickets()).toBe(400 + guessInfo.winNum);
}, 60_000);

it('is right at once after a month in which nobody has asked', async () => {
  const { player, world, prizes } = await veteran();
  for (const game of ['kl', 'cl', 'cup2Match']) player.ask(`${game}@signUp`);
  world.moveClock(30 * DAY);
  expect(player.ask('kl@getInfo').season).toBe(2 + Math.floor((30 * DAY) / (217 * MINUTE)));
  expect(player.ask('kl@getTeamResultInfo').list[0]).toMatchObject({ season: 2, rank: expect.any(Number) });
  expect(player.ask('cup2Match@getResultInfo').list[0].season).toBe(2);
  const champions: { round: number; season: number }[] = player.ask('cupMatch@getHistoryChampionInfo').list;
  const last = champions.at(-1)!.season;
  expect(last).toBeGreaterThan(100);
  expect(champions.map(({ round, season }) => [round, last - season])).toEqual(
    [3, 2, 1, 0].flatMap(ago => Array(2).fill([4 - ago, ago])),
  );
  expect(prizes()).toHaveLength(3);
}, 60_000);

it('lets only officers enter their club and name its coach, and only members play for it', async () => {
  const { player, gm } = await veteran();
  const { matchId, clubId } = player.ask('cl@getInfo');
  player.ask('cl@signUp');
  gm('clubleague', 'step');
  expect(player.refusal('cl@signUp')).toBe('现在不是报名时间');
  expect(player.refusal('cl@setCoachPlayer', { targetId: 1 })).toBe('对方不是俱乐部成员');
  expect(player.refusal('klm@getMatchInfo', { clubId, matchId })).toContain('没有报名');
  const { memberList } = player.ask('club@getMemberInfo');
  player.ask('club@quitClub');
  expect(player.refusal('cl@setCoachPlayer', { targetId: memberList[1].playerId })).toContain('队长');
});

it('announces the competitions to a new manager when they open, and plays no match for that', async () => {
  const server = testServer();
  const { world } = server;
  const player = await TestPlayer.enter(server, 'new');
  const account = world.accountNamed('new')!;
  const gm = (name: string, param: string) => world.run(() => runCommand(name, account, world, param));
  const tips = () => world.run(() => tipsOf(account, world));
  gm('tutorial', 'skip');
  expect(tips()).toMatchObject({ clubLeague: null, playerCup: null, worldCup: null });
  gm('level', '32');
  expect(tips()).toMatchObject({ clubLeague: { step: 1 }, playerCup: { step: 1 }, worldCup: { step: 1 } });
  const announced = () => player.pushed('push@tips').filter(({ tips }) => tips.clubLeague || tips.playerCup).length;
  expect(announced()).toBe(1);
  world.moveClock(3 * MINUTE);
  expect(announced()).toBe(0);
  for (const param of ['step', 'step', 'step', 'step', 'kickoff']) gm('cup', param);
  expect(tips()).toMatchObject({ playerCupGuess: { round: 1 }, playerCupGuessReward: { matchType: 4 } });
  expect(world.run(() => keptResult(cups[2].edition(world, 2), 'cup2-2-g-1-1-1'))).toBeUndefined();
  world.run(() => cups[2].draw(world));
  expect(world.run(() => keptResult(cups[2].edition(world, 2), 'cup2-2-g-1-1-1'))).toBeDefined();
});

it('calls two users to the match between them, and gives both its one result', async () => {
  const { server, player, world, account, gm } = await veteran();
  const both = [player, await TestPlayer.enter(server, 'rival')];
  const { matchId, clubId } = player.ask('kl@getInfo');
  for (const one of both) one.ask('kl@signUp');
  const isOfUsers = ({ host, guest }: Meeting) => [host, guest].every(({ playerId }) => world.account(playerId));
  const { id, round, kickoff } = world.run(
    () => leagues[2].levelOf(world, account.playerId)!.meetings.find(isOfUsers)!,
  );
  world.moveClock(kickoff - MINUTE - world.clock.now());
  for (const one of both)
    one.ask('rtmatch@joinMatch', { matchId: id, matchType: BattleType.KFMatch2 }, ServerType.KFMatchServer);
  world.moveClock(MINUTE);
  for (const { pushes } of both)
    expect(pushes).toContainEqual({ command: 'push@matchRoom', data: { update: { eventType: RoomEvent.kickoff } } });

  gm('clubleague', 'step');
  const [own, other] = both.map(one => {
    const { attTeam, defTeam } = one.ask('klm@getMatchSchedule', { clubId, matchId }).results[round - 1];
    return `${attTeam.score}:${defTeam.score}`;
  });
  expect([other, player.ask('getReport', { id }).result.result]).toEqual([own, own]);
});
