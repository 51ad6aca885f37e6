import { itemReward } from '../../../content/catalogue/rewards';
import type { Goods } from './shops';

type Row = [item: string, amount: number, price: number, max: number];

/** Items for one currency, numbered from `firstId`. */
export const shelf = (firstId: number, currency: string, rows: Row[]): Goods[] =>
  rows.map(([item, amount, price, max], index) => ({
    id: firstId + index,
    reward: [itemReward(item, amount)],
    cost: itemReward(currency, price),
    max,
  }));
