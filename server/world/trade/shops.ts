import type { Reward } from '../../../content/catalogue/rewards';
import type { ShopGoods } from '../../../src/model/records/money/ShopGoods';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { demand, refuse } from '../../net/Refusal';
import type { Account } from '../Account';
import { seeded, shuffled } from '../chance';
import { count } from '../progress/counters';
import { type Limit, renew, use, used } from '../progress/limits';
import { give, showReward, showRewards, take } from '../rewards';
import { type Period, spanOf } from '../time/periods';

/** An article as a shop keeps it. */
export interface Goods {
  /** Unique among the shops that one command buys from. */
  id: number;
  reward: readonly Reward[];
  /** An amount of 0 makes it free: clients always show a currency. */
  cost: Reward;
  /** Purchases of one period. */
  max: number;
  /** Where it differs from the shop's. */
  period?: Period;
  discount?: number;
  /** Why this player cannot buy it yet. */
  lock?(account: Account): string | undefined;
}

export interface Shop {
  key: string;
  /** After which its stock is full again. */
  period: Period;
  goods: readonly Goods[];
  /** Offers only so many of its goods: others to each player, in each period and after each restock. */
  shown?: number;
  /** Restocks that a player may have in a period, paid for or not. */
  restocks?: number;
}

/** For what else a feature shows of the stock, and for goods that are paid in money or adverts. */
const stockOf = (shop: Shop, goods: Goods): Limit => ({
  key: `shop ${shop.key} ${goods.id}`,
  period: goods.period ?? shop.period,
  max: goods.max,
  refusal: '剩余购买次数不足',
});

export const restocksOf = ({ key, period, restocks = 0 }: Shop): Limit => ({
  key: `shop ${key}`,
  period,
  max: restocks,
  refusal: '刷新次数已用完',
});

function offered(account: Account, shop: Shop): readonly Goods[] {
  if (shop.shown === undefined) return shop.goods;
  const { start } = spanOf(shop.period, account.world.clock.now());
  const random = seeded([shop.key, account.playerId, start, used(account, restocksOf(shop))].join());
  const chosen = shuffled(random, shop.goods).slice(0, shop.shown);
  return shop.goods.filter(goods => chosen.includes(goods));
}

/** What a shop offers this player now. */
export const goodsOf = (account: Account, shop: Shop): ShopGoods[] =>
  offered(account, shop).map((goods, index) => ({
    id: goods.id,
    index,
    max: goods.max,
    buyTimes: used(account, stockOf(shop, goods)),
    cost: [showReward(account, goods.cost)],
    reward: showRewards(account, goods.reward),
    discount: goods.discount ?? 0,
  }));

const times = (thing: Reward, num: number): Reward => ({ ...thing, num: thing.num * num });

/** Buys from the one of these shops that offers the goods. Answers the reward. */
export function buy(account: Account, shops: readonly Shop[], id: number, num = 1): RewardRecord[] {
  const offers = shops.flatMap(shop => offered(account, shop).map(goods => ({ shop, goods })));
  const { shop, goods } = offers.find(offer => offer.goods.id === id) ?? refuse('该商品已下架');
  const lock = goods.lock?.(account);
  if (lock) refuse(lock);
  demand(Number.isInteger(num) && num > 0, '购买数量有误');
  use(account, stockOf(shop, goods), num);
  take(account, [times(goods.cost, num)]);
  count(account, 'goodsBought', num);
  return give(
    account,
    goods.reward.map(thing => times(thing, num)),
  );
}

/** A new offer with full stock; goods with a period of their own keep theirs. The price is the caller's to take. */
export function restock(account: Account, shop: Shop): void {
  use(account, restocksOf(shop));
  for (const goods of shop.goods) if (!goods.period) renew(account, stockOf(shop, goods));
}

/** For red dots. */
export const hasFreeGoods = (account: Account, shop: Shop): boolean =>
  offered(account, shop).some(goods => goods.cost.num === 0 && used(account, stockOf(shop, goods)) < goods.max);
