import type { ItemRecord } from './ItemRecord';
import type { RewardRecord } from './RewardRecord';

/** The two prices of a single draw or of ten: in tickets, and in a currency. `currNum` is what the player holds. */
export interface DrawKind {
  itemCost: RewardRecord;
  resCost: RewardRecord;
}

/** What every pool of players tells about prices and counts. */
export interface DrawTerms {
  drawTypes: [single: DrawKind, ten: DrawKind];
  freeTimes: number;
  /** Draws until a player of quality 4, and of quality 5, at the latest. */
  yellowLeftTimes: number;
  redLeftTimes: number;
  dayDrawTimes: number;
  maxDayDrawTimes: number;
  /** Of the whole event; -1 where only the daily cap holds. */
  maxDrawTimes: number;
  drawTimes: number;
}

/** A drawn thing; `type` is a player's position, `style` the way in which a special one plays. */
export type DrawnRecord = RewardRecord & ItemRecord & { style?: number };

/** A prize with its chance from 0 to 1. */
export interface OddsEntry extends ItemRecord {
  prob: number;
  line?: number;
  /** Jerseys: their number, and their skill. */
  action?: string;
  skillName?: string;
}

/** The way to the next rare card, and the rare cards so far with the draws that each took. */
export interface DrawHistory {
  nextRedTimes: number;
  exploreType: { reward: DrawnRecord[]; times: number }[];
}
