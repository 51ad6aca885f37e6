import { describe, expect, it } from 'vitest';
import type { LineupEntry } from '../../src/model/records/squad/FormationRecord';
import { TeamEvent, TeamState } from '../../src/names/competitions/teamBattle';
import { FuncId } from '../../src/names/FuncId';
import { enterVeteran } from '../testing/enterVeteran';
import { TestPlayer } from '../testing/TestPlayer';
import type { Account } from '../world/Account';
import { openFunction } from '../world/functions';
import { playerOf } from '../world/player';
import { mailsOf } from '../world/society/mail';
import { lineupOf } from '../world/squad/lineups';
import { transportOf } from '../world/things/transport';
import { DAY, HOUR, MINUTE } from '../world/time/periods';
import { placesOf, swapPlaces } from './arena/places';

async function twoVeterans() {
  const first = await enterVeteran();
  const other = await TestPlayer.enter(first.server, 'rival');
  return { ...first, other, otherAccount: first.world.accountNamed('rival')! };
}

const sum = (list: Record<string, number>[], field: string) => list.reduce((all, line) => all + line[field], 0);

describe('the league', () => {
  it('goes through a whole season, whose table adds up, and into the next', async () => {
    const { player, world } = await enterVeteran();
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

  it('tires a team in an old vehicle only on its way to other clubs', async () => {
    const { player, account } = await enterVeteran();
    transportOf(account).lv = 1;
    for (let round = 6; round < 10; round++) {
      const { attTeam, transportEffect } = player.ask('league@getInfo');
      expect(Math.sign(transportEffect[0])).toBe(attTeam.isSelf ? 1 : -1);
      player.ask('gm@gmcommand', { cmd: 'rounds', param: '1' });
    }
  });

  it('has the players ask something new before each match', async () => {
    const { player, world } = await enterVeteran();
    const asked: string[] = [];
    for (let match = 0; match < 6; match++) {
      asked.push(player.ask('league@getEvent').randomEventList[0].questionIntro);
      player.ask('league@createMatch');
      player.ask('match@endMatch');
      world.moveClock(MINUTE);
    }
    expect(asked.filter((question, match) => question === asked[match - 1])).toEqual([]);
  });

  it('makes a plan of the coach stronger once it has been played twice', async () => {
    const { player, world } = await enterVeteran();
    const manual = () => player.ask('league@getCoachEventInfo').buffList;
    const before = manual();
    const chosen: string[] = [];
    while (new Set(chosen).size === chosen.length) {
      const offers = player.ask('league@getCoachEvent').randomEventList;
      const { id, name } = offers.find((offer: { name: string }) => chosen.includes(offer.name)) ?? offers[0];
      expect(manual()).toEqual(before);
      player.ask('league@updateCoachEvent', { id });
      player.ask('league@createMatch');
      player.ask('match@endMatch');
      world.moveClock(MINUTE);
      chosen.push(name);
    }
    const risen = manual().filter(({ intro }: { intro: string }, index: number) => intro !== before[index].intro);
    expect(risen).toMatchObject([{ name: chosen.at(-1), isMaxLv: false }]);
  });

  it('has all fight times for a new club as soon as it opens, and none before', async () => {
    const { server, world } = await enterVeteran();
    const player = await TestPlayer.enter(server, 'new');
    const times = () => player.ask('player@getPlayerInfo').leagueTimes;
    expect(times()).toBe(0);
    world.run(() => openFunction(world.accountNamed('new')!, FuncId.League));
    expect(times()).toBe(12);
  });

  it('lets the team rest, and gives fight times back with the clock', async () => {
    const { player, world } = await enterVeteran();
    player.ask('league@createMatch');
    expect(player.ask('league@getInfo')).toMatchObject({ currRound: 6, fightTimes: 11 });
    expect(player.refusal('league@createMatch')).toBe('球队还在休整，请稍后再战');
    world.moveClock(2 * HOUR);
    expect(player.ask('league@getInfo')).toMatchObject({ currRound: 7, fightTimes: 12, cd: 0 });
  });
});

it('gives the winner of an arena match the better rank, and refuses a club that is not on offer', async () => {
  const { player, world, account } = await enterVeteran();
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

it('gives an arena winner the rank that he has played for when somebody else was faster, who stands below him', async () => {
  const { player, other, world, otherAccount } = await twoVeterans();
  other.ask('arena@getInfo');
  const winOnce = (): number => {
    const { rank, arenaId } = player.ask('arena@getInfo').opponents[2];
    player.ask('arena@createArenaMatch', { arenaId });
    world.run(() => swapPlaces(world, String(arenaId), otherAccount.playerId));
    return player.ask('match@endMatch').result === 1 ? rank : winOnce();
  };
  const rank = winOnce();
  expect([player, other].map(user => user.ask('arena@getInfo').rank)).toEqual([rank, rank + 1]);
});

it('refuses an arena opponent who has moved, charges nothing, and offers others', async () => {
  const { player, world } = await enterVeteran();
  const { times, opponents } = player.ask('arena@getInfo');
  world.run(() => swapPlaces(world, opponents[0].playerId, placesOf(world)[0]));
  expect(player.refusal('arena@createArenaMatch', opponents[0])).toBe('对手的排名已经变化，请换一批对手');
  const after = player.ask('arena@getInfo');
  expect(after.times).toBe(times);
  expect(after.opponents).not.toContainEqual(expect.objectContaining({ playerId: opponents[0].playerId }));
});

it('gives the matches of a day back on the next one, and the stock of a week in the next week', async () => {
  const { player, world } = await enterVeteran();
  const left = () => [
    player.ask('power@getWeekPowerInfo').freeTimes,
    player.ask('fifaArena@getInfo').matchTime,
    player.ask('kfpvp@getShopInfo').shopList[0].buyTimes,
  ];
  player.ask('power@sweep', { armyId: 50_101 });
  player.ask('fifaArena@startMatch');
  player.ask('kfpvp@buyShop', { id: player.ask('kfpvp@getShopInfo').shopList[0].id, num: 1 });
  expect(left()).toEqual([2, 9, 1]);
  world.moveClock(DAY);
  expect(left()).toEqual([3, 10, 1]);
  world.moveClock(6 * DAY);
  expect(left()).toEqual([3, 10, 0]);
});

it('pays the places of both ladders at the end of a season, each to one user, and halves their points', async () => {
  const { player, other, world, account, otherAccount } = await twoVeterans();
  const points = () => ['fifaArena', 'kfpvp'].map(ladder => player.ask(`${ladder}@getInfo`).point);
  const before = points();
  const places = ['fifaArena', 'kfpvp'].map(ladder => other.ask(`${ladder}@getRankInfo`).myRank.rank);
  world.moveClock(31 * DAY);
  expect(points()).toEqual(before.map(point => point / 2));
  const paid = (user: Account) => mailsOf(user).filter(({ title }) => /(排位赛|天梯)赛季奖励/.test(title));
  expect([account, otherAccount].map(user => paid(user).length)).toEqual([2, 2]);
  for (const place of places)
    expect(paid(otherAccount).map(({ content }) => content)).toContain(`你在上赛季排名第${place}。`);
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

it('breaks a team up under a ready guest whose captain has gone, unless he is back in time', async () => {
  const { server, player, other, world } = await twoVeterans();
  player.ask('fcmatch@createTeam', { armyId: 101, battlePoint: 0, autoStartFlag: 0 });
  other.ask('fcmatch@joinTeam', { armyId: 101, teamId: player.ask('fcmatch@getTeamInfo').teamId });
  player.leave();
  other.ask('fcmatch@ready');
  world.moveClock(20_000);
  const back = TestPlayer.resume(server, player.sessionId);
  expect(back.ask('fcmatch@getTeamInfo').state).toBe(TeamState.forming);
  world.moveClock(MINUTE);
  expect(other.ask('fcmatch@getTeamInfo').players).toHaveLength(2);
  back.leave();
  world.moveClock(MINUTE);
  expect(other.pushed('push@fcmatch').at(-1).event.eventType).toBe(TeamEvent.dissolved);
});

it('plays no team matches by itself for a captain who has gone', async () => {
  const { server, player, world } = await enterVeteran();
  const { createTimes } = player.ask('fcmatch@getInfo');
  player.ask('fcmatch@createTeam', { armyId: 101, battlePoint: 0, autoStartFlag: 1 });
  player.leave();
  world.moveClock(HOUR);
  const back = TestPlayer.resume(server, player.sessionId);
  expect(back.ask('fcmatch@getInfo').createTimes).toBe(createTimes);
});

it('has an automatic team play on once the captain is back from its match, and offers the place beside him', async () => {
  const { player, other, world } = await twoVeterans();
  const timesLeft = () => player.ask('fcmatch@getInfo').createTimes;
  const before = timesLeft();
  player.ask('fcmatch@createTeam', { armyId: 101, battlePoint: 0, autoStartFlag: 1 });
  world.moveClock(HOUR);
  expect(timesLeft()).toBe(before - 1);
  other.ask('fcmatch@joinGroup', { armyId: 101 });
  expect(other.pushed('push@fcmatch')).toEqual([]);
  player.ask('fcmatch@getTeamInfo');
  expect(other.pushed('push@fcmatch')).toEqual([{ event: { eventType: TeamEvent.changed } }]);
  world.moveClock(MINUTE);
  expect(player.ask('fcmatch@getTeamInfo').state).toBe(TeamState.lineup);
});

it('puts two who invite each other into one team', async () => {
  const { player, other, account, otherAccount } = await twoVeterans();
  for (const user of [player, other]) user.ask('fcmatch@createTeam', { armyId: 101, battlePoint: 0, autoStartFlag: 0 });
  player.ask('fcmatch@invite', { targetId: otherAccount.playerId });
  other.ask('fcmatch@invite', { targetId: account.playerId });
  const seats = [account, otherAccount].map(({ playerId }, i) =>
    expect.objectContaining({ playerId, isHost: i === 0 }),
  );
  for (const user of [player, other]) {
    expect(user.pushed('push@fcmatch').at(-1).event.eventType).toBe(TeamEvent.changed);
    expect(user.ask('fcmatch@getTeamInfo').players).toEqual(seats);
  }
});

it('lets each partner arrange his own half of the one team that plays, and leaves his main line-up alone', async () => {
  const { player, other, otherAccount } = await twoVeterans();
  player.ask('fcmatch@createTeam', { armyId: 101, battlePoint: 0, autoStartFlag: 1 });
  other.ask('fcmatch@joinTeam', { armyId: 101, teamId: player.ask('fcmatch@getTeamInfo').teamId });
  other.ask('fcmatch@ready');
  const eleven = (user: TestPlayer): LineupEntry[] => user.ask('fcmatch@getFormationInfo').attTeam.members;
  const names = (members: LineupEntry[]) => members.map(({ name }) => name);
  const into = ({ x, line }: LineupEntry, id: number) => ({ formationStr: `${id}|${x}|${line}` });
  const main = structuredClone(lineupOf(otherAccount));
  const [defender, forward] = [1, 4].map(line => eleven(other).find(entry => entry.line === line)!);

  const { subMember } = other.ask('formation@getSubMembers', { line: defender.line, x: defender.x });
  // His forwards don't play here, so they are free for the defence.
  const free = subMember.find(({ name }: LineupEntry) => name === forward.name);
  expect(other.refusal('formation@changeMember', into(forward, free.playerMemberId))).toBe('只能调整自己负责的半场');
  expect(other.refusal('formation@changeFormation', { formationId: 1 })).toBe('只能调整自己负责的半场');
  other.ask('formation@changeMember', into(defender, free.playerMemberId));
  expect(player.pushed('push@fcmatch').at(-1).event.eventType).toBe(TeamEvent.lineupChanged);
  const arranged = names(eleven(player));
  expect(arranged).not.toContain(defender.name);
  expect(names(eleven(other))).toEqual(arranged);

  for (const user of [player, other]) user.ask('fcmatch@ready');
  expect(names(player.ask('rtmatch@reEnterMatch').formationInfo.attTeam.member)).toEqual(arranged);
  expect(lineupOf(otherAccount)).toEqual(main);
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
  const { player, account } = await enterVeteran();
  const held = () => [playerOf(account).diam, player.ask('power@getWeekPowerInfo').freeTimes];
  const before = held();
  expect(player.refusal(command, args)).toBe(message);
  expect(held()).toEqual(before);
});

it('calls a user who logs in anew back to his ladder match, and only him', async () => {
  const { server, player, world } = await enterVeteran();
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

const missed = (account: Account) => mailsOf(account).filter(({ title }) => title === '比赛结果');

it('tells a user who has logged in anew how the match ended that he had left, and what it paid', async () => {
  const { server, player, world, account } = await enterVeteran();
  player.ask('league@createMatch');
  player.leave();
  const { gold } = playerOf(account);
  const again = await TestPlayer.enter(server, 'veteran');
  const [{ content }] = missed(account);
  expect(content).toMatch(/\d:\d/);
  expect(content).toContain(`欧元×${playerOf(account).gold - gold}`);
  world.moveClock(MINUTE);
  again.ask('league@createMatch');
  again.ask('match@endMatch');
  await TestPlayer.enter(server, 'veteran');
  expect(missed(account)).toHaveLength(1);
});

it.each([
  ['has left the pitch', true],
  ['has never reached it', false],
])('tells of two partners the one who %s how their match has ended', async (_how, wasThere) => {
  const { server, player, other, world, account, otherAccount } = await twoVeterans();
  player.ask('fcmatch@createTeam', { armyId: 101, battlePoint: 0, autoStartFlag: 1 });
  other.ask('fcmatch@joinTeam', { armyId: 101, teamId: player.ask('fcmatch@getTeamInfo').teamId });
  for (const user of [other, other, player]) user.ask('fcmatch@ready');
  const { formationInfo } = other.ask('rtmatch@reEnterMatch');
  if (wasThere) player.ask('rtmatch@reEnterMatch');
  player.leave();
  world.moveClock(15 * MINUTE);
  other.ask('rtmatch@getMatchResult', { matchId: formationInfo.matchId });
  await TestPlayer.enter(server, 'veteran');
  world.moveClock(HOUR);
  expect([account, otherAccount].map(user => missed(user).length)).toEqual([1, 0]);
});

it('lets a guest come by a call in the chat, ask for the other half, and be sent away', async () => {
  const { player, other, otherAccount } = await twoVeterans();
  player.ask('fcmatch@createTeam', { armyId: 101, battlePoint: 0, autoStartFlag: 0 });
  player.ask('share@share', { chatType: 10, shareType: 1, param: '' });
  other.ask('fcmatch@joinTeam', other.pushed('push@chat').at(-1).chatSend.shareData);
  other.ask('fcmatch@applySwap');
  player.ask('fcmatch@handleApplySwap', { flag: 1 });
  expect(other.ask('fcmatch@getTeamInfo').formationMode).toBe(2);
  player.ask('fcmatch@setFormationMode', { mode: 1 });
  // He has tapped at the same time, for the same swap.
  other.ask('fcmatch@applySwap');
  expect(player.refusal('fcmatch@handleApplySwap', { flag: 1 })).toBe('该申请已失效');
  expect(other.refusal('fcmatch@kickout', { targetId: otherAccount.playerId })).toBe('只有队长才能这样做');
  player.ask('fcmatch@kickout', { targetId: otherAccount.playerId });
  expect(other.pushed('push@fcmatch').at(-1).event.eventType).toBe(TeamEvent.removed);
});

it('finishes a chest early for what its remaining time costs', async () => {
  const { player, world, account } = await enterVeteran();
  player.ask('kfpvp@openChest', { index: 2 });
  world.moveClock(30 * MINUTE);
  const { diam } = playerOf(account);
  const { reward } = player.ask('kfpvp@clearChestCd', { index: 2 });
  const won = reward.find(({ pic }: { pic: string }) => pic === 'icon_diam')?.num ?? 0;
  expect(playerOf(account).diam).toBe(diam - 10 + won);
  expect(player.refusal('kfpvp@getChestReward', { index: 2 })).toBe('这个位置没有宝箱');
});
