import { platform } from '../../engine/platform/current';

const LETTERS = 'abcdefghijklmnopqrstuvwxyz';

/** Random numbers and strings, drawn from the platform's generator. */
export class RandomUtil {
  static readonly WORDS = [...LETTERS, ...LETTERS.toUpperCase(), ...'0123456789'];

  private static curSign = 1;

  static nextDouble(): number {
    return platform().random();
  }

  /** A whole number from `min` to `max`, both included; with one argument, from 0 to it. */
  static nextInt(min: number, max?: number): number {
    if (max === undefined) return RandomUtil.nextInt(0, min);
    return min + Math.floor(RandomUtil.nextDouble() * (max - min + 1));
  }

  static nextBoolean(): boolean {
    return RandomUtil.nextInt(1) === 0;
  }

  static pick<T>(list: readonly T[]): T {
    return list[RandomUtil.nextInt(list.length - 1)];
  }

  static randomStr(length: number): string {
    return Array.from({ length }, () => RandomUtil.pick(RandomUtil.WORDS)).join('');
  }

  /** -1 and 1 in turn. All callers share the one alternation. */
  static getChangeSign(): number {
    RandomUtil.curSign = -RandomUtil.curSign;
    return RandomUtil.curSign;
  }
}
