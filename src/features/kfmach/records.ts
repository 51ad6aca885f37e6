import type { BannerRecord } from '../../model/records/activities/BannerRecord';
import type {
  CheerCounts,
  GroupMatch,
  RepliesOf,
  ScheduleReply,
  Standings,
  TournamentTeam,
} from '../../model/records/competitions/tournament';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { PastChampion, PastResults, SeasonRecord } from '../../model/records/zone';
import type { ClubConst } from '../../names/society/club';

/** Its `step` is a `LeagueStep`. */
export interface LeagueSeason extends SeasonRecord {
  canSignUp?: boolean;
  clubId: string;
  clubPosition?: ClubConst;
}

/** Its coach player is the manager whose squad plays. */
export interface LeagueTeam extends TournamentTeam {
  pic: string;
  coachPlayerId: string;
  coachPlayerName: string;
}

/** A level from 1 down, and in the second generation its tier. */
export interface Level {
  leagueLv: number;
  leagueGroupLv?: number;
}

/** Only the first generation cheers. */
export interface LeagueMatch extends GroupMatch<LeagueTeam>, Level, Partial<CheerCounts> {
  /** The stage. */
  matchRound: number;
  supportFlag?: boolean;
  guwuReward?: RewardRecord[];
}

export interface LevelTable extends Standings, Omit<Level, 'leagueLv'> {
  maxLeagueLv: number;
}

/** A level of 0 is none, and so is a rank of 0 or -1. */
export interface LeagueResults extends PastResults<Level & { rank: number }> {
  /** Of the first generation only. */
  clubName?: string;
  pic?: string;
}

export interface LeaguePrizes {
  rewardList: { reward: RewardRecord[] }[];
  championRewardList: { reward: RewardRecord[] }[];
}

export interface LeagueChampion extends PastChampion {
  pic: string;
  name: string;
  serverName: string;
}

interface GameReplies {
  getInfo: LeagueSeason;
  getTeamResultInfo: LeagueResults;
  getLeagueRewardInfo: LeaguePrizes;
}

interface MatchReplies {
  getMatchInfo: LeagueMatch;
  getMatchSchedule: ScheduleReply;
  getScoreRankInfo: LevelTable;
}

declare module '../../net/Replies' {
  interface Replies extends RepliesOf<'cl' | 'kl', GameReplies>, RepliesOf<'clm' | 'klm', MatchReplies> {
    'cl@getBannerInfo': BannerRecord;
    'cl@getHistoryChampionInfo': { list: LeagueChampion[] };
    'cl@support': { reward: RewardRecord[] };
  }
}
