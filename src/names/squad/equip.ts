/** The tabs of the equipment screen. All but the first share the forge. */
export enum equipForge {
  break = 1,
  star = 2,
  decompose = 3,
  num = 4,
}

export const EQUIP_DRAW_TAB = 0;

/** From this quality on, pieces have stars and breaks. */
export const FORGED_QUALITY = 5;

/** Only pieces of this quality can change their number. */
export const BEST_QUALITY = 6;

export const MOST_DECOMPOSED = 50;

/** The chance of a break that cannot fail, in percent. */
export const CERTAIN = 100;

export enum EquipPool {
  purple = 1,
  yellow = 2,
  red = 3,
}

/** `freeLeftTime` while there is nothing to wait for. */
export const NO_WAIT = -1;

/** Whether a list of positions like "1,2" has this one. */
export const fitsPosition = (positions: string, type: number): boolean => positions.split(',').includes(String(type));
