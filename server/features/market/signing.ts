import { playerById } from '../../../content/catalogue/players';
import { itemReward, playerReward, type Reward } from '../../../content/catalogue/rewards';
import type { MarketEntry, SignOutcome } from '../../../src/features/market/records';
import { FuncId } from '../../../src/names/FuncId';
import { MonthCard } from '../../../src/names/shop';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { hasMonthCard } from '../../world/money/monthCards';
import { vipAllowance } from '../../world/money/vip';
import { pay, playerOf } from '../../world/player';
import { count, counted } from '../../world/progress/counters';
import { fansOf } from '../../world/progress/fans';
import { type Limit, left, use, used } from '../../world/progress/limits';
import { standingOf } from '../../world/progress/standing';
import { give, showReward, take } from '../../world/rewards';
import { lineupOf, placesOf } from '../../world/squad/lineups';
import { defineTip } from '../../world/tips';
import {
  GRADES,
  isMarketNew,
  isSpecialLeft,
  LOWEST_RATE,
  type Offer,
  offersOf,
  renewOffers,
  SPECIAL_STOCK,
  SPECIALS,
  shownOffers,
  signedSpecials,
  specialsGone,
} from './offers';

const ATTEMPTS = { signs: 3, raises: 3, pies: 2 };
/** What each adds to the chance. */
const BONUS = { prop: 0.3, raise: 0.1, pie: 0.35, seasonCard: 0.05 };
/** Each raise adds this share to the price. */
const RAISE_COST = 0.1;
const PROP = itemReward('icon_signsucc', 1);

const CARD_REFRESHES = 2;
const vipRefreshes = vipAllowance(
  level => 3 + level,
  times => `转会市场每天可刷新${times}次（月卡+${CARD_REFRESHES}次）`,
);
const refreshes: Limit = {
  key: 'marketRefresh',
  period: 'day',
  max: owner => vipRefreshes(owner) + (hasMonthCard(owner, MonthCard.normal) ? CARD_REFRESHES : 0),
  refusal: '刷新次数已用完',
};
const refreshCost = (account: Account) => itemReward('icon_diam', 10 * (1 + used(account, refreshes)));

/** The crowd grows with each league match, and each of its levels takes one percent off all prices. */
const fansLvOf = (account: Account) => fansOf(account).lv;

const thingOf = ({ item, memberId }: Offer): Reward => (item ? itemReward(item[0], item[1]) : playerReward(memberId));
const gradeOf = (offer: Offer) => GRADES[thingOf(offer).quality]!;
const tierOf = (offer: Offer) => (offer.item ? 0 : gradeOf(offer).tier);
const pieCost = (offer: Offer) => itemReward('icon_diam', 50 * 2 ** (thingOf(offer).quality - 3));

function priceOf(account: Account, offer: Offer): number {
  const value = offer.item?.[2] ?? gradeOf(offer).value;
  return Math.round((value * (100 + offer.rate) * (100 - fansLvOf(account))) / 10_000);
}

function entryOf(account: Account, offer: Offer, index: number): MarketEntry {
  const { id, memberId, item, rate, isTaken, signs, raises, pies } = offer;
  const thing = thingOf(offer);
  const { sp = 0, type = 0 } = playerById(memberId) ?? {};
  return {
    index,
    marketShopId: id,
    memberId,
    name: thing.name,
    pic: thing.pic,
    quality: thing.quality,
    sp,
    memberType: type,
    basePrice: priceOf(account, offer),
    diffRate: rate / 100,
    isLowestPrice: rate === LOWEST_RATE,
    buyMatchLv: tierOf(offer),
    succ: Number(isTaken),
    group: Number(placesOf(account, lineupOf(account)).some(({ card }) => card.memberId === memberId)),
    itemReward: item && showReward(account, thing),
    signTimesLimit: ATTEMPTS.signs - signs,
    markUpLimit: ATTEMPTS.raises - raises,
    skyPieLimit: ATTEMPTS.pies - pies,
    signAddRate: BONUS.raise,
    skyPieCost: [showReward(account, pieCost(offer))],
  };
}

function openOffer(account: Account, id: number): Offer {
  demandOpen(account, FuncId.Market);
  const offer = offersOf(account).find(one => one.id === id) ?? refuse('转会市场已刷新');
  demand(!offer.isTaken, '已经成交了');
  demand(standingOf(account).leagueLv >= tierOf(offer), '联赛等级不足，他还不愿意加盟');
  return offer;
}

function closeDeal(account: Account, offer: Offer, price: number): SignOutcome {
  pay(account, { gold: price });
  offer.isTaken = true;
  return { succ: true, reward: give(account, [thingOf(offer)]) };
}

/** Only a success costs gold, but the gold must be there. A club's first signing never fails. */
function attempt(account: Account, offer: Offer, kind: keyof typeof ATTEMPTS, bonus = 0): SignOutcome {
  const { memberId } = offer;
  const isSpecial = playerById(memberId)?.sp === 1;
  demand(!offer.item && (kind === 'signs' || offer.signs === ATTEMPTS.signs), '请先尝试正常签约');
  demand(offer[kind] < ATTEMPTS[kind], '剩余次数不足');
  demand(!isSpecial || isSpecialLeft(account, memberId), '他已经被其他球队签走了');
  offer[kind] += 1;
  const price = Math.round(priceOf(account, offer) * (1 + offer.raises * RAISE_COST));
  demand(playerOf(account).gold >= price, '欧元不足');
  const card = hasMonthCard(account, MonthCard.season) ? BONUS.seasonCard : 0;
  const chance = gradeOf(offer).chance + offer.raises * BONUS.raise + card + bonus;
  if (counted(account, 'playerSigned') > 0 && account.world.random() >= chance) return { succ: false, reward: [] };
  if (isSpecial) {
    const gone = specialsGone(account.world.shared);
    gone[memberId] = (gone[memberId] ?? 0) + 1;
    signedSpecials(account).push(memberId);
  }
  count(account, 'playerSigned');
  return closeDeal(account, offer, price);
}

register('market@getMarketMemberList', ({ account }) => ({
  marketMemberList: shownOffers(account)
    .filter(({ memberId, isTaken }) => isTaken || isSpecialLeft(account, memberId))
    .map((offer, index) => entryOf(account, offer, index)),
  matchLv: standingOf(account).leagueLv,
  fansLv: fansLvOf(account),
  fansMarketBuff: 100 + fansLvOf(account),
  refreshCost: [showReward(account, refreshCost(account))],
  refreshTimes: left(account, refreshes),
  signProp: [showReward(account, PROP)],
}));

register('market@refreshMarketMemberList', ({ account }) => {
  demandOpen(account, FuncId.Market);
  const cost = refreshCost(account);
  use(account, refreshes);
  take(account, [cost]);
  renewOffers(account);
  return {};
});

register('market@marketSign', ({ account, args }) => {
  const offer = openOffer(account, args.int('marketShopId'));
  if (offer.item) return closeDeal(account, offer, priceOf(account, offer));
  const usesProp = args.has('useSignProp') && args.int('useSignProp', { max: 1 }) === 1;
  if (usesProp) take(account, [PROP]);
  return attempt(account, offer, 'signs', usesProp ? BONUS.prop : 0);
});

register('market@markUp', ({ account, args }) =>
  attempt(account, openOffer(account, args.int('marketShopId')), 'raises'),
);

register('market@skyPie', ({ account, args }) => {
  const offer = openOffer(account, args.int('marketShopId'));
  take(account, [pieCost(offer)]);
  return attempt(account, offer, 'pies', BONUS.pie);
});

register('market@getSignMemberInfo', ({ account, world }) => ({
  memberList: SPECIALS.map(({ memberId, type }) => ({
    ...playerReward(memberId),
    memberType: type,
    signed: signedSpecials(account).includes(memberId),
    maxNum: SPECIAL_STOCK,
    currNum: specialsGone(world.shared)[memberId] ?? 0,
  })),
}));

const welcome: Limit = { key: 'marketWelcome', period: 'ever', max: 1 };

// Enough for the first place's player at any price. A client on another device asks again, and gets nothing.
register('player@guideLeagueReward', ({ account }) => {
  demandOpen(account, FuncId.Market);
  if (left(account, welcome) === 0) return {};
  use(account, welcome);
  give(account, [itemReward('icon_money', 100_000), PROP]);
  return {};
});

defineTip('leagueMarket', account => ({
  marketRefreshTips: isFunctionOpen(account, FuncId.Market) && isMarketNew(account),
}));
