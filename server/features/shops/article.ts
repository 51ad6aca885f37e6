import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { Goods } from '../../world/trade/shops';

/** Makes the articles of a shop that are paid with one currency. */
export const soldFor =
  (currency: string) =>
  (id: number, thing: Reward, price: number, max: number, more: Partial<Goods> = {}): Goods => ({
    id,
    reward: [thing],
    cost: itemReward(currency, price),
    max,
    ...more,
  });
