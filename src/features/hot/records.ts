import type { RewardRecord } from '../../model/records/RewardRecord';
import type { ArmyState } from '../../names/competitions/clubArmy';
import type { TaskState } from '../../names/TaskState';

/** An opposing team of a region. */
export interface Army {
  id: number;
  name: string;
  /** Its second word is the key of a flag. */
  pic: string;
  /** Points for a win, and for each goal of its margin. */
  passPoint: number;
  scorePoint: number;
  /** For the first win. */
  reward: RewardRecord[];
  rewardState: TaskState;
  state: ArmyState;
  openDay: number;
}

export interface ScoreReward {
  id: number;
  point: number;
  reward: RewardRecord[];
  state: TaskState;
}

/** One region of the challenge. */
export interface PowerPage {
  id: number;
  name: string;
  /** 0 on the first page. */
  prePowerId: number;
  maxPowerId: number;
  fightTimes: number;
  maxFightTimes: number;
  point: number;
  armyList: Army[];
  /** At least two, at even steps. */
  pointRewardList: ScoreReward[];
}

declare module '../../net/Replies' {
  interface Replies {
    'clubArmy@getPowerInfo': PowerPage;
    'clubArmy@getPointReward': { reward: RewardRecord[] };
  }
}
