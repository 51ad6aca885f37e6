import type { Replay } from '../../../src/model/records/match/MatchRecord';
import type { MatchResult } from '../../../src/model/records/match/MatchResult';
import { MatchForm, Outcome, traitsOf } from '../../../src/names/match/battle';
import { type Decisions, type Fixture, undecided } from './Fixture';
import type { Played } from './Play';
import { simulate } from './simulate';

/** A match that is over. */
export interface Finished extends Played {
  fixture: Fixture;
  /** With the fixture, all that is needed to play it again. */
  decisions: Decisions;
  /** For the host; a shoot-out counts. A drill is won by scoring, or by conceding no more than its fixture allows. */
  outcome: Outcome;
}

function outcomeOf({ record, score, spotScore = [0, 0] }: Played, { mayConcede = 0 }: Fixture): Outcome {
  if (record.attType === MatchForm.untilGoal) return score[0] > 0 ? Outcome.won : Outcome.lost;
  if (record.attType === MatchForm.attacks && !record.needShootout)
    return score[1] > mayConcede ? Outcome.lost : Outcome.won;
  const lead = score[0] - score[1] || spotScore[0] - spotScore[1];
  return lead === 0 ? Outcome.draw : lead > 0 ? Outcome.won : Outcome.lost;
}

/** Plays a match that nobody watches, or the rest of one: what has not been decided, the sides decide themselves. */
export function playOut(fixture: Fixture, decisions: Decisions = undecided()): Finished {
  const played = simulate(fixture, decisions);
  return { ...played, fixture, decisions, outcome: outcomeOf(played, fixture) };
}

/** "2:1", or "2:2;4:3" after a shoot-out. */
export const scoreText = ({ score, spotScore }: Pick<Played, 'score' | 'spotScore'>): string =>
  spotScore ? `${score.join(':')};${spotScore.join(':')}` : score.join(':');

/** What every kind tells of its end. */
export function resultRecord(match: Finished): MatchResult {
  const { fixture, score, spotScore, outcome } = match;
  return {
    matchId: fixture.id,
    result: traitsOf(fixture.type).live ? scoreText(match) : outcome,
    hostScore: score[0],
    guestScore: score[1],
    hostSpotScore: spotScore?.[0],
    guestSpotScore: spotScore?.[1],
  };
}

/** The number that a client asks with for each frame: one more than before, and another for a choice. */
function framesOf({ plays, fixture }: Finished): Replay['events'] {
  let frameNum = 0;
  return plays.flatMap(play => {
    if (play.kind === 'break') return [];
    frameNum += play.kind === 'answer' ? 2 : 1;
    return [{ ...play.frame, matchId: fixture.id, frameNum }];
  });
}

/** A match as clients replay it. `more` is what its kind adds to the result. */
export const report = (match: Finished, more: Partial<MatchResult> = {}): Replay => ({
  initData: match.record,
  events: framesOf(match),
  halfData: match.plays.flatMap(play => (play.kind === 'break' ? [play.record] : [])),
  result: { ...resultRecord(match), ...more },
});
