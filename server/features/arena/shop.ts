/*
 * Sells goods for arena points in three shops: one renewed each day, one each week and one never.
 * The shared shop code keeps stock and purchases; here are the goods, the restock price and the
 * record that the window reads. Opening and restocking both answer with that whole record, so the
 * client can redraw everything from it.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import type { ArenaShop } from '../../../src/features/arena/records';
import { NEVER_RENEWED } from '../../../src/names/competitions/ladders';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { used } from '../../world/progress/limits';
import { showReward, take } from '../../world/rewards';
import { spanOf } from '../../world/time/periods';
import { shelf } from '../../world/trade/shelf';
import { buy, goodsOf, restock, restocksOf, type Shop } from '../../world/trade/shops';

const RESTOCKS = 3;
const RESTOCK_PRICE = itemReward('icon_diam', 30);
const POINTS = 'icon_pvppoint';

/**
 * Nine goods are on the shelf, but only six are to be shown.
 */
const daily: Shop = {
  key: 'arena day',
  period: 'day',
  shown: 6,
  restocks: RESTOCKS,
  goods: shelf(100, POINTS, [
    ['icon_money', 50_000, 100, 3],
    ['icon_memberexp', 5000, 100, 3],
    ['icon_coachexp', 1000, 120, 3],
    ['item_star', 5, 200, 2],
    ['item_polish', 10, 150, 2],
    ['item_playbook', 2, 200, 2],
    ['box_silver', 1, 250, 1],
    ['icon_energy', 30, 150, 2],
    ['piece_any3', 5, 300, 1],
  ]),
};

const weekly: Shop = {
  key: 'arena week',
  period: 'week',
  goods: shelf(200, POINTS, [
    ['icon_draw', 1, 600, 5],
    ['piece_any4', 5, 1500, 2],
    ['icon_equipdraw02', 1, 900, 3],
    ['box_number', 1, 300, 10],
    ['item_renumber', 1, 400, 3],
  ]),
};

const once: Shop = { key: 'arena once', period: 'ever', goods: shelf(300, POINTS, [['piece_any5', 10, 12_000, 3]]) };

/**
 * The keys are the shop types sent to the client, and the shops go out in this order.
 */
const SHOPS = new Map([
  [1, daily],
  [2, weekly],
  [NEVER_RENEWED, once],
]);

function shopRecord(account: Account): ArenaShop {
  const now = account.world.clock.now();
  return {
    now,
    refreshShopCost: [showReward(account, RESTOCK_PRICE)],
    refreshShopMaxTimes: RESTOCKS,
    dailyRefreshTimes: used(account, restocksOf(daily)),
    playerArenaShopInfo: [...SHOPS].map(([shopType, shop]) => ({
      shopType,
      nextRefreshTime: spanOf(shop.period, now).end,
      items: goodsOf(account, shop).map(goods => ({ ...goods, index: goods.id })),
    })),
  };
}

register('arena@shopInfo', ({ account }) => shopRecord(account));

// Only the daily shop can be restocked, at the same 30 diamonds each time.
register('arena@refreshShop', ({ account }) => {
  restock(account, daily);
  take(account, [RESTOCK_PRICE]);
  return shopRecord(account);
});

// A purchase names no shop, only an id that is looked up across all three, so ids must not repeat
// between the shelves.
register('arena@buyShop', ({ account, args }) => ({
  reward: buy(account, [...SHOPS.values()], args.int('id'), args.int('num', { min: 1 })),
}));
