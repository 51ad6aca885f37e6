import type { MatchResult } from '../../../src/model/records/match/MatchResult';
import type { BattleType } from '../../../src/names/match/battle';
import type { World } from '../World';
import type { Fixture } from './Fixture';
import type { Finished } from './results';

/** What a feature is told, once, when a match of its kind is over. The teams' ids name their managers. */
export interface Ended<Context> extends Finished {
  world: World;
  /** What the feature has left with the match at its start. */
  context: Context;
}

/** What a feature adds to a result: for all who see it, and for single users where two have played. */
export type Settlement = Partial<MatchResult> & { byPlayer?: Record<string, Partial<MatchResult>> };

/** Pays and books. What it answers is added to the result, and is the reply to "match@endMatch". */
// biome-ignore lint/suspicious/noConfusingVoidType: a kind may have nothing to add
export type Settle<Context> = (match: Ended<Context>) => Settlement | void;

/** A match on the server's clock, as its feature plans it. */
export interface LivePlan<Context> extends Omit<Fixture, 'type'> {
  /** By the world's clock. It may have passed: the match is then as far as it would have come. */
  kickoff: number;
  context: Context;
  /** Users who take part without choosing for a side. */
  partners?: string[];
}

/** The matches of one `BattleType`. `Context` is plain data. */
export interface MatchKind<Context> {
  type: BattleType;
  settle: Settle<Context>;
  /** The match of its timetable that somebody wants to join; nothing when there is none, or when it has its result. */
  find?: (world: World, matchId: string) => LivePlan<Context> | undefined;
}

const kinds = new Map<BattleType, MatchKind<unknown>>();

/** Makes a feature the one that settles a kind of match. Its answer is what `startMatch` and `startLiveMatch` take. */
export function defineMatchKind<Context>(
  type: BattleType,
  settle: Settle<Context>,
  find?: MatchKind<Context>['find'],
): MatchKind<Context> {
  if (kinds.has(type)) throw new Error(`Matches of kind ${type} are settled twice.`);
  const kind = { type, settle, find };
  kinds.set(type, kind as MatchKind<unknown>);
  return kind;
}

export const kindOf = (type: BattleType): MatchKind<unknown> | undefined => kinds.get(type);
