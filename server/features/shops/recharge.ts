/*
 * Defines two products for each price, one paying diamonds and one paying `icon_daibi`, and lists
 * them for the client. The first diamond purchase at a price is doubled, which the list announces
 * through `bonus` from the same limit that the purchase uses up.
 */
import { itemReward as item } from '../../../content/catalogue/rewards';
import { register } from '../../net/registry';
import { defineProduct, payInfo } from '../../world/money/orders';
import { type Limit, left, use } from '../../world/progress/limits';
import { give } from '../../world/rewards';
import { isReviewer } from '../account/edition';
import { luxuryGoods } from './monthCards';

const PRICES = [6, 18, 30, 68, 98, 128, 198, 328, 648];
const DIAMONDS_PER_UNIT = 10;
/** A reviewer has no tab of month cards: the one for money stands among the diamonds, as goods with a list. */
const WITH_LIST = 1;

/** The first purchase at each price gives twice as much. */
const doubling = (price: number): Limit => ({ key: `firstRecharge ${price}`, period: 'ever', max: 1 });

for (const price of PRICES) {
  defineProduct(`recharge_${price}`, price, ({ account }) => {
    // Read before `use` spends the only doubling of this price. The first purchase at 30 gives 600
    // diamonds and later ones 300, with 30 tickets each time.
    const isDoubled = left(account, doubling(price)) > 0;
    if (isDoubled) use(account, doubling(price));
    const diamonds = price * DIAMONDS_PER_UNIT * (isDoubled ? 2 : 1);
    return give(account, [item('icon_diam', diamonds), item('icon_lotteryticket1', price)]);
  });
  defineProduct(`payPoint_${price}`, price, ({ account }) => give(account, [item('icon_daibi', price)]), {
    mustRmb: true,
  });
}

// `num` is the plain amount without the doubling, and `bonus` tells whether it still applies.
register('pay@info', ({ account }) => ({
  goods: PRICES.map(price => ({
    ...payInfo(`recharge_${price}`),
    num: price * DIAMONDS_PER_UNIT,
    bonus: left(account, doubling(price)) > 0,
    quizPoints: price,
  })),
  arraignmentGoods: isReviewer(account) ? [{ ...luxuryGoods(account), type: WITH_LIST, num: 0 }] : undefined,
}));

register('pay@payPointInfo', () => ({ goods: PRICES.map(price => ({ ...payInfo(`payPoint_${price}`), num: price })) }));
