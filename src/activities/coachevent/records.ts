import type { PointStep, Timed } from '../../model/records/activities/ActivityRows';
import type { PackRecord } from '../../model/records/money/PackRecord';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { CoachView } from '../../model/records/squad/CoachRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';

/** A candidate, and how far the talks with him have come. */
export interface CoachProgress extends Omit<CoachView, 'id' | 'star' | 'lv' | 'overlapNum' | 'coachGroupIndex'> {
  title: string;
  /** The points of a round, and those made in this one. */
  hp: number;
  currHp: number;
  round: number;
  /** From 0 to 1. */
  process: number;
}

export interface CoachEventInfo extends Timed {
  coachId: number;
  progressInfo: CoachProgress[];
  freeTimes: number;
  freeLeftTime: number;
  itemNum: number;
  /** Of the `type` 1 are the daily ones. */
  taskList: TaskRecord[];
  packList: PackRecord[];
}

export interface Talk {
  multiple: number;
  finalAtt: number;
  reward: RewardRecord[];
  /** The coach; `have` is 0 when he is new to the club. */
  bigReward?: (RewardRecord & { have: number })[] | null;
}

export interface TalkReply {
  list: Talk[];
  pointReward?: RewardRecord[] | null;
  startProgress: number;
  endProgress: number;
  startRound: number;
  endRound: number;
}

/** A place that nobody has taken has no player, and says what it needs. */
export interface LeaderboardEntry {
  rank: number;
  playerId?: string | null;
  playerName?: string;
  badge?: string;
  rankValue?: number;
  needRankValue?: number;
}

export interface NegotiationInfo extends Timed {
  leftTime: number;
  taskList: PointStep[];
  myRank: LeaderboardEntry;
  rankInfo: LeaderboardEntry[];
  /** `rankNo` is the last place of a tier. */
  rankReward: { rankNo: number; needScore: number; reward: RewardRecord[] }[];
  minNeedScore: number;
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.Coach]: CoachEventInfo;
    [ActivityId.Coach2]: CoachEventInfo;
    [ActivityId.Coach3]: CoachEventInfo;
    [ActivityId.CoachTanPanLeader]: NegotiationInfo;
  }
}
