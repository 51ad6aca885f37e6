import { getText } from '../../../core/text/LanguageMgr';
import type { PointData } from '../../../engine/pixi';
import { IdleOutput } from '../../../names/town';
import { isBrazil } from '../../city/CityConst';
import { at } from '../CityStructureConst';

/** How one income bar differs from its sisters. */
export interface IncomeSettings {
  /** In the name of its prefab. */
  name: string;
  output: IdleOutput;
  position: PointData;
  /** Where the icons of its income start; `cookPosition`: those of its cooking pot, if it has one. */
  expPosition: PointData;
  cookPosition?: PointData;
  /** Where the pot's bubble hangs, if not over a pot. */
  cookX?: number;
  /** Seconds of its first filling, where that is shorter than a production. */
  firstFill?: number;
  textOf(amount: number): string;
}

const usual = { firstFill: 3, textOf: (amount: number) => getText('text00303', amount) };

/** The restaurant's, which stands elsewhere in the second town. */
export const CityChaocaiProgress = (): IncomeSettings => ({
  ...usual,
  name: 'chaocai',
  output: IdleOutput.restaurant,
  ...(isBrazil()
    ? { position: at(1964, 400), expPosition: at(1813, 475), cookPosition: at(2213, 475), cookX: 180 }
    : { position: at(-2489, 400), expPosition: at(-2640, 475), cookPosition: at(-2240, 475) }),
});

export const CityBarbecueProgress: IncomeSettings = {
  ...usual,
  name: 'barbecue',
  output: IdleOutput.barbecue,
  position: at(-1826, 452),
  expPosition: at(-1974, 526),
};

export const CityVideoProgress: IncomeSettings = {
  ...usual,
  name: 'video',
  output: IdleOutput.video,
  position: at(3023, 452),
  expPosition: at(2870, 526),
};

export const CityQiuyiProgress: IncomeSettings = {
  name: 'qiuyi',
  output: IdleOutput.qiuyi,
  position: at(-2613, 452),
  expPosition: at(-2650, 526),
  textOf: amount => `x${amount}`,
};
