import { parseArguments } from '../../src/net/frame/argumentText';
import { demand, refuse } from './Refusal';

interface Range {
  min?: number;
  max?: number;
}

export const BAD_ARGUMENT = '请求参数有误';

/** What scripts send when they have no value: an unfilled place, or the word for nothing. */
const NOTHING = new Set(['', '{}', 'undefined', 'null', 'NaN']);

/** A request's arguments. Each reading checks its value, and refuses the request when it is none of the kind. */
export class Arguments<Key extends string = string> {
  private readonly values: Record<string, string>;

  constructor(text: string) {
    this.values = parseArguments(text);
  }

  has(key: Key): boolean {
    return !NOTHING.has(this.values[key] ?? '');
  }

  /** The value as it was typed, empty when there is none. */
  text(key: Key, { min = 0, max = 10_000 }: Range = {}): string {
    const value = this.values[key] ?? '';
    demand(value.length >= min && value.length <= max, BAD_ARGUMENT);
    return value;
  }

  int(key: Key, { min = 0, max = Number.MAX_SAFE_INTEGER }: Range = {}): number {
    const text = this.values[key] ?? '';
    const value = Number(text);
    demand(/^-?\d+$/.test(text) && value >= min && value <= max, BAD_ARGUMENT);
    return value;
  }
}

/** The tab, tier or option that a request names by its place, from 1. */
export const atPlace = <T>(list: readonly T[], place: string): T => list[Number(place) - 1] ?? refuse(BAD_ARGUMENT);
