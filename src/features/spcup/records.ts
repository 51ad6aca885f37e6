import type { BannerRecord } from '../../model/records/activities/BannerRecord';
import type {
  BracketReply,
  CupMatchReplies,
  PlacePrize,
  QualifierMatch,
  RepliesOf,
  ScheduleReply,
} from '../../model/records/competitions/tournament';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { PastChampion, PastResults, SeasonRecord } from '../../model/records/zone';
import type { CupType, QualifierKind, QualifierState, ResultKind } from '../../names/competitions/cup';
import type { Lacking } from '../../net/Replies';

/** Its `step` is a `CupStep`. */
export interface CupEntry extends SeasonRecord {
  /** The user's place among those who have signed up. */
  rank: number;
  guessPoint: number;
}

/** `step` is 1 in the groups; `group` is the user's place in the first round of the knockout. */
export interface CupInfo {
  step: number;
  round?: number;
  group?: number;
}

export interface CupProgress {
  /** The cup that the user plays in; 0 for none. */
  teamType: CupType | 0;
  championCupInfo: CupInfo;
  associationCupInfo: CupInfo;
}

export type CupQualifier = QualifierMatch & { matchType: QualifierKind };

export interface QualifierRecord {
  state: QualifierState;
  /** The `CupStep`. */
  step: number;
  myRank?: number | null;
  totalPlayerNum: number;
  qualifyMatchTime: number;
  qualifySwapMatchTime: number;
  matchList?: CupQualifier[] | null;
}

/** A manager in a list of ranks; -1 is none. */
export interface RankedManager {
  rank: number;
  playerId: string;
  playerName: string;
  avatar?: string | null;
  serverName?: string;
}

export type SignedUp = RankedManager & { rankValue?: number | null };

export interface SignUpRanking {
  rankInfo: SignedUp[];
  myRank: SignedUp;
}

/** The second generation tells his name as `name`. */
export type Qualified = Lacking<RankedManager, 'playerName'> & {
  name?: string;
  teamType: number;
  battlePoint?: number | null;
};

export interface FinalRanking {
  hasFinalRank: boolean;
  /** Servers may leave it out until then. */
  rankList?: Qualified[] | null;
}

export interface CupChampion extends PastChampion {
  playerInfo: { avatar: string; name: string; serverName: string };
}

export interface CupResult {
  type?: ResultKind;
  rank: number;
}

export interface CupPrizes {
  championCupRewardList: PlacePrize[];
  associationCupRewardList: PlacePrize[];
  round4ChampionCupRewardList?: PlacePrize[];
  round4AssociationCupRewardList?: PlacePrize[];
}

interface GameReplies {
  getInfo: CupEntry;
  getQualifyInfo: QualifierRecord;
  getQualifyFinalRank: FinalRanking;
  getResultInfo: PastResults<CupResult>;
  getRewardInfo: CupPrizes;
  getGuessReward: { reward: RewardRecord[] };
}

interface MatchReplies extends CupMatchReplies {
  getInfo: CupProgress;
  getASchedule: ScheduleReply;
  getAFinalInfo: BracketReply;
}

declare module '../../net/Replies' {
  interface Replies extends RepliesOf<'cupMatch' | 'cup2Match', GameReplies>, RepliesOf<'cup' | 'cup2', MatchReplies> {
    'cupMatch@getBannerInfo': BannerRecord;
    'cupMatch@getHistoryChampionInfo': { list: CupChampion[] };
    'cup2Match@getQualifyRankInfo': SignUpRanking;
  }
}
