import { getText } from '../../../core/text/LanguageMgr';
import { ColorAuto } from '../../../names/ColorAuto';

export interface ChestLooks {
  /** Name of the chest's animation. */
  str: string;
  intro: string;
  /** Colours that the intro holds, in order. */
  color: string[];
}

const { Bule, purple, Yellow } = ColorAuto;
const red = { str: 'hong', intro: 'text01646', color: [Yellow] };

const chests: Readonly<Record<number, Readonly<ChestLooks>>> = {
  1: { str: 'lv', intro: 'text01642', color: [Bule] },
  2: { str: 'lan', intro: 'text01643', color: [Bule, purple] },
  3: { str: 'zi', intro: 'text01644', color: [Bule, purple, Yellow] },
  4: { str: 'huang', intro: 'text01645', color: [purple, Yellow] },
  5: red,
  10: red,
};

/** Looks of a chest by its grade. */
export class ChestConst {
  static getChestConst(grade: number): ChestLooks {
    const { str, intro, color } = chests[grade] ?? chests[1]!;
    return { str, intro: getText(intro, ...color), color: [...color] };
  }
}
