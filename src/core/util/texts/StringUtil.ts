import { copyText } from '../copyText';
import { RandomUtil } from '../RandomUtil';
import { substitute } from './substitute';

const GUID_GROUPS = [8, 4, 4, 4, 12];
const THOUSANDS = ['', 'K', 'M', 'G'];
const TEN_THOUSANDS = ['', '万', '亿', '万亿'];

/** Helpers for texts. */
export class StringUtil {
  /** 32 random hexadecimal digits in five groups. */
  static guid(): string {
    const digit = () => RandomUtil.nextInt(15).toString(16);
    return GUID_GROUPS.map(length => Array.from({ length }, digit).join('')).join('-');
  }

  /** With the device's grouping of digits. */
  static numberTotPermil(n: number): string {
    return n.toLocaleString();
  }

  static numberToThousand(n: number, decimals = 2): string {
    return inUnits(n, 1000, THOUSANDS, decimals);
  }

  static numberToTenThousand(n: number, decimals = 2): string {
    return inUnits(n, 10000, TEN_THOUSANDS, decimals);
  }

  /** Fills the first run of each of y, M, d, h, m, s, q (quarter) and S (milliseconds). */
  static format(date: Date, pattern: string): string {
    const year = String(date.getFullYear()).padStart(4, '0');
    const fields: [RegExp, number][] = [
      [/M+/, date.getMonth() + 1],
      [/d+/, date.getDate()],
      [/h+/, date.getHours()],
      [/m+/, date.getMinutes()],
      [/s+/, date.getSeconds()],
      [/q+/, Math.floor((date.getMonth() + 3) / 3)],
      [/S/, date.getMilliseconds()],
    ];
    return fields.reduce(
      (text, [run, value]) => text.replace(run, ({ length }) => String(value).padStart(length > 1 ? 2 : 1, '0')),
      pattern.replace(/y+/, ({ length }) => year.slice(-length)),
    );
  }

  /** Cuts a text to a display width, in which wide characters count twice. The last one may stand over by one. */
  static sub(text: string, width: number, ellipsis = false): string {
    if (displayWidth(text) <= width) return text;
    for (let length = Math.floor(width / 2); length < text.length; length++) {
      const part = text.slice(0, length);
      if (displayWidth(part) >= width) return ellipsis ? `${part}...` : part;
    }
    return text;
  }

  /** Length with everything beyond the basic letters counted twice. */
  static stringLen(text: string): number {
    return countWide(text, 128);
  }

  static IsEmpty(text: string | null | undefined): boolean {
    return !text;
  }

  static substitute = substitute;

  /** Completes with whether a clipboard took the text. */
  static copyTextToClipboard = copyText;

  static stringToArray1 = (text: string): string[] => split(text, ',');
  static stringToArray2 = (text: string): string[] => split(text, '|');
  static stringToArray3 = (text: string): string[] => split(text, ':');
  static stringToArray4 = (text: string): string[] => split(text, ';');
}

function split(text: string, separator: string): string[] {
  return text ? text.split(separator) : [];
}

function displayWidth(text: string): number {
  return countWide(text, 0xff);
}

function countWide(text: string, narrow: number): number {
  let width = text.length;
  for (let i = 0; i < text.length; i++) if (text.charCodeAt(i) > narrow) width++;
  return width;
}

function inUnits(n: number, base: number, suffixes: string[], decimals: number): string {
  if (n < base) return String(n);
  let unit = 0;
  let rest = n;
  for (; rest >= base && unit < suffixes.length - 1; unit++) rest /= base;
  return rest.toFixed(decimals) + suffixes[unit];
}
