/*
 * Picks label colours by quality, with separate rules for general use and for equipment.
 */
import { ColorAuto } from '../../../names/ColorAuto';

const qualityColors: Readonly<Record<number, string>> = {
  2: ColorAuto.BlueQuality,
  3: ColorAuto.PinkQuality,
  4: ColorAuto.YellowQuality,
  5: ColorAuto.OrangeQuality,
  6: ColorAuto.Pink,
};

/** Label colours by quality. */
export class txtColor {
  static getQualityColor(quality: number): string | undefined {
    return qualityColors[quality];
  }

  static getEquipColor(quality: number): string | undefined {
    // The qualities 5 to 10 share one colour, so the table below needs just 2 to 4; 1 and 11 give
    // undefined.
    if (quality >= 5 && quality <= 10) return ColorAuto.equip_Red;
    return { 2: ColorAuto.equip_Bule, 3: ColorAuto.equip_Purple, 4: ColorAuto.equip_Yellow }[quality];
  }
}
