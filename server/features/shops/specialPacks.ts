/*
 * Sells packs that are limited by day, week or season, some only on certain weekdays. Each row of
 * the table becomes a pack with its own stock limit. Packs with a price are defined as products
 * and those without one are claimed by request, but both pass `check` before `grant` takes from
 * the stock and hands out the content.
 */
import { FuncId } from '../../../src/names/FuncId';
import { PackTab } from '../../../src/names/shop';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { things } from '../../world/activities';
import { isFunctionOpen } from '../../world/functions';
import { defineProduct, payInfo } from '../../world/money/orders';
import { type Limit, left, use, used } from '../../world/progress/limits';
import { give, showRewards } from '../../world/rewards';
import { type Period, weekday } from '../../world/time/periods';
import { defineTip } from '../../world/tips';

/** With the number by which clients name the period. */
const PERIODS: Record<PackTab, [period: Period, type: number]> = {
  [PackTab.season]: ['season', 3],
  [PackTab.daily]: ['day', 1],
  [PackTab.week]: ['week', 2],
  [PackTab.timeLimited]: ['week', 2],
};

/** The last two are the percent of the full price, and the days of the week on which alone it is sold. */
type Row = [
  tab: PackTab,
  name: string,
  cost: number,
  max: number,
  content: Record<string, number>,
  discount?: number,
  days?: number[],
];

/**
 * Ids come from the order of the rows, and both the product and the stock are named after the id.
 * A new row belongs at the end, since one in the middle would hand the later packs the counts of
 * their neighbours.
 */
const rows: Row[] = [
  [PackTab.season, '赛季福利', 0, 1, { icon_diam: 100, icon_draw: 1 }],
  [PackTab.season, '赛季启程礼包', 30, 1, { icon_diam: 300, icon_draw: 5, icon_money: 300_000 }, -1],
  [PackTab.season, '赛季争冠礼包', 128, 2, { icon_diam: 1280, icon_draw: 15, item_cup: 3 }, 40],
  [PackTab.season, '赛季王朝礼包', 328, 2, { icon_diam: 3280, icon_draw: 35, box_gold: 4 }, 50],
  [PackTab.daily, '每日福利', 0, 1, { icon_money: 20_000, icon_energy: 20 }],
  [PackTab.daily, '体力补给包', 6, 2, { icon_diam: 60, icon_energy: 120 }, 40],
  [PackTab.daily, '训练加速包', 12, 2, { icon_diam: 120, icon_memberexp: 50_000, item_star: 10 }, 50],
  [PackTab.daily, '球探日报', 30, 1, { icon_diam: 300, icon_draw: 3 }, 60],
  [PackTab.week, '每周福利', 0, 1, { icon_diam: 50, box_wood: 1 }],
  [PackTab.week, '转会窗礼包', 30, 2, { icon_diam: 300, icon_signsucc: 3, icon_money: 500_000 }, 40],
  [PackTab.week, '装备焕新礼包', 68, 2, { icon_diam: 680, icon_equipdraw03: 5, item_polish: 50 }, 50],
  [PackTab.week, '名帅礼包', 98, 1, { icon_diam: 980, icon_coachexp: 50_000, item_license: 10 }, 50],
  [PackTab.timeLimited, '周初特供（周一、周二）', 18, 1, { icon_diam: 180, icon_draw: 3 }, 30, [1, 2]],
  [PackTab.timeLimited, '周中特供（周三至周五）', 30, 1, { icon_diam: 300, box_gold: 1 }, 30, [3, 4, 5]],
  [PackTab.timeLimited, '比赛日特供（周末）', 68, 1, { icon_diam: 680, icon_draw: 10 }, 30, [6, 7]],
];

/**
 * Without a discount the row counts as 0, and without days it is sold on every day.
 */
const packs = rows.map(([tab, name, cost, max, content, discount = 0, days], index) => {
  const [period, type] = PERIODS[tab];
  const id = index + 1;
  const stock: Limit = { key: `specialPack ${id}`, period, max, refusal: '剩余购买次数不足' };
  return {
    face: { id, index, tab, name, type, max, cost, discount },
    goodsId: `specialPack_${id}`,
    stock,
    days,
    content: things(content),
  };
});
type Pack = (typeof packs)[number];

/**
 * Days run from 1 for Monday to 7 for Sunday. Only a pack without a list falls through to true; a
 * day that is not in the list stays false.
 */
const isOnSale = (account: Account, { days }: Pack) => days?.includes(weekday(account.world.clock.now())) ?? true;

/**
 * Covers both the day and the stock, because `grant` itself does not ask for the day.
 */
function check(account: Account, pack: Pack): void {
  demand(isOnSale(account, pack), '该礼包今天不出售');
  demand(left(account, pack.stock) > 0, '剩余购买次数不足');
}

function grant(account: Account, pack: Pack) {
  use(account, pack.stock);
  return give(account, pack.content);
}

const freePacks = packs.filter(({ face }) => face.cost === 0);

// The check is handed over with the product, so that paid packs obey the same rules as free ones.
for (const pack of packs.filter(({ face }) => face.cost > 0))
  defineProduct(pack.goodsId, pack.face.cost, ({ account }) => grant(account, pack), {
    name: pack.face.name,
    check: ({ account }) => check(account, pack),
  });

// `canBuyPack` speaks only of the weekday; whether stock is left shows from `buyTimes` against
// `max`. Free packs carry no `payInfo`.
register('shop@getPackInfo', ({ account }) => ({
  packShopInfo: packs.map(pack => ({
    ...pack.face,
    buyTimes: used(account, pack.stock),
    canBuyPack: isOnSale(account, pack),
    payInfo: pack.face.cost > 0 ? payInfo(pack.goodsId) : undefined,
    reward: showRewards(account, pack.content),
  })),
}));

register('shop@buyPackShop', ({ account, args }) => {
  // Searches the free packs alone, so the id of a paid pack is refused here just like an unknown
  // one.
  const pack = freePacks.find(({ face }) => face.id === args.int('id')) ?? refuse('该礼包不能免费领取');
  check(account, pack);
  return { reward: grant(account, pack) };
});

// The weekday is not asked for, as no free pack in the table is tied to certain days. One that was
// would need `isOnSale` here too.
defineTip('packShopBuy', account => ({
  hasTips: isFunctionOpen(account, FuncId.ShopPack) && freePacks.some(({ stock }) => left(account, stock) > 0),
}));
