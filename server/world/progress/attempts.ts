import { itemReward } from '../../../content/catalogue/rewards';
import type { Owner } from '../Owner';
import { showReward } from '../rewards';
import { type Limit, priceOfMore } from './limits';

/** So many matches a day, and single further ones for diamonds at rising prices. */
export const dailyAttempts = (key: string, max: Limit['max'], prices: number[]): Limit => ({
  key,
  period: 'day',
  max,
  refusal: '今日的挑战次数已用完',
  more: { uses: 1, prices: prices.map(price => itemReward('icon_diam', price)) },
});

/** The price that the buy dialog opens with: that of the last purchase once all are made. */
export const shownPrice = (owner: Owner, limit: Limit) => [
  showReward(owner, priceOfMore(owner, limit) ?? limit.more!.prices.at(-1)!),
];
