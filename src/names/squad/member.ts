/** Position of a football player, from goalkeeper to forward. */
export enum MemberPosType {
  menjiang = 0,
  houwei = 1,
  houyao = 2,
  qianyao = 3,
  qianfeng = 4,
}

/** State of a card in a list that is chosen from. */
export enum CardState {
  select1 = 0,
  select2 = 1,
  select3 = 2,
  select = 3,
  empty = 5,
  hasOn = 11,
  appoint = 12,
}

/** The strong foot: left, right or both. */
export type Foot = 'L' | 'R' | 'B';

/** A place on the pitch: line 0 (goal) to 4 (attack), column 0 (right) to 17 (left). */
export interface Slot {
  line: number;
  x: number;
}

/** The goalkeeper's column, which suits either foot. */
export const MIDDLE_COLUMN = 9;

/** The season of special cards, which have a badge of their own. */
export const SPECIAL_SEASON = 99;
