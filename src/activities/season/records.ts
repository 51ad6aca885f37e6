import type { Timed } from '../../model/records/activities/ActivityRows';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';

/** The pool that a place of the association wins. */
export interface WonPool {
  cardShopName: string;
  cardShopIntro: string;
}

export interface NoteGroup {
  typeName: string;
  /** The lines of a `content` are joined by ";". */
  list: { title: string; content: string }[];
}

export interface SeasonResultsInfo extends Timed, Partial<WonPool> {
  serverRank: number;
  playerRank: number;
  serverPlayerRank: number;
  cardShop?: number | null;
  reward?: RewardRecord[] | null;
  closeTime?: number | null;
  mergeServerName?: string[] | null;
  tab1: NoteGroup[];
  tab2: NoteGroup[];
  tab3?: NoteGroup[] | '' | null;
}

export interface Stage {
  stage: number;
  stageName: string;
  /** One of `StageState`. */
  state: number;
  leftTime: number;
  taskList: TaskRecord[];
  /** Up to two notes, and what their buttons show; both joined by ";". */
  openIntro?: string | null;
  openPreview?: string | null;
}

/** What the players within a place get, or those beyond it. */
export interface Bracket {
  rank: number;
  maxCallTimes: number;
  freeCallTimes: number;
}

export interface SeasonPrize extends WonPool {
  rankList: (Bracket & { reward: RewardRecord[] })[];
}

export interface Contestant {
  /** -1 without a place. */
  rank: number;
  value: number;
  playerId: string;
  playerName?: string | null;
  serverName?: string | null;
  avatar?: string | null;
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.SeasonResults]: SeasonResultsInfo;
  }
  interface Replies {
    'hegemony@getInfo': { hegemonyList: Stage[] };
    'hegemony@doneTask': { reward: RewardRecord[] };
    'hegemony@getRankInfo': { rankInfo: { pic: string; name: string; serverName: string; value: number }[] };
    'hegemony@getSeasonReward': { seasonList: SeasonPrize[]; playerRank: number; serverRank: number };
    'hegemony@getPlayerRankInfo': { rankInfo: Contestant[]; myRank: Contestant };
    'hegemony@getSeasonPlayerReward': Bracket & WonPool;
  }
}
