import { beforeEach, expect, it } from 'vitest';
import type { LineupEntry, SubstituteEntry } from '../../../src/model/records/squad/FormationRecord';
import { AttSide } from '../../../src/names/match/BattleConst';
import { Booking } from '../../../src/names/squad/lineup';
import { MatchFollower } from '../../testing/MatchFollower';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import type { Account } from '../../world/Account';
import { runCommand } from '../../world/commands';
import type { Script } from '../../world/match';
import { ownMatchOf } from '../../world/match/running/ownMatch';
import { bookingsOf, setBookings } from '../../world/squad/bookings';
import { lineupOf } from '../../world/squad/lineups';
import { teamOf } from '../../world/squad/teams';
import { MINUTE } from '../../world/time/periods';
import { tipsOf } from '../../world/tips';

const LEAGUE = { type: 2 };
const CUP = { type: 68, args: 22 };
const QUIET: Script = { otherwise: { skills: [] } };
/** The user's backs throw down whoever shoots. */
const ROUGH: Script = {
  turns: Array.from({ length: 10 }, () => ({ attSide: AttSide.right })),
  grants: ['WBBS'],
  otherwise: { skills: ['WBBS'], forwardMarked: true, midfield: 'won', dribble: 'won' },
};

let player: TestPlayer;
let account: Account;

beforeEach(async () => {
  const server = testServer();
  player = await TestPlayer.enter(server, 'veteran');
  account = server.world.accountNamed('veteran')!;
});

const lineup = (): LineupEntry[] => player.ask('formation@getLeagueFormationInfo').attTeam.members;
const carded = (members: Pick<LineupEntry, 'yellowCardNum'>[]) => members.filter(({ yellowCardNum }) => yellowCardNum);
const ban = (key = LEAGUE) => {
  const id = lineupOf(account, key).ids[3];
  account.world.run(() => setBookings(account, key, { [id]: Booking.sentOff }));
  return id;
};

function startLeagueMatch(script: Script) {
  account.world.moveClock(MINUTE);
  player.ask('league@createMatch');
  return account.world.run(() => Object.assign(ownMatchOf(account)!.fixture, { script }));
}

it('lets a card of the league count in its next match, and in no other', () => {
  startLeagueMatch(ROUGH);
  player.ask('match@endMatch');
  const shown = carded(lineup());
  expect(shown).not.toEqual([]);
  expect(carded(teamOf(account.world, account.playerId).members)).toEqual([]);

  const { host } = startLeagueMatch(QUIET);
  expect(carded(host.members)).toHaveLength(shown.filter(entry => entry.yellowCardNum === Booking.booked).length);
  player.ask('match@endMatch');
  expect(carded(lineup())).toEqual([]);
});

it('replaces a suspended player with one tap, and shows him banned among the substitutes', () => {
  const id = ban();
  const { line, x } = lineup().find(({ yellowCardNum }) => yellowCardNum === Booking.sentOff)!;
  expect(carded(player.ask('formation@oneKeyChange').attTeam.members)).toEqual([]);
  const { subMember } = player.ask('formation@getSubMembers', { formationType: 1, line, x });
  expect(subMember.filter((entry: SubstituteEntry) => entry.forbidNum)).toMatchObject([
    { playerMemberId: id, yellowCarNum: Booking.sentOff, forbidNum: 1 },
  ]);
});

it('fields another for a suspended player, who does not come on at half time either', () => {
  const id = ban();
  const turns = [2000, 3000].map(time => ({ time, attSide: AttSide.left }));
  const { host } = startLeagueMatch({ turns, otherwise: { skills: [], midfieldMarked: true, midfield: 'lost' } });
  expect(host.members.map(({ playerMemberId }) => playerMemberId)).not.toContain(id);
  const client = new MatchFollower(player);
  client.startRound();
  client.update();
  const { line, x } = player.ask('formation@getCacheFormationInfo').attTeam.members[3];
  expect(player.refusal('formation@changeMember', { formationStr: `${id}|${x}|${line}` })).toBe('停赛的球员不能上场');
});

it('lets off a club that has only eleven players', async () => {
  const server = testServer();
  await TestPlayer.enter(server, 'new');
  account = server.world.accountNamed('new')!;
  ban();
  expect(server.world.run(() => bookingsOf(account, LEAGUE))).toEqual({});
});

it("warns of a suspended player in the cup's line-up, until he has sat out a match", () => {
  const { world } = account;
  const gm = (param: string) => world.run(() => runCommand('cup', account, world, param));
  const dot = () => world.run(() => tipsOf(account, world).playerCupFormation);
  player.ask('cup2Match@getInfo');
  player.ask('cup2Match@signUp');
  for (const step of ['step', 'step', 'step', 'kickoff']) gm(step);
  ban(CUP);
  expect(dot()).toEqual({ hasTips: true, teamType: expect.any(Number) });
  player.ask('formation@getFormationInfo', CUP);
  expect(player.ask('cup2Match@saveFormation').succ).toBe(0);
  gm('step');
  gm('step');
  player.ask('cup2Match@getInfo');
  expect(dot()).toBeNull();
  player.ask('formation@getFormationInfo', CUP);
  expect(player.ask('cup2Match@saveFormation').succ).toBe(1);
});
