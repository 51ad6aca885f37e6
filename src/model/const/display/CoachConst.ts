/*
 * Turns a coach's style, quality and continent into display texts through `textOf`, which gives
 * undefined for a value its table lacks, and grades a formation from its level alone.
 */
import { textOf } from './textOf';

const styles: Readonly<Record<number, string>> = { 1: 'text01612', 2: 'text01613', 3: 'text01614' };
const qualities: Readonly<Record<number, string>> = { 3: 'text01615', 4: 'text01616', 5: 'text01617', 6: 'text01618' };
const homes: Readonly<Record<string, string>> = {
  AS: 'text01619',
  EU: 'text01620',
  NA: 'text01621',
  SA: 'text01622',
  AF: 'text01623',
  OC: 'text01624',
  AN: 'text01625',
};

/** Texts about coaches. */
export class CoachConst {
  static getStyle(style: number): string | undefined {
    return textOf(styles, style);
  }

  static getQualityTxt(quality: number): string | undefined {
    return textOf(qualities, quality);
  }

  /** Quality of a formation by its level. */
  static getFormatQuality(level: number): number {
    // The steps are tested from the highest down, so 75 fails this one, passes the next and gives
    // 4.
    if (level >= 90) return 5;
    if (level >= 60) return 4;
    return level >= 30 ? 3 : 2;
  }

  /** @param continent code of two letters */
  static getHome(continent: string): string | undefined {
    return textOf(homes, continent);
  }
}
