import type { RewardRecord } from '../../model/records/RewardRecord';
import type { Refund } from '../../model/records/squad/GrowthRecord';
import type { TaskState } from '../../names/TaskState';

interface Entry {
  name: string;
  pic: string;
  quality: number;
  /** Of its frame and tag. */
  showQuality: number;
  star: number;
  sp: number;
  /** 0 for none, 99 for the special one. */
  season: number;
  /** It has been owned. */
  unlock: boolean;
  canReward: boolean;
  rewardScore: number;
}

export type PlayerEntry = Entry & { memberId: number; memberType: number };
export type CoachEntry = Entry & { id: number; coachId: number };
export type HandbookEntry = PlayerEntry | CoachEntry;

/** Where the score stands between two levels. */
interface Standing {
  currLv: number;
  currScore: number;
  nextLvScore: number;
}

export interface PlayerHandbook extends Standing {
  handbookList: PlayerEntry[];
  maxLv: number;
  lastLvNeedScore: number;
  /** 1 while a level's reward waits. */
  hasReward: number;
}

export interface CoachHandbook {
  handbookList: CoachEntry[];
  /** Talent points. */
  item: RewardRecord;
  talentTotalLv: number;
}

export interface ScoreLevel {
  needScore: number;
  state: TaskState;
  reward: RewardRecord[];
}

export interface ScoreLadder extends Standing {
  /** The lowest first. */
  scoreRewardList: ScoreLevel[];
}

declare module '../../net/Replies' {
  interface Replies {
    'member@getHandbookList': PlayerHandbook;
    'member@getHandbookReward': Refund;
    'member@getHandbookRewardList': ScoreLadder;
    'member@getScoreReward': Refund;
    'coachHb@getInfo': CoachHandbook;
    'coachHb@getReward': Refund;
  }
}
