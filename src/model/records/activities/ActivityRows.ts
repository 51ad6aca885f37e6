import type { StepKind } from '../../../names/activities/activity';
import type { PackRecord } from '../money/PackRecord';
import type { PayInfo } from '../money/PayInfo';
import type { RewardRecord } from '../RewardRecord';
import type { TaskRecord, TaskState } from '../TaskRecord';

/** The milliseconds that an activity has left. Where its details don't say, its entry in the list does. */
export interface Timed {
  leftTime?: number;
}

/** A day, a step or a goal with what it gives. */
export interface RewardRow {
  state: TaskState;
  reward: RewardRecord[];
}

/** One reward a day. */
export interface DayRowInfo extends Timed {
  detailInfo: RewardRow[];
}

/** A pack of a chain. Its states: locked, open, taken. */
export interface StepPack extends RewardRow {
  id: number;
  type: StepKind;
  cost: number;
  payInfo?: PayInfo | null;
  /** Days until it can open. */
  remainDay?: number | null;
}

/** Rewards for the money paid while an activity runs; `request` is the amount to reach. */
export interface RechargeLadder extends Timed {
  rechargeNum: number;
  eventRechargeList: (RewardRow & { intro: string; request: number })[];
}

/** Packs of which so many purchases bring a grand prize. */
export interface LinkedPacks extends Timed {
  packList: PackRecord[];
  process: number;
  maxProcess: number;
  /** A picture stands for it where the server does not say what it is. */
  grandPrize?: RewardRecord[] | null;
}

/** A step of a track of rising scores. */
export interface PointStep extends RewardRow {
  request: { curr: number; target: number };
}

/** Levels of a score, the tasks that raise it, and packs. */
export interface ScoreInfo extends LinkedPacks {
  /** By rising score. The last one gives the grand prize, and its `curr` is the player's score. */
  processTaskList: PointStep[];
  taskList: Omit<TaskRecord, 'id'>[];
}

/** A day that says which it is, from 1. */
export type NumberedDay = RewardRow & { day: number };
