import { RandomUtil } from './RandomUtil';

export class MathUtil {
  /** `a` at 0, `b` at 1. */
  static lerp(a: number, b: number, t: number): number {
    return a + (b - a) * t;
  }

  /** How far a value has come from one mark to the next, from 0 to 1. */
  static shareOfWay(value: number, from: number, to: number): number {
    return to > from ? Math.min(1, Math.max(0, (value - from) / (to - from))) : 1;
  }

  /** Both ends included. */
  static getRandomInt(min: number, max: number): number {
    return RandomUtil.nextInt(min, max);
  }
}
