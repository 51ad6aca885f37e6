import type { MatchResult } from '../../../../src/model/records/match/MatchResult';
import { AttSide } from '../../../../src/names/match/BattleConst';
import { Choice, Outcome } from '../../../../src/names/match/battle';
import { count } from '../../progress/counters';
import type { World } from '../../World';
import type { Decisions, Fixture } from '../Fixture';
import { kindOf, type Settlement } from '../kinds';
import type { Answer } from '../Play';
import { type Finished, playOut, resultRecord } from '../results';

/** A match that has begun, as it is saved. Its plays are simulated anew whenever they are needed. */
export interface Running {
  fixture: Fixture;
  decisions: Decisions;
  /** What its feature has left with it. Absent on a friendly, which nobody settles. */
  stake?: { context: unknown };
  /** There once it is settled. */
  result?: MatchResult;
  byPlayer?: Settlement['byPlayer'];
}

/** Milliseconds for a choice, where time is limited. */
export const CHOICE_TIME = 10_000;

export const playsOf = ({ fixture, decisions }: Running) => playOut(fixture, decisions).plays;

/** The side that a user chooses for. He only watches the rest of a match that has been settled before its end. */
export function sideOf({ fixture, result }: Running, playerId: string): AttSide | undefined {
  if (result) return undefined;
  if (fixture.host.id === playerId) return AttSide.left;
  return fixture.guest.id === playerId ? AttSide.right : undefined;
}

/**
 * The first choice counts. Clients also send a skill that can't be used now. It comes to a plain play: the one whose gain its
 * player can see.
 */
export function choose({ decisions }: Running, index: number, play: Answer, side: AttSide, choice: Choice): void {
  decisions.choices[index] ??= {};
  decisions.choices[index][side] ??= play.offered[side].includes(choice) ? choice : Choice.right;
}

function countDeeds(world: World, { score, outcome }: Finished, players: [id: string, side: AttSide][]): void {
  for (const [id, side] of players) {
    const account = world.account(id);
    if (!account) continue;
    count(account, 'matchPlayed');
    count(account, 'goalScored', score[side - 1]);
    if (outcome === (side === AttSide.left ? Outcome.won : Outcome.lost)) count(account, 'matchWon');
  }
}

/** Ends the match as it stands, and pays for it if that has not been done. `players` have taken part in person. */
export function settle(world: World, match: Running, players: [id: string, side: AttSide][]): MatchResult {
  if (match.result) return match.result;
  const finished = playOut(match.fixture, match.decisions);
  // Noted first: the feature may start the next match as it settles this one.
  match.result = resultRecord(finished);
  if (!match.stake) return match.result;
  countDeeds(world, finished, players);
  const { byPlayer, ...more } =
    kindOf(match.fixture.type)?.settle({ ...finished, world, context: match.stake.context }) ?? {};
  match.byPlayer = byPlayer;
  return Object.assign(match.result, more);
}
