import type { RewardRecord } from '../../model/records/RewardRecord';

export enum ChestType {
  green = 1,
  blue = 2,
  purple = 3,
  yellow = 4,
  red = 5,
}

/** The express chests that wait, and the way to the next bonus chest. */
export interface ChestInfo {
  /** By `ChestType`, from the lowest. */
  chestInfo: { num: number }[];
  /** Of the bonus chest. */
  chestType: ChestType;
  chestProgress: number;
  chestMaxProgress: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'structure@getChestInfo': ChestInfo;
    'structure@openChestExpress': { reward: RewardRecord[] };
    'structure@receiveChestExpress': { reward: RewardRecord[]; chestType: ChestType };
  }
}
