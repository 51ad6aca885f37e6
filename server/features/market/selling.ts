import { itemReward } from '../../../content/catalogue/rewards';
import type { Listing } from '../../../src/features/market/records';
import { FuncId } from '../../../src/names/FuncId';
import { BEST_SOLD_QUALITY, MonthCard, SaleState } from '../../../src/names/shop';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { between } from '../../world/chance';
import { demandOpen } from '../../world/functions';
import { hasMonthCard } from '../../world/money/monthCards';
import { defineSlice } from '../../world/Owner';
import { give } from '../../world/rewards';
import type { Card } from '../../world/squad/cards/Card';
import { cardRecord } from '../../world/squad/cards/cardRecords';
import { levelRefund } from '../../world/squad/cards/cardStars';
import { bench } from '../../world/squad/lineups';
import { cardOf, consume, defineCardTie, singleCard } from '../../world/squad/roster';
import { MINUTE } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import { GRADES } from './offers';

/** Buyers pay a share of what the market asks, so that nobody gains by signing and selling. */
const RESALE = 0.35;
/** An offer, in percent of that. */
const OFFERS = { lowest: 80, highest: 130 };
const SEASON_CARD_FACTOR = 1.1;
const FIRST_WAIT = 2 * MINUTE;
const LATER_WAIT = 10 * MINUTE;

interface Sale {
  id: number;
  cardId: number;
  /** The next offer, which shows from this time on. */
  offerAt: number;
  percent: number;
  wasRefused: boolean;
}

const sales = defineSlice<{ lastId: number; sale?: Sale }>('sale', () => ({ lastId: 0 }));

const isSaleable = ({ star, quality }: Card) => star === 0 && quality <= BEST_SOLD_QUALITY;

defineCardTie({
  holds: (owner, { id }) => sales(owner).sale?.cardId === id,
  release: owner => delete sales(owner).sale,
});

/** A listing lapses when its player has grown beyond what is sold. */
function saleOf(account: Account): Sale | undefined {
  const { sale } = sales(account);
  return sale && isSaleable(cardOf(account, sale.cardId)) ? sale : undefined;
}

function awaitOffer(account: Account, cardId: number, wasRefused: boolean): void {
  const { random, clock } = account.world;
  const data = sales(account);
  const percent = 5 * between(random, OFFERS.lowest / 5, OFFERS.highest / 5);
  const offerAt = clock.now() + (wasRefused ? LATER_WAIT : FIRST_WAIT);
  data.sale = { id: ++data.lastId, cardId, offerAt, percent, wasRefused };
}

const hasOffer = (account: Account, { offerAt }: Sale) => offerAt <= account.world.clock.now();

function listingOf(account: Account, sale: Sale): Listing {
  const card = cardOf(account, sale.cardId);
  const price = Math.round((GRADES[card.quality] ?? GRADES[2]!).value * RESALE);
  const factor = hasMonthCard(account, MonthCard.season) ? SEASON_CARD_FACTOR : 1;
  const isOffered = hasOffer(account, sale);
  const waiting = sale.wasRefused ? SaleState.waitingAgain : SaleState.waiting;
  return {
    playerSellId: sale.id,
    state: isOffered ? SaleState.offered : waiting,
    offerPrice: isOffered ? Math.round((price * sale.percent * factor) / 100) : 0,
    isHighestPrice: isOffered && sale.percent === OFFERS.highest,
    memberInfo: { ...cardRecord(account, card), price },
  };
}

function offeredSale(account: Account, id: number): Sale {
  const sale = saleOf(account);
  return sale?.id === id && hasOffer(account, sale) ? sale : refuse('该报价已失效');
}

register('sell@getInfo', ({ account }) => {
  const sale = saleOf(account);
  return { sellInfo: sale ? [listingOf(account, sale)] : [] };
});

register('sell@sell', ({ account, args }) => {
  demandOpen(account, FuncId.Jiaoyi);
  demand(!saleOf(account), '同时只能挂牌一名球员');
  const card = singleCard(account, args.int('playerMemberId'));
  demand(isSaleable(card), '该球员不能出售');
  awaitOffer(account, card.id, false);
  return {};
});

register('sell@cancelSell', ({ account, args }) => {
  demand(sales(account).sale?.cardId === args.int('playerMemberId'), '该球员没有挂牌');
  delete sales(account).sale;
  return {};
});

// What his levels and breaks have cost comes back with the fee.
register('sell@agreeTransaction', ({ account, args }) => {
  const sale = offeredSale(account, args.int('playerSellId'));
  const fee = itemReward('icon_money', listingOf(account, sale).offerPrice);
  bench(account, sale.cardId);
  return { reward: give(account, [fee, ...levelRefund(consume(account, [sale.cardId]))]) };
});

register('sell@refuseTransaction', ({ account, args }) => {
  awaitOffer(account, offeredSale(account, args.int('playerSellId')).cardId, true);
  return {};
});

defineTip('sell', account => {
  const sale = saleOf(account);
  return { hasSell: !!sale && hasOffer(account, sale) };
});
