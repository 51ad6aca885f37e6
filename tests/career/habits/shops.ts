import type { Article } from '../../../src/model/records/money/ShopGoods';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { FuncId } from '../../../src/names/FuncId';
import { ShopKind } from '../../../src/names/shop';
import { UnionShopTag } from '../../../src/names/society/plaza';
import type { Command } from '../../../src/net/Replies';
import type { Manager } from '../Manager';

/** What he buys, the most wanted first. */
const WANTED = [
  'icon_energy',
  'box_number',
  'item_crystal',
  'icon_draw',
  'icon_equipdraw03',
  'icon_greatdraw',
  'piece_any5',
  'piece_any4',
  'item_medal',
  'item_talent',
  'item_polish',
  'icon_memberexp',
  'item_playbook',
  'item_drink',
];
/** Of the currencies that have other uses, he buys only these with diamonds, and keeps so much gold. */
const WORTH_DIAMONDS = ['icon_energy', 'icon_draw'];
const GOLD_RESERVE = 1_000_000;

interface Counter {
  func: FuncId;
  goods(manager: Manager): Article[];
  buy: Extract<Command, `${string}@buy` | `${string}@buyShop`>;
}

const counter = (func: FuncId, buy: Counter['buy'], goods: Counter['goods']): Counter => ({ func, buy, goods });

const DAILY = counter(FuncId.DailyShop, 'shop@buy', manager => manager.ask('shop@getDailyInfo').shopInfo);

const OTHERS: Counter[] = [
  counter(FuncId.Arena, 'arena@buyShop', manager =>
    manager.ask('arena@shopInfo').playerArenaShopInfo.flatMap(({ items }) => items),
  ),
  ...[UnionShopTag.normal, UnionShopTag.diam, UnionShopTag.club].map(shopType =>
    counter(FuncId.Union, 'fifa@buy', manager => manager.ask('fifa@getShopInfo', { shopType }).shopList),
  ),
  counter(FuncId.MatchRank, 'fifaArena@buyShop', manager => manager.ask('fifaArena@getShopInfo').shopList),
  counter(FuncId.Pipei, 'kfpvp@buyShop', manager => manager.ask('kfpvp@getShopInfo').shopList),
  counter(FuncId.Guess, 'quiz@buyShop', manager => manager.ask('quiz@getShopInfo').shopList),
  counter(FuncId.KfShop, 'shop@buy', manager => manager.ask('shop@getInfo', { type: ShopKind.crossServer }).shopInfo),
  counter(FuncId.GoldShop, 'brickShop@buy', manager => manager.ask('brickShop@getInfo').shopInfo),
];

/** How many he would like: all of what he wants or lacks, and one of anything that he has never had. */
function appetite(manager: Manager, { cost: [cost], reward: [thing], max, buyTimes }: Article): number {
  const isWanted =
    cost.pic === 'icon_diam'
      ? WORTH_DIAMONDS.includes(thing.pic)
      : WANTED.includes(thing.pic) || manager.lacks.has((thing as { id?: number }).id ?? 0);
  const isNew = thing.currNum === 0 && !manager.tried.has(thing.pic);
  return Math.min(max - buyTimes, isWanted || cost.num === 0 ? max : Number(isNew));
}

function pickFrom(manager: Manager, goods: Article[], buy: (id: number, num: number) => unknown): void {
  const spent: Record<string, number> = { icon_money: GOLD_RESERVE };
  const rankOf = ({ reward }: Article) => WANTED.indexOf(reward[0].pic);
  for (const offer of [...goods].sort((a, b) => rankOf(a) - rankOf(b))) {
    const [{ pic, num: price, currNum }] = offer.cost;
    const affordable = price ? Math.floor((currNum - (spent[pic] ?? 0)) / price) : offer.max;
    const num = Math.min(affordable, appetite(manager, offer));
    if (num <= 0 || !buy(offer.id, num)) continue;
    spent[pic] = (spent[pic] ?? 0) + num * price;
    manager.tried.add(offer.reward[0].pic);
  }
}

function visit(manager: Manager, { func, goods, buy }: Counter): void {
  if (manager.isOpen(func)) pickFrom(manager, goods(manager), (id, num) => manager.attempt(buy, { id, num }));
}

/** The daily shop and the free packs every day, each other shop every third. */
export function goShopping(manager: Manager, day: number): void {
  for (const shop of [DAILY, ...OTHERS.filter((_, index) => index % 3 === day % 3)]) visit(manager, shop);
  if (manager.seesDot('packShopBuy'))
    for (const { id, cost, buyTimes } of manager.ask('shop@getPackInfo').packShopInfo)
      if (cost === 0 && buyTimes === 0) manager.ask('shop@buyPackShop', { id });

  const activityId = ActivityId.DLS_Shop;
  const { shopList = [] } = (manager.attempt('activity@getInfo', { activityId }) ?? {}) as { shopList?: Article[] };
  pickFrom(manager, shopList, (id, num) =>
    manager.attempt('activity@getReward', { activityId, param: `${id}:${num}` }),
  );
}

/** His only money: pay points are had in no other way. He buys the fewest, and diamonds with them. */
export function spendMoneyOnce(manager: Manager): void {
  const [points] = manager.ask('pay@payPointInfo').goods;
  manager.ask('pay@createPayOrder', { itemId: points.goodsId });
  manager.wait();
  manager.ask('pay@payTest', { itemId: manager.ask('pay@info').goods[0].goodsId });
}
