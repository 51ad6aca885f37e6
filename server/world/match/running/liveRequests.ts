import type { MatchResult } from '../../../../src/model/records/match/MatchResult';
import { Choice } from '../../../../src/names/match/battle';
import type { Account } from '../../Account';
import type { Team } from '../../squad/Team';
import { type LiveMatch, pendingOf, type Visit, visitOf } from './LiveMatch';
import { advance, closingTime, resultFor, serveLive, timeLimitOf } from './liveClock';
import { join, visitedMatch } from './liveMatches';
import { choose, playsOf, sideOf } from './Running';
import { breakOf, type FrameRequest, locate, type Seat } from './Seat';

/** A user who follows a live match. */
export interface Watcher {
  account: Account;
  match: LiveMatch;
  seat: Seat;
}

/** Whoever asks about the match that he has entered is there, whatever he has said before. */
export function watcherOf(account: Account): Watcher | undefined {
  const match = visitedMatch(account);
  const { seat } = visitOf(account);
  if (!match || !seat) return undefined;
  join(account, match);
  advance(account.world, match);
  return { account, match, seat };
}

/** He is told as soon as the open decision closes, which may be now. */
function wait({ account, match }: Watcher, awaits: Visit['awaits']): void {
  visitOf(account).awaits = awaits;
  advance(account.world, match);
}

/** Pushes the frame that is asked for, now or once both sides have chosen. Answers false when there is none such. */
export function serveLiveFrame(watcher: Watcher, request: FrameRequest, choice = Choice.left): boolean {
  const { account, match, seat } = watcher;
  const plays = playsOf(match);
  const index = locate(seat, plays, request);
  if (index === undefined) return false;
  const pending = pendingOf(match, plays);
  if (index < pending) {
    serveLive(account, match, plays, index, request.frameNum);
    return true;
  }
  // Who has given up an attack takes the default in it, and asks for the next one until that has begun.
  const isShown = index === pending;
  const play = plays[pending];
  const side = sideOf(match, account.playerId);
  if (side && play.kind === 'answer') choose(match, pending, play, side, isShown ? choice : Choice.left);
  wait(watcher, isShown ? 'decision' : undefined);
  return true;
}

/** Milliseconds left for the decision that the client shows; a player's time begins when he first asks. */
export function liveCountdown(watcher: Watcher): number {
  const { account, match, seat } = watcher;
  const { world } = account;
  const plays = playsOf(match);
  const index = pendingOf(match, plays);
  if (seat.next !== index || index === plays.length) return 0;
  const now = world.clock.now();
  const limit = timeLimitOf(plays[index]);
  const side = sideOf(match, account.playerId);
  if (side && !match.asked.includes(side)) {
    match.asked.push(side);
    match.deadline = now + limit;
  }
  const until = match.deadline ?? closingTime(world, match, plays, index);
  wait(watcher, 'decision');
  return Math.min(limit, Math.max(0, until - now));
}

/** Keeps a player's line-up for the end of the open break. Answers false when that is over. */
export function saveLiveLineup({ account, match, seat }: Watcher, team: Team): boolean {
  const plays = playsOf(match);
  const side = sideOf(match, account.playerId);
  if (!side || plays[seat.next]?.kind !== 'break' || seat.next !== pendingOf(match, plays)) return false;
  match.decisions.lineups[seat.next] = { ...match.decisions.lineups[seat.next], [side]: team };
  return true;
}

/** The client is ready for the second half. */
export function endLiveBreak(watcher: Watcher): void {
  const { account, match, seat } = watcher;
  const plays = playsOf(match);
  const index = breakOf(seat, plays);
  if (index === undefined) return;
  if (index < pendingOf(match, plays)) return serveLive(account, match, plays, index, seat.lastFrameNum);
  const side = sideOf(match, account.playerId);
  if (side && !match.ready.includes(side)) match.ready.push(side);
  seat.next = Math.max(seat.next, index);
  wait(watcher, 'break');
}

/** The result, once nothing is left to decide. */
export function liveResult({ account, match }: Watcher): MatchResult | undefined {
  const plays = playsOf(match);
  return pendingOf(match, plays) === plays.length ? resultFor(account, match) : undefined;
}
