/*
 * Runs the daily shop, made of fixed staples and a changing part, and the weekly shop paid in
 * match coins. Buying goes through one request that offers whichever shops are open to the
 * account. The daily part can be restocked by a refresh, free at first and then paid in diamonds,
 * or by an advert. Both end in `restockDaily`, but only the refresh counts towards `refreshes` and
 * so raises the next price.
 */
import {
  equipmentPieceReward,
  equipmentReward,
  itemReward as item,
  playerReward,
} from '../../../content/catalogue/rewards';
import { equipment } from '../../../content/catalogue/squad/equipment';
import { FuncId } from '../../../src/names/FuncId';
import { AdType } from '../../../src/names/hosts/AdType';
import { BARGAIN_ID, ShopKind } from '../../../src/names/shop';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { defineAdvert } from '../../world/money/adverts';
import { vipAllowance } from '../../world/money/vip';
import { allowed, type Limit, use, used } from '../../world/progress/limits';
import { showRewards, take } from '../../world/rewards';
import { defineTip } from '../../world/tips';
import { buy, goodsOf, hasFreeGoods, restock, type Shop } from '../../world/trade/shops';
import { soldFor } from './article';
import { hasWeekCard } from './weekCard';

const [forGold, forDiamonds, forCoins] = [soldFor('icon_money'), soldFor('icon_diam'), soldFor('icon_kfmatch3')];
/**
 * Takes the first piece of that quality in catalogue order. A quality that no piece has would fail
 * while the module loads.
 */
const firstPiece = (quality: number, number: number) =>
  equipmentReward(equipment.find(piece => piece.quality === quality)!.id, number);

/** Paid refreshes and adverts have counts of their own. */
const DAILY = { period: 'day', restocks: Number.POSITIVE_INFINITY } as const;

/**
 * `restockDaily` restocks these along with the changing goods.
 */
const staples: Shop = {
  key: 'dailyStaples',
  ...DAILY,
  goods: [
    forDiamonds(1001, item('icon_money', 20_000), 0, 1, { period: 'day' }),
    forDiamonds(1002, item('icon_energy', 60), 50, 3, { period: 'day' }),
    forDiamonds(BARGAIN_ID, item('icon_draw', 1), 100, 1, { discount: -1 }),
  ],
};

const changing: Shop = {
  key: 'daily',
  ...DAILY,
  shown: 9,
  goods: [
    forGold(1011, item('icon_memberexp', 5000), 40_000, 5),
    forGold(1012, item('item_star', 5), 60_000, 3),
    forGold(1013, item('item_polish', 10), 50_000, 5),
    forGold(1014, item('item_playbook', 2), 45_000, 3),
    forGold(1015, item('box_wood', 1), 30_000, 3),
    forGold(1016, item('icon_coachexp', 1000), 40_000, 5),
    forGold(1017, playerReward(1006), 120_000, 1, { discount: 80 }),
    forGold(1018, firstPiece(3, 7), 150_000, 1),
    forDiamonds(1021, item('icon_money', 200_000), 80, 3, { discount: 80 }),
    forDiamonds(1022, item('icon_signsucc', 1), 60, 2),
    forDiamonds(1023, item('icon_equipdraw02', 1), 90, 2, { discount: 70 }),
    forDiamonds(1024, item('box_silver', 1), 120, 2, { discount: 60 }),
    forDiamonds(1025, item('item_thread', 5), 100, 3),
    forDiamonds(1026, item('item_iron', 10), 70, 3, { discount: 70 }),
    forDiamonds(1027, playerReward(1042, 5), 150, 2, { discount: 50 }),
  ],
};

/**
 * The third argument is the price in coins and the fourth the most that can be bought. An article
 * can override the week of the shop, as the one limited by season does.
 */
const crossServer: Shop = {
  key: 'crossServer',
  period: 'week',
  goods: [
    forCoins(2001, item('icon_draw', 1), 200, 10),
    forCoins(2002, item('icon_greatdraw', 1), 500, 5),
    forCoins(2003, item('icon_equipdraw03', 1), 400, 5),
    forCoins(2004, firstPiece(5, 10), 6000, 1, { period: 'season', discount: 80 }),
    forCoins(2005, item('box_gold', 1), 1500, 2),
    forCoins(2006, item('item_cup', 1), 800, 3),
    forCoins(2007, item('item_equipstar', 2), 600, 5),
    forCoins(2008, item('icon_memberexp', 50_000), 300, 10),
    forCoins(2009, item('icon_money', 500_000), 300, 10),
    forCoins(2010, equipmentPieceReward(equipment.find(({ quality }) => quality === 5)!.id, 5), 1500, 4),
  ],
};

/**
 * The allowance grows with the VIP level: 3 refreshes at level 0, and 5 at level 2.
 */
const refreshes: Limit = {
  key: 'dailyShopRefresh',
  period: 'day',
  max: vipAllowance(
    level => 3 + level,
    times => `每日商店每天可刷新${times}次`,
  ),
  refusal: '刷新次数已用完',
};
const REFRESH_STEP = 20;

/** The first of a day is free. */
function refreshCost(account: Account) {
  // Successive refreshes cost 0, 20, 40 diamonds and so on, or 0, 10, 20 with a week card. As the
  // step is even, the half stays a whole number.
  const price = (used(account, refreshes) * REFRESH_STEP) / (hasWeekCard(account) ? 2 : 1);
  // A free refresh has an empty cost, not one of 0 diamonds, so nothing is shown or taken.
  return price ? [item('icon_diam', price)] : [];
}

function restockDaily(account: Account): void {
  for (const shop of [staples, changing]) restock(account, shop);
}

const isDailyOpen = (account: Account) => isFunctionOpen(account, FuncId.DailyShop);

register('shop@getDailyInfo', ({ account }) => {
  demandOpen(account, FuncId.DailyShop);
  // The index runs on through both shops, so the changing goods are numbered after the staples.
  return {
    shopInfo: [staples, changing].flatMap(shop => goodsOf(account, shop)).map((goods, index) => ({ ...goods, index })),
    refreshNum: used(account, refreshes),
    maxRefreshNum: allowed(account, refreshes),
    refreshCost: showRewards(account, refreshCost(account)),
  };
});

register('shop@getInfo', ({ account, args }) => {
  // With the same lowest and highest value, only this one kind of shop is accepted; the daily shop
  // has its own request.
  args.int('type', { min: ShopKind.crossServer, max: ShopKind.crossServer });
  demandOpen(account, FuncId.kfMatch);
  return { shopInfo: goodsOf(account, crossServer) };
});

register('shop@buy', ({ account, args }) => {
  // A closed shop is left out of the search instead of refusing the purchase, so one closed
  // function does not block buying from the other. Article ids must differ between the shops,
  // because the id alone picks the goods.
  const open = [
    ...(isDailyOpen(account) ? [staples, changing] : []),
    ...(isFunctionOpen(account, FuncId.kfMatch) ? [crossServer] : []),
  ];
  return { reward: buy(account, open, args.int('id'), args.int('num')) };
});

register('shop@refresh', ({ account, args }) => {
  args.int('type', { min: ShopKind.daily, max: ShopKind.daily });
  demandOpen(account, FuncId.DailyShop);
  // The cost is worked out before `use`, which raises the count; the other way round, the free
  // refresh would already cost 20.
  const cost = refreshCost(account);
  use(account, refreshes);
  take(account, cost);
  restockDaily(account);
  return {};
});

defineAdvert(AdType.Shop_refresh, {
  perDay: 2,
  isOffered: ({ account, id }) => id === 0 && isDailyOpen(account),
  grant({ account }) {
    restockDaily(account);
    // The restock is itself the reward, so there is nothing to hand out.
    return [];
  },
});

defineTip('dailyShop', account => {
  const isOpen = isDailyOpen(account);
  const freeItemTips = isOpen && hasFreeGoods(account, staples);
  // The refresh tip shows until the free refresh of the day has been used.
  return { hasTips: freeItemTips, freeItemTips, refreshTips: isOpen && used(account, refreshes) === 0 };
});
