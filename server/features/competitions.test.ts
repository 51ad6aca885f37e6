import { describe, expect, it } from 'vitest';
import { TeamEvent, TeamState } from '../../src/names/teamBattle';
import { TestPlayer, testServer } from '../testing/TestPlayer';
import { openFunction } from '../world/functions';
import { playerOf } from '../world/player';
import { mailsOf } from '../world/society/mail';
import { DAY, HOUR, MINUTE } from '../world/time/periods';

async function veteran() {
  const server = testServer();
  const player = await TestPlayer.enter(server, 'veteran');
  return { server, world: server.world, player, account: server.world.accountNamed('veteran')! };
}

async function twoVeterans() {
  const first = await veteran();
  const other = await TestPlayer.enter(first.server, 'new');
  const account = first.world.accountNamed('new')!;
  first.world.run(() => openFunction(account, 0));
  return { ...first, other, otherAccount: account };
}

const sum = (list: Record<string, number>[], field: string) => list.reduce((all, line) => all + line[field], 0);

describe('the league', () => {
  it('goes through a whole season, whose table adds up, and into the next', async () => {
    const { player, world } = await veteran();
    expect(player.refusal('league@beginNewSeason')).toBe('本赛季还没有结束');
    for (let round = 6; round <= 14; round++) {
      const { attTeam } = player.ask('league@getInfo');
      player.ask('league@createMatch');
      const { hostScore } = player.ask('match@endMatch');
      const results = player.ask('league@getRoundResult', { round }).results;
      const own = results.find((match: { attTeam: { name: string } }) => match.attTeam.name === attTeam.name);
      expect(own[attTeam.isSelf ? 'attTeam' : 'defTeam'].score).toBe(hostScore);
      world.moveClock(MINUTE);
    }
    const { state, teamRankList, myTeam, lv, bestPlayer } = player.ask('league@getInfo');
    expect([state, bestPlayer.rounds, sum(teamRankList, 'evens') + 2 * sum(teamRankList, 'wins')]).toEqual([2, 9, 112]);
    expect(sum(teamRankList, 'goals')).toBe(sum(teamRankList, 'fumbles'));
    expect(player.ask('league@beginNewSeason')).toEqual({ season: 16, lv: lv + myTeam.lvChange });
    expect(sum(player.ask('league@getInfo').teamRankList, 'points')).toBe(0);
  });

  it('lets the team rest, and gives fight times back with the clock', async () => {
    const { player, world } = await veteran();
    player.ask('league@createMatch');
    expect(player.ask('league@getInfo')).toMatchObject({ currRound: 6, fightTimes: 11 });
    expect(player.refusal('league@createMatch')).toBe('球队还在休整，请稍后再战');
    world.moveClock(2 * HOUR);
    expect(player.ask('league@getInfo')).toMatchObject({ currRound: 7, fightTimes: 12, cd: 0 });
  });
});

it('gives the winner of an arena match the better rank, and refuses a club that is not on offer', async () => {
  const { player, world, account } = await veteran();
  for (let fights = 0; fights < 8; fights++) {
    const { rank, opponents } = player.ask('arena@getInfo');
    player.ask('arena@createArenaMatch', { arenaId: opponents[2].arenaId });
    const hasWon = player.ask('match@endMatch').result === 1;
    expect(player.ask('arena@getInfo').rank).toBe(hasWon ? opponents[2].rank : rank);
  }
  const { arenaId } = player.ask('arena@getInfo').opponents[0];
  expect(player.refusal('arena@createArenaMatch', { arenaId })).toBe('今日的挑战次数已用完');
  expect(player.refusal('arena@createArenaMatch', { arenaId: 1 })).toBe('该对手已不在挑战名单中');
  world.moveClock(DAY);
  expect(player.ask('arena@getInfo').times).toBe(8);
  expect(mailsOf(account).filter(({ title }) => title === '竞技场排名奖励')).toHaveLength(1);
});

it('pays the places of both ladders at the end of a season, and halves their points', async () => {
  const { player, world, account } = await veteran();
  const points = () => ['fifaArena', 'kfpvp'].map(ladder => player.ask(`${ladder}@getInfo`).point);
  const before = points();
  world.moveClock(31 * DAY);
  expect(points()).toEqual(before.map(point => point / 2));
  expect(mailsOf(account).filter(({ title }) => /(排位赛|天梯)赛季奖励/.test(title))).toHaveLength(2);
});

it('pairs two users who wait, and books the one match for each', async () => {
  const { player, other, world } = await twoVeterans();
  for (const user of [player, other]) user.ask('kfpvp@signUp');
  expect(player.pushed('push@kfpvp')).toEqual(other.pushed('push@kfpvp'));
  world.moveClock(20 * MINUTE);
  const [own, others] = [player, other].map(user => user.ask('kfpvp@getRecordList').records[0]);
  expect([own.score, own.isHost, own.winSide + others.winSide]).toEqual([others.score, !others.isHost, 3]);
});

it('charges neither of two partners when one leaves before the kickoff, and both once it has come', async () => {
  const { player, other, world, account, otherAccount } = await twoVeterans();
  const armyId = 100 * player.ask('fcmatch@getInfo').dayWeek + 1;
  const timesLeft = () => [player, other].map(user => user.ask('fcmatch@getInfo').createTimes);
  const reachLineup = () => {
    player.ask('fcmatch@createTeam', { armyId, battlePoint: 0, autoStartFlag: 1 });
    player.ask('fcmatch@invite', { targetId: otherAccount.playerId });
    other.ask('fcmatch@joinTeam', other.ask('fcmatch@getInviteList').inviteList[0]);
    other.ask('fcmatch@ready');
    expect(player.ask('fcmatch@getTeamInfo').state).toBe(TeamState.lineup);
  };
  reachLineup();
  other.ask('fcmatch@quit');
  expect(player.pushed('push@fcmatch').at(-1).event.eventType).toBe(TeamEvent.dissolved);
  world.moveClock(MINUTE);
  expect(timesLeft()).toEqual([3, 3]);

  reachLineup();
  for (const user of [player, other]) user.ask('fcmatch@ready');
  expect(other.ask('rtmatch@reEnterMatch').formationInfo.attTeam.id).toBe(account.playerId);
  world.moveClock(20 * MINUTE);
  expect([timesLeft(), other.ask('fcmatch@getTeamInfo').state]).toEqual([[2, 2], TeamState.forming]);
});

it.each<[string, Record<string, number>, string]>([
  ['league@buyTimes', { times: 11 }, '今日的购买次数不足'],
  ['league@getRoundResult', { round: 6 }, '请求参数有误'],
  ['arena@buyFightTimes', { num: 9 }, '购买次数已用完'],
  ['kfpvp@getChestReward', { index: 2 }, '宝箱还没有解锁'],
  ['kfpvp@clearChestCd', { index: 2 }, '现在还不能立即开启'],
  ['fifaArena@getQualifyRankReward', { rank: 16 }, '任务尚未完成'],
  // The tests' clock begins on a Monday.
  ['power@sweep', { armyId: 50_105 }, '通关后才能扫荡'],
  ['power@sweep', { armyId: 50_201 }, '这项挑战今天不开放'],
  ['power@createPowerWeekMatch', { armyId: 50_106 }, '请先通过上一难度'],
  ['fcmatch@createTeam', { armyId: 105, battlePoint: 0, autoStartFlag: 0 }, '上一关还没有通过'],
])('refuses %s with %o, and charges nothing', async (command, args, message) => {
  const { player, account } = await veteran();
  const held = () => [playerOf(account).diam, player.ask('power@getWeekPowerInfo').freeTimes];
  const before = held();
  expect(player.refusal(command, args)).toBe(message);
  expect(held()).toEqual(before);
});

it('calls a user who logs in anew back to his ladder match, and only him', async () => {
  const { server, player, world } = await veteran();
  const hasMatch = (user: TestPlayer) => user.pushed('push@tips').some(({ tips }) => tips.kfPvp?.hasMatch);
  player.ask('kfpvp@signUp');
  world.moveClock(8000);
  const [{ schedule }] = player.pushed('push@kfpvp');
  expect(hasMatch(player)).toBe(false);
  const again = await TestPlayer.enter(server, 'veteran');
  expect(hasMatch(again)).toBe(true);
  again.ask('kfpvp@signUp');
  expect(again.pushed('push@kfpvp')).toEqual([{ schedule }]);
});

it('lets a guest come by a call in the chat, ask for the other half, and be sent away', async () => {
  const { player, other, otherAccount } = await twoVeterans();
  player.ask('fcmatch@createTeam', { armyId: 101, battlePoint: 0, autoStartFlag: 0 });
  player.ask('share@share', { chatType: 10, shareType: 1, param: '' });
  other.ask('fcmatch@joinTeam', other.pushed('push@chat').at(-1).chatSend.shareData);
  other.ask('fcmatch@applySwap');
  player.ask('fcmatch@handleApplySwap', { flag: 1 });
  expect(other.ask('fcmatch@getTeamInfo').formationMode).toBe(2);
  expect(other.refusal('fcmatch@kickout', { targetId: otherAccount.playerId })).toBe('只有队长才能这样做');
  player.ask('fcmatch@kickout', { targetId: otherAccount.playerId });
  expect(other.pushed('push@fcmatch').at(-1).event.eventType).toBe(TeamEvent.removed);
});

it('finishes a chest early for what its remaining time costs', async () => {
  const { player, world, account } = await veteran();
  player.ask('kfpvp@openChest', { index: 2 });
  world.moveClock(30 * MINUTE);
  const { diam } = playerOf(account);
  const { reward } = player.ask('kfpvp@clearChestCd', { index: 2 });
  const won = reward.find(({ pic }: { pic: string }) => pic === 'icon_diam')?.num ?? 0;
  expect(playerOf(account).diam).toBe(diam - 10 + won);
  expect(player.refusal('kfpvp@getChestReward', { index: 2 })).toBe('这个位置没有宝箱');
});
