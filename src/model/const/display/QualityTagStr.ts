import { getText } from '../../../core/text/LanguageMgr';
import { ColorAuto } from '../../../names/ColorAuto';

const tags: Readonly<Record<number, readonly [key: string, color: string]>> = {
  2: ['text01626', ColorAuto.bule],
  3: ['text01627', ColorAuto.purple],
  4: ['text01628', ColorAuto.orange],
  5: ['text01629', ColorAuto.red],
};

/** Coloured names of the card qualities, as rich text. */
export class QualityTagStr {
  static getQualityTagStr(quality: number): string | undefined {
    const tag = tags[quality];
    return tag && getText(...tag);
  }

  /** Special cards of quality 4 (`special` 1) bear the tag of quality 5. */
  static getQualityTagWithSpStr(quality: number, special: number): string | undefined {
    if (quality === 2 || quality === 3) return QualityTagStr.getQualityTagStr(quality);
    if (quality !== 4 || (special !== 0 && special !== 1)) return undefined;
    return QualityTagStr.getQualityTagStr(4 + special);
  }
}
