import { getText } from '../../core/text/LanguageMgr';
import type { StormMeans } from '../../model/records/competitions/campaign';
import { askThen } from '../tips/askThen';
import { toast } from '../tips/toast';
import { SEVERAL } from './sweep';

export type StormSize = 'single' | 'several';

/** How a screen asks before it pays for storms. */
export interface StormSettings {
  /** Keys of the questions, which take the icon and the amount. */
  diamonds: string;
  items: string;
  /** Who has agreed to several storms for items is not asked about a single one. */
  severalCoverSingle?: boolean;
}

/** Storm items pay as long as there are any, and diamonds after them. */
export const paysWithItems = ({ stormItemNum }: StormMeans): boolean => stormItemNum > 0;

export function stormCount(means: StormMeans, size: StormSize): number {
  if (size === 'single') return 1;
  return paysWithItems(means) ? Math.min(means.stormItemNum, SEVERAL) : SEVERAL;
}

/** Asks once for each size and each kind of payment, as long as its screen is open. */
export class StormCashier {
  private readonly confirmed = new Set<`${'diamonds' | 'items'} ${StormSize}`>();

  constructor(private readonly settings: StormSettings) {}

  /** `send` gets the number of storms, when the player can afford them and has agreed. */
  callStrike(means: StormMeans, size: StormSize, send: (count: number) => void): void {
    const count = stormCount(means, size);
    const payment = paysWithItems(means) ? 'items' : 'diamonds';
    const { num = 0, currNum = 0 } = means.stormCost?.[0] ?? {};
    if (payment === 'diamonds' && currNum < num * count) return toast('text00549');
    if (this.confirmed.has(`${payment} ${size}`)) return send(count);
    const price = payment === 'items' ? ['icon_storm', count] : ['icon_diam', num * count];
    askThen(getText(this.settings[payment], ...price), () => {
      this.confirmed.add(`${payment} ${size}`);
      if (payment === 'items' && this.settings.severalCoverSingle) this.confirmed.add('items single');
      send(count);
    });
  }
}
