export enum ChestState {
  empty = 0,
  locked = 1,
  unlocking = 2,
  ready = 3,
}

/** The `shopType` of goods that never come back. */
export const NEVER_RENEWED = 4;
