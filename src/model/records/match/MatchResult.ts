import type { Outcome } from '../../../names/match/battle';
import type { RewardRecord } from '../RewardRecord';
import type { MatchId } from './MatchRecord';

/** A division of a ladder. */
export interface RankInfo {
  rank: number;
  rankName: string;
  rankPic: string;
  rankPicNum: number;
}

/** What a match has changed on the ranked or the matchmaking ladder. */
export interface LadderProgress {
  repeatWinTimes: number;
  point: number;
  beforePoint: number;
  afterPoint: number;
  needPoint: number;
  nextNeedPoint: number;
  maxRank: number;
  /** -1: not ranked. */
  beforeRankNo: number;
  afterRankNo: number;
  beforeRankInfo: RankInfo;
  afterRankInfo: RankInfo;
}

/** What a league match has changed in the club's fans. */
export interface FansProgress {
  oldFansNum: number;
  newFansNum: number;
  oldFansLv: number;
  newFansLv: number;
  nextFansNum: number;
  oldNextFansNum: number;
  maxFansLv: number;
}

/** What a hot match has earned. */
export interface HotPoints {
  armyPoint: number;
  winScoreNum: number;
  winScorePoint: number;
}

/** How a match has ended. */
export interface MatchResult extends Partial<LadderProgress & FansProgress & HotPoints> {
  matchId: MatchId;
  /** The user's outcome. In live kinds the goals of host and guest: "2:1", or "2:2;4:3" after a shoot-out. */
  result: Outcome | string;
  /** 0 to 3. */
  star?: number;
  /** Of a stage: how many more stars it has than before. */
  addStar?: number;
  hostScore?: number;
  guestScore?: number;
  hostSpotScore?: number;
  guestSpotScore?: number;
  reward?: RewardRecord[];
}

/** The reply to "match@endMatch", with what the match and its gateway add for the feature that has started it. */
export interface MatchEnd {
  reward?: RewardRecord[];
  win?: boolean;
  leagueResult?: MatchResult;
  armyId?: number;
  /** Where the result screen's button leads. */
  gotoStr?: string;
  closeMissionDetail?: boolean;
}
