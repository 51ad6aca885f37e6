import { platform } from '../../engine/platform/current';

type FieldKind = 'year' | 'month' | 'day' | 'hour' | 'minute' | 'second' | 'millisecond';

interface Field {
  kind: FieldKind;
  start: number;
  width: number;
}

type Element = Field | string;

/** The longest form of a field comes first. */
const FIELDS: [string, FieldKind][] = [
  ['yyyy', 'year'],
  ['MM', 'month'],
  ['M', 'month'],
  ['dd', 'day'],
  ['d', 'day'],
  ['HH', 'hour'],
  ['H', 'hour'],
  ['mm', 'minute'],
  ['m', 'minute'],
  ['ss', 'second'],
  ['s', 'second'],
  ['fff', 'millisecond'],
  ['ff', 'millisecond'],
  ['f', 'millisecond'],
];

/** Dates on the device's clock. A day or a week may be named by any moment in it; weeks begin on Monday. */
export class DateUtil {
  static readonly WEEK_MS = 604800000;
  static readonly DAY_MS = 86400000;
  static readonly HOUR_MS = 3600000;
  static readonly MINUTE_MS = 60000;
  static readonly SEC_MS = 1000;

  /** Patterns that have been worked out. */
  static readonly formatCache = new Map<string, Element[]>();

  static format(date: Date, pattern: string): string {
    const values = fieldsOf(date);
    return compiled(pattern)
      .map(element =>
        typeof element === 'string' ? element : String(values[element.kind]).padStart(element.width, '0'),
      )
      .join('');
  }

  /** What the pattern leaves out is as it is now. */
  static parse(text: string, pattern = 'yyyy-MM-dd HH:mm:ss'): Date {
    const values = fieldsOf(new Date(platform().clock.now()));
    for (const element of compiled(pattern))
      if (typeof element !== 'string')
        values[element.kind] = Number.parseInt(text.slice(element.start, element.start + element.width), 10);
    const { year, month, day, hour, minute, second, millisecond } = values;
    return new Date(year, month - 1, day, hour, minute, second, millisecond);
  }

  static parseTimestamp(timestamp: number): Date {
    return new Date(timestamp);
  }

  static getDayStart(day: Date | number): Date {
    return new Date(new Date(day).setHours(0, 0, 0, 0));
  }

  static getDayEnd(day: Date | number): Date {
    return new Date(new Date(day).setHours(23, 59, 59, 999));
  }

  static getWeekStart(day: Date | number): Date {
    return moved(DateUtil.getDayStart(day), -daysSinceMonday(day));
  }

  static getWeekEnd(day: Date | number): Date {
    return moved(DateUtil.getDayEnd(day), 6 - daysSinceMonday(day));
  }

  /** Rounded, so that a change to summer time costs no day. */
  static calcDays(a: Date | number, b: Date | number): number {
    return whole((DateUtil.getDayStart(b).getTime() - DateUtil.getDayStart(a).getTime()) / DateUtil.DAY_MS);
  }

  static isSameDay(a: Date | number, b: Date | number): boolean {
    return DateUtil.calcDays(a, b) === 0;
  }

  static calcWeeks(a: Date | number, b: Date | number): number {
    return whole((DateUtil.getWeekStart(b).getTime() - DateUtil.getWeekStart(a).getTime()) / DateUtil.WEEK_MS);
  }

  static isSameWeek(a: Date | number, b: Date | number): boolean {
    return DateUtil.calcWeeks(a, b) === 0;
  }

  /** 0 for Sunday to 6 for Saturday. */
  static getWeek(date: Date): number {
    return date.getDay();
  }
}

/** The pattern's fields and literal characters, worked out once. */
function compiled(pattern: string): Element[] {
  const known = DateUtil.formatCache.get(pattern);
  if (known) return known;
  const elements: Element[] = [];
  for (let at = 0; at < pattern.length; ) {
    const field = FIELDS.find(([form]) => pattern.startsWith(form, at));
    if (!field && pattern[at] === 'y') throw new Error('unsupport date format');
    elements.push(field ? { kind: field[1], start: at, width: field[0].length } : pattern[at]);
    at += field ? field[0].length : 1;
  }
  DateUtil.formatCache.set(pattern, elements);
  return elements;
}

function fieldsOf(date: Date): Record<FieldKind, number> {
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
    second: date.getSeconds(),
    millisecond: date.getMilliseconds(),
  };
}

function daysSinceMonday(day: Date | number): number {
  return (new Date(day).getDay() + 6) % 7;
}

function moved(date: Date, days: number): Date {
  date.setDate(date.getDate() + days);
  return date;
}

/** Without the negative zero that rounding can leave. */
function whole(value: number): number {
  return Math.round(value) + 0;
}
