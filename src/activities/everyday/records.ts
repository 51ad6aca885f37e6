import type { DayRowInfo, RewardRow, Timed } from '../../model/records/activities/ActivityRows';
import type { Price, RewardRecord } from '../../model/records/RewardRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import type { SupplyState } from '../../names/activities/supply';
import type { TaskState } from '../../names/TaskState';

export interface SignInfo extends DayRowInfo {
  currDay: number;
}

/** One of the three times of a day at which energy is given. */
export interface SupplySlot {
  state: SupplyState;
  reward: RewardRecord[];
  /** Of claiming it after its time. */
  cost: Omit<Price, 'currNum'>[];
}

export interface SupplyInfo extends Timed {
  rewardList: SupplySlot[];
  /** The slots' times, joined by ";". */
  openTime: string;
  /** Energy that was missed and can be bought back. */
  backReward?: RewardRecord[] | null;
  backCost?: Omit<Price, 'currNum'>[] | null;
  /** Negative when no level gives more. */
  nextAddEnergyVip: number;
  nextVipEnergy: number;
  now: number;
}

/** Day 0 marks a milestone of the score. The last reward of a day's task is its score. */
export type RushTask = Omit<TaskRecord, 'id'> & { day: number };

export interface SevenRushInfo extends Timed {
  taskList: RushTask[];
  currDay: number;
  currScore: number;
  endTime: number;
  now: number;
}

export interface MorenInfo extends Timed {
  /** `isPayRequest`: its amounts are money. */
  taskInfo: (TaskRecord & { request: { isPayRequest?: boolean } })[];
  bigReward: RewardRecord[];
  bigRewardState: TaskState;
}

/** Eleven players, and a step for each further one who is owned. */
export interface CollectionTab {
  memberInfo: { memberId: number; pic: string; name: string; have: boolean }[];
  collectInfo: (RewardRow & { needNum: number })[];
  currNum: number;
}

export interface CollectionInfo extends Timed {
  tabInfo: CollectionTab[];
}

/** One that is about a player of the squad names him. */
export type ChallengeTask = Omit<TaskRecord, 'id'> & { playerMemberId?: number | null };

export interface TimedChallengeInfo extends Timed {
  bigPackReward: RewardRecord[];
  /** 1 once the big pack is paid. */
  state: number;
  taskList: ChallengeTask[];
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.Sign]: SignInfo;
    [ActivityId.Supply]: SupplyInfo;
    [ActivityId.SevenRush]: SevenRushInfo;
    [ActivityId.Moren]: MorenInfo;
    [ActivityId.Collection]: CollectionInfo;
    [ActivityId.timedChallenge]: TimedChallengeInfo;
  }
}
