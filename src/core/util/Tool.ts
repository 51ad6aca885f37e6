import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import { getText } from '../text/LanguageMgr';
import { DateUtil } from './DateUtil';
import { charNumArray, weekdayKeys } from './texts/charNumArray';
import { clockText, durationText, largestUnitText, longText, pad2, shortClockText } from './texts/durationTexts';
import { numberFormat } from './texts/numberFormat';

interface Point {
  x: number;
  y: number;
}

const MEGABYTE = 1024 * 1024;

/** Above all texts of durations, dates and numbers. All times are milliseconds; an empty text means that nothing is shown. */
export class Tool {
  /** Text keys of the numerals 0 to 39. */
  static readonly charNumArray = charNumArray;

  /** Asks, then ends a friendship. As `clickRole`, it is put in by the layer that has the windows. */
  static delFriend: (player: { name: string; playerId: string }, onDone?: () => void) => void;
  /** Opens a player's detail, with buttons for friendship and chat. */
  static clickRole: (player: { playerId: string }, withButtons?: boolean) => void;

  static ms2DHM = (ms: number): string => durationText('ms2DHM', ms);
  /** Only the largest unit. */
  static ms2DHM2 = (ms: number): string => durationText('ms2DHM2', ms);
  static ms2DH = (ms: number): string => durationText('ms2DH', ms);
  /** The countdown that most screens show. */
  static ms2DHM3 = (ms: number): string => durationText('ms2DHM3', ms);
  static ms2DHM4 = (ms: number): string => durationText('ms2DHM4', ms);
  static ms2DHM5 = (ms: number): string => durationText('ms2DHM5', ms);
  static msTurnToHMS = clockText;
  static msTurnToMS = shortClockText;
  static ms2HMS = longText;
  static min2time = largestUnitText;

  static ms2D(ms: number, roundUp = false): number {
    const days = ms / DateUtil.DAY_MS;
    return roundUp ? Math.ceil(days) : Math.floor(days);
  }

  /** Day, month, year, hour and minute, in this order. */
  static ms2ymdhm(time: number): string {
    const { year, month, day, hour, minute } = padded(new Date(time));
    return getText('text01701', day, month, year, hour, minute);
  }

  static ms2ymdh(time: number): string {
    const { year, month, day, hour } = padded(new Date(time));
    return getText('text01702', year, month, day, hour);
  }

  static ms2md(time: number): string {
    const date = new Date(time);
    return getText('text01703', date.getMonth() + 1, date.getDate());
  }

  static ms2mdhm(time: number): string {
    return DateUtil.format(new Date(time), 'MM.dd  HH:mm');
  }

  static ms2ymd(time: number): string {
    return DateUtil.format(new Date(time), 'yyyy-MM-dd');
  }

  static ms2MDW(time: number): string {
    const date = new Date(time);
    return getText('text01704', date.getMonth() + 1, date.getDate(), Tool.getDay(date.getDay() || 7));
  }

  static ms2MD1(time: number): string {
    const date = new Date(time);
    return getText('text00233', digits(date.getMonth() + 1), digits(date.getDate()));
  }

  static ms2HM1(time: number): string {
    const date = new Date(time);
    return getText('text00363', digits(date.getHours()), digits(date.getMinutes()));
  }

  static ms2MS2(duration: number): string {
    const date = new Date(Math.max(0, duration));
    return getText('text00363', digits(date.getUTCMinutes()), digits(date.getUTCSeconds()));
  }

  /** The weekday's name: 1 is Monday, 7 is Sunday. */
  static getDay(day: number): string {
    return day >= 1 && day <= 7 ? getText(weekdayKeys[day]) : '';
  }

  static pad2 = pad2;

  /** Today without padding, such as 2025-3-7: a mark for what happens once a day. */
  static getCurrDay(): string {
    return DateUtil.format(now(), 'yyyy-M-d');
  }

  /** This moment without padding. */
  static getCurrTime(): string {
    return DateUtil.format(now(), 'yyyy-M-d H:m:s:f');
  }

  static numberFormat = numberFormat;

  static bytesFormat(bytes: number): string {
    return bytes > MEGABYTE ? `${(bytes / MEGABYTE).toFixed(2)}MB` : `${(bytes / 1024).toFixed(2)}KB`;
  }

  static getLetter(index: number): string {
    return 'ABCD'[index] ?? '';
  }

  /** Writes the point at `t` of the curve from `p0` to `p2`, drawn towards `p1`, into `out`. */
  static curve(t: number, p0: Point, p1: Point, p2: Point, out: Point & { z?: number }): void {
    const at = (a: number, b: number, c: number) => (1 - t) ** 2 * a + 2 * t * (1 - t) * b + t ** 2 * c;
    out.x = at(p0.x, p1.x, p2.x);
    out.y = at(p0.y, p1.y, p2.y);
    out.z = 0;
  }

  /** Moves a node and all below it to the worlds of a layer mask. */
  static changeLayerRecursive(layer: number, node: Node): void {
    node.walk(each => {
      each.layer = layer;
    });
  }
}

function now(): Date {
  return new Date(platform().clock.now());
}

function padded(date: Date) {
  return {
    year: date.getFullYear(),
    month: pad2(date.getMonth() + 1),
    day: pad2(date.getDate()),
    hour: pad2(date.getHours()),
    minute: pad2(date.getMinutes()),
  };
}

/** A number as the text table writes it, with a zero in front below ten. */
function digits(value: number): string {
  return getText(value < 10 ? 'text00757' : 'text00290', value);
}
