import { getText } from '../text/LanguageMgr';
import { numeralKeys, weekdayKeys } from './texts/charNumArray';
import { numberFormat } from './texts/numberFormat';

/** Number texts for labels. */
export class NumberUtil {
  static formatNumber1(n: number): string {
    return numberFormat(Math.abs(n));
  }

  static formatNumber2(n: number): string {
    return NumberUtil.formatNumber1(n);
  }

  /** For the bitmap number font, which draws ":" as the point, ";" as ten thousand and "<" as a hundred million. */
  static formatNumberFont1(n: number): string {
    const size = Math.abs(n);
    if (size < 1e4) return String(size);
    return size < 1e8 ? fontText(size, 1e4, ';') : fontText(size, 1e8, '<');
  }

  static numToChar(n: number): string {
    return getText(numeralKeys[n]);
  }

  static numToWeekChar(n: number): string {
    return getText(weekdayKeys[n]);
  }

  static strToArrayInfo(text: string): string[] {
    return text.split(';');
  }
}

/** Rounded up to two decimals. */
function fontText(size: number, unit: number, sign: string): string {
  return String(Math.ceil(size / (unit / 100)) / 100).replaceAll('.', ':') + sign;
}
