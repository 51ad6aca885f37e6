import { Refresh } from '../../../src/names/competitions/quiz';
import { FuncId } from '../../../src/names/FuncId';
import { register } from '../../net/registry';
import { demandOpen } from '../../world/functions';
import { spanOf } from '../../world/time/periods';
import { shelf } from '../../world/trade/shelf';
import { buy, goodsOf, type Shop } from '../../world/trade/shops';
import { POINTS } from './tickets';

const shops: (Shop & { refreshType: Refresh })[] = [
  {
    key: 'quiz day',
    period: 'day',
    refreshType: Refresh.daily,
    goods: shelf(1, POINTS, [
      ['icon_money', 100_000, 500, 5],
      ['icon_memberexp', 20_000, 500, 5],
      ['icon_energy', 30, 800, 2],
    ]),
  },
  {
    key: 'quiz week',
    period: 'week',
    refreshType: Refresh.weekly,
    goods: shelf(11, POINTS, [
      ['icon_draw', 1, 2000, 5],
      ['icon_equipdraw02', 1, 3000, 3],
      ['item_star', 5, 2500, 4],
      ['icon_diam', 100, 4000, 3],
    ]),
  },
  {
    key: 'quiz once',
    period: 'ever',
    refreshType: Refresh.never,
    goods: shelf(21, POINTS, [
      ['icon_greatdraw', 5, 30_000, 1],
      ['item_cup', 3, 50_000, 1],
    ]),
  },
];

register('quiz@getShopInfo', ({ account, world }) => {
  const now = world.clock.now();
  const shopList = shops.flatMap(shop => {
    const refresh = { refreshType: shop.refreshType, nextRefreshTime: spanOf(shop.period, now).end };
    return goodsOf(account, shop).map(goods => ({ ...goods, ...refresh }));
  });
  return { shopList, now };
});

register('quiz@buyShop', ({ account, args }) => {
  demandOpen(account, FuncId.Guess);
  return { reward: buy(account, shops, args.int('id'), args.int('num')) };
});
