import type { GuessReward, GuessStep, MatchState, RoomEvent, Side } from '../../../names/competitions/tournament';
import type { Events } from '../../../names/Events';
import type { Replay } from '../match/MatchRecord';
import type { RewardRecord } from '../RewardRecord';
import type { ChatHistory } from '../society/ChatPayload';
import type { FormationRecord } from '../squad/FormationRecord';

/** Whether a side has cheered for a match, and what that brings it. */
export interface CheerInfo {
  canGuwu: number;
  guwuFlag: number;
  /** A key, "=" and a fraction. */
  guwuEffect: string;
}

/** One side of a match between servers. Its emblem is `countryPic`, `role` or `pic`, whichever it has. */
export interface TournamentTeam {
  id: string;
  playerId: string;
  isSelf: number;
  name: string;
  serverId: number;
  serverName: string;
  battlePoint: number;
  role?: string;
  /** A role string, or the key of a flag. */
  pic?: string;
  countryPic?: string;
  countryName?: string;
  fifaInfo?: { name: string } | null;
  guwuInfo?: CheerInfo | null;
}

/** A match with a kickoff. Times are milliseconds. */
export interface TournamentMatch<Team extends TournamentTeam = TournamentTeam> {
  id: string;
  round: number;
  matchState: MatchState;
  matchTime: number;
  /** What was left until kickoff when the reply was made. */
  cd?: number | null;
  /** The kickoff by the device's clock; noted by the client. */
  deadline?: number;
  /** "2:1", or "2:2;4:3" after a shoot-out. */
  result?: string;
  reportId?: string;
  winSide?: Side;
  attTeam: Team;
  defTeam: Team;
}

/** In a knockout, a match's place within the round, from 1; else the group in which it is played. */
export interface Grouped {
  group: number;
}

/** A line of a table. */
export interface StandingRecord {
  name: string;
  serverId: number;
  wins: number;
  evens: number;
  fails: number;
  goals: number;
  fumbles: number;
  points: number;
  isSelf: number;
}

/** A table, the leader first. */
export interface Standings {
  teamRankList: StandingRecord[];
}

/** The user's next match in a group or a league, or else his last one. */
export interface GroupMatch<Team extends TournamentTeam = TournamentTeam> extends TournamentMatch<Team>, Standings {
  reward: RewardRecord[];
}

export type BracketMatch = TournamentMatch & Grouped;

/** One page of a bracket. */
export interface BracketReply {
  matchList?: BracketMatch[] | null;
  nextMatchTime?: number | null;
}

export type ScoredTeam = TournamentTeam & { score?: number; spotScore?: number | null };

export interface ScheduleRow {
  round: number;
  group?: number;
  state: MatchState;
  matchTime: number;
  attTeam: ScoredTeam;
  defTeam: ScoredTeam;
}

/** Groups and leagues answer `results`, knockouts `matchList`. */
export interface ScheduleReply {
  results?: ScheduleRow[] | null;
  matchList?: ScheduleRow[] | null;
}

/** A match in which two ranks of a ladder are at stake. The host has the better one. */
export interface QualifierMatch {
  id: string;
  round: number;
  state: MatchState;
  hostRank: number;
  guestRank: number;
  hostTeam?: TournamentTeam | null;
  guestTeam?: TournamentTeam | null;
  result?: string;
  reportId?: string;
}

/** What all have staked on the two sides, and the odds. */
export interface GuessShares {
  hostPoints: number;
  guestPoints: number;
  hostRatio: number;
  guestRatio: number;
}

/** The match that can be bet on. `cd` is what is left of the step. */
export interface GuessRecord {
  matchInfo?: (Omit<TournamentMatch, 'matchTime'> & { guessTime: number }) | null;
  guessInfo: GuessShares & { step: GuessStep; cd: number; rewardState: GuessReward; guessSide: Side };
}

export interface GuessPoll {
  guessInfo: GuessShares;
  cd: number;
}

/** A bet that the user has made. */
export interface BetRecord {
  matchInfo: Omit<TournamentMatch, 'id'>;
  guessInfo: { guessSide: Side; guessPoints: number; winNum?: number | null; ratio?: number | null };
}

export interface BetRecords {
  recordList?: BetRecord[] | null;
}

/** How often the members of two clubs have cheered. An effect is a key, "=" and a percentage. */
export interface CheerCounts {
  hostInspireNum: number;
  guestInspireNum: number;
  hostEffect: string;
  guestEffect: string;
}

/** What those are told who wait for a match. */
export interface RoomUpdate extends Partial<CheerCounts> {
  eventType: RoomEvent;
  result?: string;
}

/** What a place in a cup brings. */
export interface PlacePrize {
  rank: number;
  reward: RewardRecord[];
}

/** What the match server of every cup answers. */
export interface CupMatchReplies {
  getMatchInfo: GroupMatch & Grouped;
  getScoreRankInfo: Standings;
  getMatchSchedule: ScheduleReply;
  getCSchedule: ScheduleReply;
  getCFinalInfo: BracketReply;
  getGuessInfo: GuessRecord;
  refreshGuessInfo: GuessPoll;
  getGuessFormation: FormationRecord;
  getGuessRecord: BetRecords;
}

/** Replies by their whole commands, for each of the modules that answer them. */
export type RepliesOf<Module extends string, Answers> = {
  [Name in keyof Answers & string as `${Module}@${Name}`]: Answers[Name];
};

declare module '../../../net/Replies' {
  interface Replies {
    getReport: Replay;
    'matchChat@getInfo': Pick<ChatHistory, 'msgs'>;
    'push@matchRoom': { update: RoomUpdate };
    'push@guessPoint': { event: { reward: RewardRecord[] } };
  }
}

declare module '../../../core/events/EventArguments' {
  interface EventArguments {
    [Events.Event_SPCup_RefreshGuessPoint]: number;
    [Events.Event_WorldCup_RefreshGuessPoint]: number;
  }
}
