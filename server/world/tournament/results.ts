import { type Finished, type Fixture, playOut } from '../match';
import { defineSlice, type Owner } from '../Owner';

/** One season of one competition. A private league's owner is its user; any other's is `world.shared`. */
export interface Edition {
  owner: Owner;
  name: string;
  season: number;
}

/** What is kept of a match. `outcome` is the host's, and a shoot-out counts for it. */
export type Result = Pick<Finished, 'score' | 'spotScore' | 'outcome'>;

const SEASONS_KEPT = 2;

/** By competition, season and match. */
const results = defineSlice<Record<string, Record<number, Record<string, Result>>>>('tournaments', () => ({}));

/** The result of a match, if it has one. */
export const keptResult = ({ owner, name, season }: Edition, matchId: string): Result | undefined =>
  results(owner)[name]?.[season]?.[matchId];

/** For `settle`, of a match that users have played or watched. The first result of a match stands. */
export function keepResult({ owner, name, season }: Edition, matchId: string, match: Result): Result {
  const all = results(owner);
  all[name] ??= {};
  const seasons = all[name];
  for (const old of Object.keys(seasons).map(Number)) if (old <= season - SEASONS_KEPT) delete seasons[old];
  seasons[season] ??= {};
  seasons[season][matchId] ??= { score: match.score, spotScore: match.spotScore, outcome: match.outcome };
  return seasons[season][matchId];
}

/** The result of a match that is due. It is played when first asked for: only then are its teams made. */
export const resultOf = (edition: Edition, matchId: string, fixture: () => Omit<Fixture, 'id' | 'seed'>): Result =>
  keptResult(edition, matchId) ??
  keepResult(
    edition,
    matchId,
    playOut({ id: matchId, seed: [edition.name, edition.season, matchId].join(), ...fixture() }),
  );
