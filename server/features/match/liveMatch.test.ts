import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AttSide } from '../../../src/names/match/BattleConst';
import { BattleType, Choice, ShotCode } from '../../../src/names/match/battle';
import { ChatType } from '../../../src/names/society/chat';
import type { LocalServer } from '../../LocalServer';
import { MatchFollower } from '../../testing/MatchFollower';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { type Ended, findLiveMatch, type LivePlan, playOut, type Script } from '../../world/match';
import * as kinds from '../../world/match/kinds';
import { finish } from '../../world/match/running/liveClock';
import { ownTeam } from '../../world/squad/teams';

const CUP = BattleType.spcup_taotai;
const SECOND = 1000;
const KICKOFF_IN = 60 * SECOND;
const TWO_GOALS: Script = {
  turns: [2000, 3000].map(time => ({ time, attSide: AttSide.left })),
  otherwise: { skills: [], direct: true, midfield: 'won', lofted: true, shot: ShotCode.goal },
};

let server: LocalServer;
let plan: LivePlan<string>;
let settled: Ended<unknown>[];
let host: MatchFollower;
let guest: MatchFollower;
let fan: MatchFollower;

beforeEach(async () => {
  server = testServer();
  const enter = async (name: string, password?: string) =>
    new MatchFollower(await TestPlayer.enter(server, name, password), 'rtmatch');
  [host, guest, fan] = [await enter('veteran'), await enter('new'), await enter('fan', '')];
  const teamOf = (name: string) => server.world.run(() => ownTeam(server.world.accountNamed(name)!));
  const kickoff = server.world.clock.now() + KICKOFF_IN;
  plan = {
    id: '7',
    seed: 1,
    host: teamOf('veteran'),
    guest: teamOf('new'),
    kickoff,
    context: 'final',
    script: TWO_GOALS,
  };
  settled = [];
  // In the place of the cup, which has a timetable of its own.
  vi.spyOn(kinds, 'kindOf').mockImplementation(type => ({
    type,
    settle: match => void settled.push(match),
    find: (_world, id) => (id === plan.id && settled.length === 0 ? plan : undefined),
  }));
});
afterEach(() => void vi.restoreAllMocks());

const wait = (ms: number) => server.world.moveClock(ms);
const join = ({ player }: MatchFollower, matchType = CUP) => player.ask('rtmatch@joinMatch', { matchId: 7, matchType });

function reachPanel(...clients: MatchFollower[]) {
  for (const client of clients) {
    client.startRound();
    client.update();
    client.player.ask('rtmatch@getCd', { frameNum: client.frameNum });
  }
}

function kickOff(...clients: MatchFollower[]) {
  for (const client of clients) join(client);
  wait(KICKOFF_IN);
  for (const { player } of clients) player.ask('rtmatch@reEnterMatch');
  reachPanel(...clients);
}

it('runs without its users, to the result that it has when it is played out', () => {
  plan.script = undefined;
  join(fan);
  expect(fan.player.refusal('rtmatch@reEnterMatch')).toBe('比赛尚未开始');
  wait(KICKOFF_IN + 20 * 60 * SECOND);
  const { score } = playOut({ ...plan, type: CUP, form: settled[0].record.attType });
  expect(settled).toMatchObject([{ score, context: 'final' }]);
  expect(fan.player.pushed('push@matchRoom')).toEqual([
    { update: { eventType: 2 } },
    { update: { eventType: 3, result: score.join(':') } },
  ]);
  expect(fan.player.refusal('rtmatch@reEnterMatch')).toBe('比赛已经结束');
});

it('waits for both users, and then shows all the same frame', () => {
  kickOff(host, guest, fan);
  expect(host.choose(Choice.right)).toBeUndefined();
  const frame = guest.choose(Choice.right);
  expect(frame).toMatchObject({ frameNum: 4, attOpt: Choice.right, defOpt: Choice.right });
  expect(host.pushes()).toEqual([{ event: frame }]);
  expect(fan.pushes()).toEqual([{ event: frame }]);
});

it('takes the left option for a user who lets his time run out, and none from a spectator', () => {
  kickOff(host, guest, fan);
  host.choose(Choice.right);
  fan.choose(Choice.right);
  wait(9 * SECOND);
  expect(host.pushes()).toEqual([]);
  wait(5 * SECOND);
  expect(guest.pushes()).toMatchObject([{ event: { frameNum: 4, attOpt: Choice.right, defOpt: Choice.left } }]);
});

it('does not wait for a user who has left', () => {
  kickOff(host, guest);
  host.choose(Choice.right);
  guest.player.ask('rtmatch@leaveMatch');
  expect(host.pushes()).toMatchObject([{ event: { attOpt: Choice.right } }]);
});

it('waits only once for a user who is there and does not look, until he does', () => {
  join(guest);
  kickOff(host);
  host.choose(Choice.right);
  wait(20 * SECOND);
  expect(host.pushes()).toEqual([]);
  wait(20 * SECOND);
  expect(host.pushes()).toMatchObject([{ event: { attOpt: Choice.right } }]);
  host.player.ask('rtmatch@halfReady');
  expect(host.pushes()).toMatchObject([{ halfTime: { matchId: '7' } }]);
  guest.player.ask('rtmatch@reEnterMatch');
  reachPanel(host);
  expect(host.choose(Choice.right)).toBeUndefined();
  reachPanel(guest);
  expect(guest.choose(Choice.right)).toBeDefined();
});

it('ends the rest when both are ready, and pushes the result with the last frame', () => {
  kickOff(host, guest);
  const bothChoose = () => [host.choose(Choice.left), guest.choose(Choice.left)];
  bothChoose();
  host.pushes();
  expect(host.player.ask('rtmatch@getHalfCd').cd).toBe(30 * SECOND);
  host.player.ask('rtmatch@halfReady');
  expect(host.pushes()).toEqual([]);
  guest.player.ask('rtmatch@halfReady');
  for (const client of [host, guest]) expect(client.pushes()).toMatchObject([{ halfTime: { matchId: '7' } }]);
  reachPanel(host, guest);
  expect(host.player.ask('rtmatch@getMatchResult', { matchId: 7 }).succ).toBe(0);
  bothChoose();
  expect(host.pushes().at(-1)).toMatchObject({ result: { result: '2:0' } });
  expect(guest.player.ask('rtmatch@getMatchResult', { matchId: 7 }).result).toBe('2:0');
  wait(3600 * SECOND);
  expect(settled).toHaveLength(1);
});

it('goes on by itself once its competition has settled it: what shows is what counts', () => {
  const { world } = server;
  const match = () => findLiveMatch(world, CUP, plan.id)!;
  kickOff(host);
  world.run(() => finish(world, match()));
  expect(host.choose(Choice.right)).toBeUndefined();
  wait(10 * SECOND);
  expect(host.pushes()).toMatchObject([{ event: { frameNum: 4 } }]);
  expect(world.run(match).decisions.choices).toEqual({});
});

it('takes one who has given up an attack over the rest, also when that attack then ends sooner', () => {
  Object.assign(plan, { seed: 20, script: { turns: TWO_GOALS.turns, otherwise: { midfield: 'won' } } });
  kickOff(host, guest);
  host.player.ask('rtmatch@halfReady');
  guest.choose(Choice.left);
  guest.player.ask('rtmatch@halfReady');
  wait(60 * SECOND);
  expect(host.pushes()).toMatchObject([{ halfTime: { matchId: '7' } }]);
  expect(host.startRound()).toBeDefined();
});

it('keeps the shot before the rest for a spectator whose line was cut, until he asks for it again', () => {
  kickOff(host, guest, fan);
  fan.player.leave();
  for (const client of [host, guest]) client.choose(Choice.left);
  fan = new MatchFollower(TestPlayer.resume(server, fan.player.sessionId), 'rtmatch');
  for (const { player } of [host, guest]) player.ask('rtmatch@halfReady');
  expect(fan.pushes()).toEqual([]);
  fan.frameNum = 2;
  expect(fan.choose(Choice.left)).toMatchObject({ frameNum: 4, attOpt: Choice.left });
});

it('sends one who has given up an attack nothing more of it, and lets the other one play it on', () => {
  kickOff(host, guest);
  expect(host.startRound()).toBeUndefined();
  expect(guest.choose(Choice.right)).toMatchObject({ attOpt: Choice.left, defOpt: Choice.right });
  expect(host.pushes()).toEqual([]);
});

it('keeps a substitution of the rest when the line-up is looked at again', () => {
  kickOff(host, guest);
  for (const client of [host, guest]) client.choose(Choice.left);
  host.pushes();
  const look = () => host.player.ask('cupMatch@getHalfFormation', { id: 7 }).attTeam;
  const { line, x } = look().members.at(-1)!;
  const [{ playerMemberId }] = host.player.ask('formation@getSubMembers', { line, x }).subMember;
  host.player.ask('formation@changeMember', { formationStr: `${playerMemberId}|${x}|${line}` });
  host.player.ask('cupMatch@saveHalfFormation', { id: 7 });
  const { changeTimes, members } = look();
  expect([changeTimes, members.at(-1)!.playerMemberId]).toEqual([1, playerMemberId]);
});

it('seats one who comes late at the round that is being played, with its score', () => {
  wait(KICKOFF_IN + 23 * SECOND);
  join(host);
  expect(host.player.ask('rtmatch@reEnterMatch')).toMatchObject({ currTurn: 2, hostScore: 1, turnFrameNum: 1 });
  // His client takes the rest first, as the round follows on half time.
  expect(host.player.ask('rtmatch@getHalfCd').cd).toBe(0);
  host.player.ask('rtmatch@halfReady');
  expect(host.pushes()[0].halfTime).toBeDefined();
  reachPanel(host);
  expect(host.choose(Choice.right)?.attOpt).toBe(Choice.right);
});

it('passes chat lines to those in the match only, and keeps strangers out of a ladder match', () => {
  kickOff(host, fan);
  for (const { player } of [host, guest]) player.pushed('push@chat');
  fan.player.ask('matchChat@send', { chatType: ChatType.spCup_danmu, msg: '加油' });
  expect(host.player.pushed('push@chat')).toMatchObject([{ chatSend: { type: ChatType.spCup_danmu, msg: '加油' } }]);
  expect(guest.player.pushed('push@chat')).toEqual([]);
  expect(fan.player.refusal('rtmatch@joinMatch', { matchId: 7, matchType: BattleType.pipei })).toBe('这场比赛不能观战');
});
