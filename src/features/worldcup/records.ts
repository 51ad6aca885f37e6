import type {
  CupMatchReplies,
  PlacePrize,
  QualifierMatch,
  RepliesOf,
} from '../../model/records/competitions/tournament';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { PastResults, PastSeason } from '../../model/records/zone';
import type { Stage } from '../../names/competitions/tournament';
import type { LadderState, SelectionStep, WorldStep, WorldTeamType } from '../../names/competitions/worldCup';
import type { ServerInfo } from '../../net/connection/ServerInfo';

/** What the entry hands to every screen of the world event. Times are milliseconds. */
export interface WorldCupInfo {
  /** The edition. */
  matchId: number;
  step: WorldStep;
  matchServerInfo: ServerInfo;
  startTime: number;
  endTime: number;
  currMatchType: Stage;
  signRewardInfo: { rewardFlag: number; reward: RewardRecord[] };
  serverList: { serverName: string }[];
  guessPoint: number;
}

/** A manager as the event's lists show him. */
export interface Manager {
  playerId: string;
  name?: string | null;
  avatar?: string | null;
  serverName: string;
}

export interface Champion {
  playerInfo: Manager;
  countryName: string;
  countryPic: string;
}

export interface Country {
  countryId: number;
  name: string;
  pic: string;
  signNum: number;
}

export interface SignUpRound {
  round: number;
  /** Until its sign-up closes. */
  cd: number;
  hasSignUp: number;
  countryInfo?: Pick<Country, 'countryId' | 'pic'> | null;
  countryList: Country[];
  /** Those who want to play for the user's country. */
  signList?: (Manager & { battlePoint: number; rank: number })[] | null;
}

export interface SignUpInfo {
  roundList: SignUpRound[];
}

/** A round for which the user has signed up. */
export interface SelectionRound {
  round: number;
  step: SelectionStep;
  state: LadderState;
  countryName: string;
  pic: string;
  myRank?: number | null;
  totalPlayerNum: number;
  qualifyMatchTime: number;
  matchList?: QualifierMatch[] | null;
}

export interface SelectionInfo {
  roundList: SelectionRound[];
}

export type Qualifier = Manager & { pic?: string | null; countryName: string };

export interface Qualifiers {
  roundList: { countryList?: Qualifier[] | null }[];
}

/** Where the cup's page opens: the round of the knockout, and the user's place in its first one. */
export interface CupInfo {
  teamType: WorldTeamType;
  round?: number | null;
  group?: number | null;
}

export interface Placing extends PastSeason {
  /** 0 while there is no placing. */
  type?: number | null;
  rank: number;
}

declare module '../../net/Replies' {
  interface Replies extends RepliesOf<'wcup', CupMatchReplies> {
    'worldCup@getInfo': WorldCupInfo;
    'worldCup@getHistoryChampionInfo': { list: Champion[] };
    'worldCup@signUp': { reward?: RewardRecord[] | null };
    'worldCup@getResultInfo': PastResults<Placing>;
    'worldCup@getRewardInfo': { rewardList: PlacePrize[] };
    'worldCup@getGuessReward': { reward: RewardRecord[] };
    'wcup@getSignUpInfo': SignUpInfo;
    'wcup@getQualifyInfo': SelectionInfo;
    'wcup@getQualifyFinalInfo': Qualifiers;
    'wcup@getInfo': CupInfo;
  }
}
