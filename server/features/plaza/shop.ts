import { itemReward } from '../../../content/catalogue/rewards';
import { FuncId } from '../../../src/names/FuncId';
import { UnionShopTag } from '../../../src/names/society/plaza';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { isFunctionOpen } from '../../world/functions';
import { type Period, spanOf } from '../../world/time/periods';
import { buy, type Goods, goodsOf, type Shop } from '../../world/trade/shops';
import { association } from './association';

type Row = [unlockLv: number, pic: string, num: number, price: number, max: number, period?: Period, discount?: number];

/** How clients know goods that never come back, and all others. */
const RefreshType = { periodic: 1, never: 4 };

function shelf(tag: UnionShopTag, func: FuncId, currency: string, rows: Row[]) {
  const lock = (unlockLv: number) => (account: Account) => {
    if (!isFunctionOpen(account, func)) return '该商店尚未开放';
    return association(account.world.shared).lv < unlockLv ? `足协${unlockLv}级解锁` : undefined;
  };
  const goods = rows.map(
    ([unlockLv, pic, num, price, max, period, discount], i): Goods => ({
      id: tag * 100 + i,
      reward: [itemReward(pic, num)],
      cost: itemReward(currency, price),
      max,
      period,
      discount,
      lock: lock(unlockLv),
    }),
  );
  return { rows, shop: { key: `association ${tag}`, period: 'day', goods } satisfies Shop };
}

const shelves = [
  shelf(UnionShopTag.normal, FuncId.UnionNormalShop, 'icon_FApoint', [
    [1, 'icon_money', 50_000, 40, 5],
    [1, 'icon_memberexp', 5000, 40, 5],
    [2, 'icon_draw', 1, 120, 3, 'day', 80],
    [3, 'item_polish', 10, 100, 5],
    [4, 'item_star', 1, 200, 10, 'week'],
    [5, 'item_playbook', 2, 150, 10, 'week'],
    [6, 'icon_equipdraw02', 1, 400, 3, 'week'],
    [8, 'icon_greatdraw', 1, 800, 2, 'week'],
    [10, 'item_cup', 1, 3000, 1, 'ever'],
  ]),
  shelf(UnionShopTag.diam, FuncId.UnionDiamShop, 'icon_diam', [
    [1, 'item_float1', 1, 20, 5],
    [1, 'item_float2', 1, 60, 5],
    [2, 'item_float3', 1, 120, 3],
    [3, 'item_float4', 1, 150, 3, 'day', 90],
    [4, 'item_float7', 1, 300, 2],
    [5, 'item_float5', 1, 300, 5, 'week'],
    [7, 'item_float6', 1, 600, 3, 'week'],
    [9, 'item_crystal', 1, 500, 2, 'week'],
  ]),
  shelf(UnionShopTag.club, FuncId.UnionTeamShop, 'icon_union', [
    [1, 'icon_coachexp', 2000, 60, 5],
    [1, 'item_drink', 2, 80, 5],
    [2, 'icon_equipdraw01', 1, 100, 3],
    [3, 'item_video', 1, 200, 10, 'week'],
    [4, 'item_renumber', 1, 300, 5, 'week', 70],
    [6, 'item_license', 1, 600, 2, 'week'],
    [6, 'icon_greatempower', 2, 200, 5, 'week'],
    [8, 'item_medal', 1, 1200, 1, 'week'],
    [9, 'box_skin', 1, 3000, 1, 'season'],
    [12, 'piece_any5', 10, 5000, 1, 'ever'],
  ]),
];

register('fifa@getShopInfo', ({ account, world, args }) => {
  const { rows, shop } = shelves[args.int('shopType', { min: 1, max: shelves.length }) - 1];
  const now = world.clock.now();
  const shopList = goodsOf(account, shop).map((goods, i) => {
    const [unlockLv, , , , , period = shop.period] = rows[i];
    const isFinal = period === 'ever';
    return {
      ...goods,
      unlockLv,
      refreshType: isFinal ? RefreshType.never : RefreshType.periodic,
      nextRefreshTime: isFinal ? 0 : spanOf(period, now).end,
    };
  });
  return { fifaLv: association(world.shared).lv, now, shopList };
});

register('fifa@buy', ({ account, args }) => ({
  reward: buy(
    account,
    shelves.map(({ shop }) => shop),
    args.int('id'),
    args.int('num'),
  ),
}));
