import type { MatchId } from '../../../../src/model/records/match/MatchRecord';
import type { BattleType } from '../../../../src/names/match/battle';
import { defineSlice } from '../../Owner';
import type { World } from '../../World';
import type { Play } from '../Play';
import type { Running } from './Running';
import type { Seat } from './Seat';

/** A match on the server's clock. Its plays can be had up to the first decision that is still open. */
export interface LiveMatch extends Running {
  kickoff: number;
  isUnderWay: boolean;
  /** All decisions before this play are closed, and `since` is when it began. */
  open: number;
  since: number;
  /** Of the open decision: the sides whose users have been shown their countdown, and when the last of those ends. */
  asked: number[];
  deadline?: number;
  /** The sides that are ready to go on after the open break. */
  ready: number[];
  /** The sides that have let a decision pass without a look at it, until they ask again. */
  silent?: number[];
  /** The users who take part, with or without a side to choose for. */
  players: string[];
  /** The users who have joined and not left. */
  present: string[];
  /** Those who have been on the pitch in person, or were called to it. */
  entered: string[];
  /** Those who know how it has ended. */
  informed?: string[];
  /** When the match next has to be looked at. */
  wakeAt?: number;
}

/** Where a user is, of all live matches. */
export interface Visit {
  key?: string;
  seat?: Seat;
  /** What the client is to be told of: the close of the decision that it shows, or the end of the rest, however far that is. */
  awaits?: 'decision' | 'break';
}

export const liveMatches = defineSlice<Record<string, LiveMatch>>('liveMatches', () => ({}));
export const visitOf = defineSlice<Visit>('liveVisit', () => ({}));

/** Competitions number their matches each by itself. */
export const keyOf = (type: BattleType, id: MatchId): string => `${type} ${id}`;

export const keyOfMatch = ({ fixture }: LiveMatch): string => keyOf(fixture.type, fixture.id);

/** The users who are there and can be reached. */
export const audienceOf = (world: World, { present }: LiveMatch) =>
  present.flatMap(id => world.account(id) ?? []).filter(({ link }) => link);

/** The play that the open decision leads to; the number of plays when none is left. */
export function pendingOf({ open }: LiveMatch, plays: Play[]): number {
  const index = plays.findIndex(({ kind }, i) => i >= open && (kind === 'answer' || kind === 'break'));
  return index < 0 ? plays.length : index;
}

/** About how long clients show a play of each kind, in milliseconds. */
const SHOWN: Record<Play['kind'], number> = { opening: 3000, update: 2000, answer: 2000, break: 3000 };
const PER_SIGHT = 800;

export const durationOf = (play: Play): number => SHOWN[play.kind] + PER_SIGHT * play.shows.length;

/** When a play that is not before the open ones is about to be shown. */
export const timeOf = ({ open, since }: LiveMatch, plays: Play[], index: number): number =>
  plays.slice(open, index).reduce((time, play) => time + durationOf(play), since);
