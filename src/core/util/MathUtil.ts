import { RandomUtil } from './RandomUtil';

export class MathUtil {
  /** `a` at 0, `b` at 1. */
  static lerp(a: number, b: number, t: number): number {
    return a + (b - a) * t;
  }

  /** Both ends included. */
  static getRandomInt(min: number, max: number): number {
    return RandomUtil.nextInt(min, max);
  }
}
