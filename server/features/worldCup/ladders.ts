import { BattleType } from '../../../src/names/match/battle';
import { AUTO_PLAYED } from '../../../src/names/squad/lineup';
import { kickoffOf, type Meeting, meetingId, outcomeOf, type Rules } from '../../world/tournament';
import type { World } from '../../world/World';
import { calendar, editionOf } from './calendar';
import { type Candidate, type Place, placesOf, signUpsOf } from './signUps';

/** The selection of one country. Its last challenges the one above him, the winner the next, and so on to the top. */
export interface Ladder extends Place {
  /** The strongest first. */
  candidates: Candidate[];
  /** Those whose sides are known. The `group` of a match is the rank that it is played for. */
  meetings: Meeting<Candidate>[];
  winner?: Candidate;
}

function rulesOf(world: World, season: number): Rules<Candidate> {
  const { type, halves } = AUTO_PLAYED.worldcup_ruwei;
  return {
    edition: editionOf(world, season),
    type: BattleType.worldcup_ruwei,
    lineup: { type, args: halves[0] },
    secondHalf: { type, args: halves[1] },
    shootout: true,
  };
}

function climb(rules: Rules<Candidate>, place: Place, candidates: Candidate[], kickoff: number): Ladder {
  const meetings: Meeting<Candidate>[] = [];
  let climber = candidates.at(-1);
  for (let rank = candidates.length - 1; rank > 0 && climber; rank--) {
    const id = meetingId(rules.edition, 's', place.countryId, rank);
    const round = meetings.length + 1;
    meetings.push({ id, rules, kickoff, round, group: rank, host: candidates[rank - 1], guest: climber });
    climber = outcomeOf(meetings[round - 1])?.winner;
  }
  return { ...place, candidates, meetings, winner: climber };
}

/** All ladders of an edition, by round. Who has won one is struck from those of later rounds. */
export function laddersOf(world: World, season: number): Ladder[] {
  const rules = rulesOf(world, season);
  const kickoffs = calendar.rounds(world, season, 'selection').map(kickoffOf);
  const signUps = signUpsOf(world, season);
  const chosen = new Set<string | undefined>();
  return placesOf(season).map(place => {
    const users = signUps.filter(({ id, countryId }) => countryId === place.countryId && !chosen.has(id));
    const candidates = [...place.rivals, ...users].sort((a, b) => b.power - a.power);
    const ladder = climb(rules, place, candidates, kickoffs[place.round - 1]);
    chosen.add(ladder.winner?.id);
    return ladder;
  });
}

export const isIn = ({ candidates }: Ladder, playerId: string): boolean => candidates.some(({ id }) => id === playerId);

/** The match in which a candidate has dropped out. */
export const defeatOf = ({ meetings }: Ladder, playerId: string): Meeting<Candidate> | undefined =>
  meetings.find(meeting => outcomeOf(meeting)?.loser.id === playerId);

/** His rank at the start until the ladder has been played, and then the one that he has reached. */
export function rankIn(ladder: Ladder, playerId: string): number {
  if (ladder.winner?.id === playerId) return 1;
  return (defeatOf(ladder, playerId)?.group ?? ladder.candidates.findIndex(({ id }) => id === playerId)) + 1;
}
