import type { MatchRecord } from '../../../../src/model/records/match/MatchRecord';
import type { MatchResult } from '../../../../src/model/records/match/MatchResult';
import { FuncId } from '../../../../src/names/FuncId';
import { AttSide } from '../../../../src/names/match/BattleConst';
import { Choice } from '../../../../src/names/match/battle';
import type { Account } from '../../Account';
import { opponentFor } from '../../bots/strangers';
import { isFunctionOpen } from '../../functions';
import { defineSlice } from '../../Owner';
import type { Team } from '../../squad/Team';
import { ownTeam } from '../../squad/teams';
import { type Fixture, undecided } from '../Fixture';
import type { MatchKind } from '../kinds';
import { playOut } from '../results';
import { tellMissed } from './missed';
import { CHOICE_TIME, choose, playsOf, type Running, settle } from './Running';
import { breakOf, type FrameRequest, locate, newSeat, type Seat, serve } from './Seat';

/** A match that waits for its one user, who is its host. */
export interface OwnMatch extends Running {
  seat: Seat;
  /** Until when the choice before a play can be made, once its countdown has been asked for. */
  countdown?: { play: number; until: number };
}

/** What a feature says about a match. The user's main line-up plays, unless it names another `host`. */
export interface MatchPlan<Context> extends Omit<Fixture, 'id' | 'type' | 'seed' | 'host'> {
  host?: Team;
  seed?: Fixture['seed'];
  context: Context;
}

/** A match that nobody asks about for so long has been left. */
const PATIENCE = 60 * 60_000;
/** What a choice may come after its countdown has run out. */
const GRACE = 3000;

const slice = defineSlice<{ started: number; askedAt: number; match?: OwnMatch }>('match', () => ({
  started: 0,
  askedAt: 0,
}));

/** The user's latest match, also when it is over. */
export const ownMatchOf = (account: Account): OwnMatch | undefined => slice(account).match;

export const finishOwnMatch = (account: Account, match: OwnMatch): MatchResult =>
  settle(account.world, match, [[account.playerId, AttSide.left]]);

/**
 * Plays out and settles a match that the user has left. Features call it before they look at what he has achieved;
 * `silentFor` spares one that was asked about in the last so many milliseconds.
 */
export function settleLeftMatch(account: Account, silentFor = 0): void {
  const { match, askedAt } = slice(account);
  if (match && account.world.clock.now() - askedAt >= silentFor) finishOwnMatch(account, match);
}

/** The same for a match whose user is not there to see its end. */
export function finishUnseen(account: Account, match: OwnMatch): void {
  const isNews = !match.result;
  const result = finishOwnMatch(account, match);
  if (isNews) tellMissed(account, match, result);
}

/** Forgets the user's latest match. One that is not over counts for nothing. */
export function dropOwnMatch(account: Account): void {
  slice(account).match = undefined;
}

function settleWhenLeft(account: Account, { seat }: OwnMatch): void {
  const { world } = account;
  world.at(slice(account).askedAt + PATIENCE, () => {
    const { match, askedAt } = slice(account);
    if (match?.seat.matchId !== seat.matchId || match.result) return;
    if (world.clock.now() < askedAt + PATIENCE) settleWhenLeft(account, match);
    else if (account.link) finishOwnMatch(account, match);
    else finishUnseen(account, match);
  });
}

/** An id that no other match has. */
export const newMatchId = (account: Account): string => `${account.playerId}-${++slice(account).started}`;

/** Makes a match the user's running one. */
export function beginOwnMatch(account: Account, running: Running): MatchRecord {
  settleLeftMatch(account);
  const match = { ...running, seat: newSeat(running.fixture.id) };
  Object.assign(slice(account), { match, askedAt: account.world.clock.now() });
  settleWhenLeft(account, match);
  return playOut(match.fixture, match.decisions).record;
}

/** Fills in what a plan leaves open. Clients take no rest before that function is open. */
export const fixtureFor = (
  account: Account,
  plan: Omit<MatchPlan<unknown>, 'context'> & Pick<Fixture, 'type'>,
): Fixture => {
  const host = plan.host ?? ownTeam(account);
  return {
    noHalfTime: !isFunctionOpen(account, FuncId.BattleMiddleRest),
    ...plan,
    id: newMatchId(account),
    seed: plan.seed ?? account.world.random(),
    host,
    guest: opponentFor(account.world, host, plan.guest),
  };
};

/** Starts a match of the user. Answers the reply to the request that creates it. */
export function startMatch<Context>(account: Account, kind: MatchKind<Context>, plan: MatchPlan<Context>): MatchRecord {
  const { context, ...rest } = plan;
  const fixture = fixtureFor(account, { ...rest, type: kind.type });
  return beginOwnMatch(account, { fixture, decisions: undecided(), stake: { context } });
}

/** Pushes the frame that is asked for, unless the match has none such. */
export function serveOwnFrame(account: Account, match: OwnMatch, request: FrameRequest, choice = Choice.left): boolean {
  const { seat, countdown } = match;
  const now = account.world.clock.now();
  slice(account).askedAt = now;
  const plays = playsOf(match);
  const index = locate(seat, plays, request);
  if (index === undefined) return false;
  const play = plays[index];
  const isOpen = play.kind === 'answer' && index === seat.next && !match.result;
  const isLate = countdown?.play === index && now > countdown.until + GRACE;
  if (isOpen) choose(match, index, play, AttSide.left, isLate ? Choice.left : choice);
  serve(account, seat, isOpen ? playsOf(match) : plays, index, request.frameNum);
  return true;
}

/** Milliseconds that are left for the open choice. */
export function ownCountdown({ world }: Account, match: OwnMatch): number {
  const now = world.clock.now();
  if (match.countdown?.play !== match.seat.next) match.countdown = { play: match.seat.next, until: now + CHOICE_TIME };
  return Math.max(0, match.countdown.until - now);
}

/** Ends the break that the user is in, with the line-up that he has made in it. */
export function endOwnBreak(account: Account, match: OwnMatch, team: Team | undefined): void {
  const index = breakOf(match.seat, playsOf(match));
  if (index === undefined) return;
  if (team && index === match.seat.next && !match.result) match.decisions.lineups[index] = { [AttSide.left]: team };
  serve(account, match.seat, playsOf(match), index, match.seat.lastFrameNum);
}
