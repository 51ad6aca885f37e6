import type { LineState, StageKind } from '../../../names/competitions/stages';
import type { RewardRecord } from '../RewardRecord';

/** A stage on the page of its chapter. */
export interface StageEntry {
  id: number;
  /** 0 locked, 1 unlocked. */
  state: number;
  star: number;
  /** The team level that it needs. */
  minLv: number;
  /** Key of the opponent's kit. */
  clothes: string;
  /** Shown only in the prologue. */
  name: string;
}

/** A chapter of the campaign; 0 is the prologue of the alternative tutorial. */
export interface ChapterRecord {
  id: number;
  name: string;
  /** The highest chapter that the player has reached. */
  maxPowerId: number;
  armyList: StageEntry[];
}

/** The stars of one chapter. */
export interface ChapterStars {
  id: number;
  star: number;
  maxStar: number;
}

/** What storms are paid with. */
export interface StormMeans {
  stormItemNum: number;
  /** The first record has the diamonds that one costs, and in `currNum` those that the player has. */
  stormCost: RewardRecord[];
}

/** All that a stage offers. */
export interface StageRecord extends StormMeans {
  star: number;
  /** Energy for one attempt. */
  cost: number;
  /** Attempts left today, or `UNLIMITED`. */
  attTimes: number;
  attType: StageKind;
  /** The opponent and his badge. */
  teamName: string;
  pic: string;
  /** `prob` is the chance from 0 to 1. */
  reward: (RewardRecord & { prob: number })[];
  canQuickAtt: boolean;
  freeQuickAttTimes: number;
  /** The price of a sweep beyond the free ones. */
  quickAttCost: number;
}

/** A stage that drops a material. */
export interface StageLine {
  armyId: number;
  reward: RewardRecord[];
  star: number;
  state: LineState;
  attTimes: number;
  cost: number;
}

/** The stars that are gathered towards calls. */
export interface StarCollection {
  starNum: number;
  /** Of the next call. */
  price: number;
  /** Calls that can be made now. */
  canTimes: number;
  /** Calls up to the large one, which is counted. */
  bigTimes: number;
  allStarNum: number;
}

/** The first list is what the player is shown. */
interface Drops {
  drop: RewardRecord[][];
}

declare module '../../../net/Replies' {
  interface Replies {
    'power@getPowerInfo': ChapterRecord;
    'power@getPowerList': { powerList: ChapterStars[] };
    'power@getArmyInfo': StageRecord;
    'power@quickAtt': Drops;
    'power@stormAtt': Drops;
    'bag@getBreakItemInfo': StormMeans & { itemInfo: StageLine[] };
    'bag@getItemInfo': RewardRecord;
    'cardShop@getPowerInfo': StarCollection;
    'cardShop@callStar': { reward: RewardRecord[] };
  }
}
