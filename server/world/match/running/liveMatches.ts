import type { MatchId, RunningMatch } from '../../../../src/model/records/match/MatchRecord';
import { BattleType, MatchForm, traitsOf } from '../../../../src/names/match/battle';
import { demand, refuse } from '../../../net/Refusal';
import type { Account } from '../../Account';
import { opponentFor } from '../../bots/strangers';
import type { Team } from '../../squad/Team';
import type { World } from '../../World';
import { undecided } from '../Fixture';
import { kindOf, type LivePlan, type MatchKind } from '../kinds';
import type { FrameBody, Play, Played } from '../Play';
import { playOut } from '../results';
import { keyOf, keyOfMatch, type LiveMatch, liveMatches, pendingOf, timeOf, visitOf } from './LiveMatch';
import { advance } from './liveClock';
import { type Running, sideOf } from './Running';
import { newSeat } from './Seat';

/** The match as it stands now, for as long as it is kept. */
export function findLiveMatch(world: World, type: BattleType, id: MatchId): LiveMatch | undefined {
  const match = liveMatches(world.shared)[keyOf(type, id)];
  if (match) advance(world, match);
  return match;
}

/** Puts a match on the server's clock. In the kinds with a spectator bar there is a rest; in the others clients have none. */
export function beginLiveMatch(
  world: World,
  type: BattleType,
  plan: Omit<LivePlan<unknown>, 'context'>,
  stake?: Running['stake'],
): LiveMatch {
  const { kickoff, partners = [], ...rest } = plan;
  const against = (own: Team, other: Team) => (world.account(own.id) ? opponentFor(world, own, other) : other);
  const sides = { host: against(rest.guest, rest.host), guest: against(rest.host, rest.guest) };
  const fixture = { form: MatchForm.timed, noHalfTime: !traitsOf(type).live, ...rest, ...sides, type };
  const players = [fixture.host.id, fixture.guest.id, ...partners].filter(id => world.account(id));
  // Matches that can't be watched have no room to be joined in: their players are called in at once, and count as there.
  const called = traitsOf(type).watchable ? [] : players;
  const clock = { kickoff, isUnderWay: false, open: 0, since: kickoff, asked: [], ready: [] };
  const attendance = { players, present: [], entered: [...called] };
  const match: LiveMatch = { fixture, decisions: undecided(), stake, ...clock, ...attendance };
  liveMatches(world.shared)[keyOfMatch(match)] = match;
  for (const id of called) join(world.account(id)!, match);
  advance(world, match);
  return match;
}

/** Starts a match that runs with or without its users. A second call for the same id changes nothing. */
export function startLiveMatch<Context>(
  world: World,
  { type }: MatchKind<Context>,
  plan: LivePlan<Context>,
): LiveMatch {
  const { context, ...rest } = plan;
  return findLiveMatch(world, type, plan.id) ?? beginLiveMatch(world, type, rest, { context });
}

/** The match that a user has joined last. */
export function visitedMatch(account: Account): LiveMatch | undefined {
  const { key } = visitOf(account);
  return key === undefined ? undefined : liveMatches(account.world.shared)[key];
}

/** From now on the match does not wait for him. */
export function leave(account: Account): void {
  const match = visitedMatch(account);
  if (!match) return;
  match.present = match.present.filter(id => id !== account.playerId);
  advance(account.world, match);
}

/** Joining twice is harmless, and tells that he is awake. */
export function join(account: Account, match: LiveMatch): void {
  const key = keyOfMatch(match);
  if (visitOf(account).key !== key) {
    leave(account);
    Object.assign(visitOf(account), { key, seat: undefined, awaits: undefined });
  }
  if (!match.present.includes(account.playerId)) match.present.push(account.playerId);
  match.silent = match.silent?.filter(side => side !== sideOf(match, account.playerId));
}

/** Clients join a cup's group matches under the kind of its knockout. */
const GROUP_KINDS: Partial<Record<BattleType, BattleType>> = {
  [BattleType.SPCup_taotai]: BattleType.SPCup_xiaozu,
  [BattleType.SPCup_taotai2]: BattleType.SPCup_xiaozu2,
  [BattleType.WorldCup_taotai]: BattleType.WorldCup_xiaozu,
};

function findOrStart(world: World, type: BattleType, id: string): LiveMatch | undefined {
  const kind = kindOf(type);
  const running = findLiveMatch(world, type, id);
  const plan = running ? undefined : kind?.find?.(world, id);
  return running ?? (kind && plan && startLiveMatch(world, kind, plan));
}

/** Joins a match by its id; one of a timetable begins to exist with this. */
export function joinLiveMatch(account: Account, type: BattleType, id: string): void {
  const { world, playerId } = account;
  const match =
    findOrStart(world, type, id) ?? findOrStart(world, GROUP_KINDS[type] ?? type, id) ?? refuse('比赛不存在或已经结束');
  demand(!match.result, '比赛不存在或已经结束');
  demand(traitsOf(type).watchable || match.players.includes(playerId), '这场比赛不能观战');
  join(account, match);
}

/** The opening of the round or of the kick that is being shown now. */
function currentOpening(match: LiveMatch, plays: Play[], now: number): number {
  const pending = pendingOf(match, plays);
  const hasBegun = (index: number) => index < pending && (index < match.open || timeOf(match, plays, index) <= now);
  const begun = plays.flatMap((play, i) => (play.kind === 'opening' && play.standing && hasBegun(i) ? [i] : []));
  return begun.at(-1) ?? 0;
}

function reviseRecord(record: Played['record'], { matchTurns, attPlayers = [] }: FrameBody): void {
  record.turns = matchTurns?.turns ?? record.turns;
  const members = [...record.attTeam.member, ...record.defTeam.member];
  for (const { id, lineInfo } of attPlayers)
    if (lineInfo) Object.assign(members.find(member => member.id === id) ?? {}, lineInfo);
}

/** The match's record with the line-ups and the rounds that hold at a play. */
function recordAt({ record, plays }: Played, index: number): Played['record'] {
  for (const play of plays.slice(0, index)) {
    if (play.kind !== 'break') reviseRecord(record, play.frame);
    const changes = play.kind === 'break' ? play.record : play.frame.autoChangeInfo;
    if (!changes) continue;
    const { attTeam, defTeam, ...rounds } = changes;
    Object.assign(record, rounds);
    Object.assign(record.attTeam, attTeam);
    Object.assign(record.defTeam, defTeam);
  }
  return record;
}

/** The user's own match that is not over, if he has one. */
export const liveMatchOfPlayer = ({ world, playerId }: Account): LiveMatch | undefined =>
  Object.values(liveMatches(world.shared)).find(
    match => match.isUnderWay && !match.result && match.players.includes(playerId),
  );

/** Seats a user in the match that he has joined, or else in his own, where it stands now. */
export function enterLiveMatch(account: Account): RunningMatch {
  const { world, playerId } = account;
  for (const match of Object.values(liveMatches(world.shared))) advance(world, match);
  const visited = visitedMatch(account);
  const match = (visited?.result ? undefined : visited) ?? liveMatchOfPlayer(account) ?? refuse('比赛已经结束');
  demand(match.isUnderWay, '比赛尚未开始');
  join(account, match);
  if (match.players.includes(playerId) && !match.entered.includes(playerId)) match.entered.push(playerId);
  const played = playOut(match.fixture, match.decisions);
  const index = currentOpening(match, played.plays, world.clock.now());
  Object.assign(visitOf(account), { seat: newSeat(match.fixture.id, index), awaits: undefined });
  advance(world, match);
  const opening = played.plays[index];
  return {
    formationInfo: recordAt(played, index),
    ...(opening.kind === 'opening' && opening.standing),
    turnFrameNum: 1,
  };
}
