import { MathUtil } from '../../../core/util/MathUtil';

/** A number between two others, in tenths, both ends included. */
export const tenthsBetween = (min: number, max: number): number =>
  MathUtil.getRandomInt(Math.round(min * 10), Math.round(max * 10)) / 10;

export const oneOf = <T>(list: readonly T[]): T => list[MathUtil.getRandomInt(0, list.length - 1)];
