import { MathUtil } from '../../../core/util/MathUtil';

/** A number between two others, in tenths, both ends included. */
export const tenthsBetween = (min: number, max: number): number =>
  MathUtil.getRandomInt(Math.round(min * 10), Math.round(max * 10)) / 10;
