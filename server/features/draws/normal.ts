import { FuncId } from '../../../src/names/FuncId';
import { AdType } from '../../../src/names/hosts/AdType';
import { MonthCard } from '../../../src/names/shop';
import type { PoolRecord } from '../../../src/squad/drop/records';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { defineAdvert } from '../../world/money/adverts';
import { hasMonthCard } from '../../world/money/monthCards';
import { defineSlice } from '../../world/Owner';
import { counted } from '../../world/progress/counters';
import { type Limit, left } from '../../world/progress/limits';
import { spanOf } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import { draw, playerPrizes } from '../../world/trade/draws';
import { call, historyOf, type Offer, oddsOf, playerPool, termsOf, ticketsOf, USUAL_PRIZES } from './terms';

const free: Limit = { key: 'freeDraw', period: 'day', max: 1 };
const pool = playerPool('players', USUAL_PRIZES);

/** So many draws of any pool earn one by position. */
const DRAWS_FOR_A_LINE = 50;
const linePools = [0, 1, 2, 3, 4].map(line => ({
  ...playerPool(`line${line}`, playerPrizes({ 4: 85, 5: 13, 6: 2 }, line), []),
  deed: undefined,
}));
const lineDraws = defineSlice('lineDraws', ({ start }) => ({ made: start === 'veteran' ? 7 : 0 }));
const lineProgress = (account: Account) => counted(account, 'playerDrawn') - lineDraws(account).made * DRAWS_FOR_A_LINE;
const mayDrawLine = (account: Account) =>
  hasMonthCard(account, MonthCard.normal) || hasMonthCard(account, MonthCard.luxury);

/** What the draw screen is told of any of its pools. */
export function poolRecord(account: Account, offer: Offer): Omit<PoolRecord, 'leftTime' | 'superCards'> {
  const now = account.world.clock.now();
  return {
    ...termsOf(account, offer),
    freeLeftTime: spanOf(free.period, now).end - now,
    currMemberTypeCall: lineProgress(account),
    targetMemberTypeCall: DRAWS_FOR_A_LINE,
    openMemberType: mayDrawLine(account),
  };
}

register('cardShop@getInfo', ({ account }) => ({
  ...poolRecord(account, { pool, free }),
  leftTime: 0,
  superCards: [],
}));

register('cardShop@call', ({ account, args }) => {
  demandOpen(account, FuncId.Drop);
  return { reward: call(account, { pool, free }, args.int('type')) };
});

register('cardShop@callMemberType', ({ account, args }) => {
  const linePool = linePools[args.int('type', { max: linePools.length - 1 })]!;
  demand(mayDrawLine(account), '激活月卡后才能使用位置招募');
  demand(lineProgress(account) >= DRAWS_FOR_A_LINE, `每招募${DRAWS_FOR_A_LINE}次才能进行一次位置招募`);
  lineDraws(account).made += 1;
  return { reward: draw(account, linePool) };
});

register('cardShop@getProb', () => ({ normalCall: oddsOf(pool) }));

register('cardShop@getMemberTypeProb', ({ args }) => ({
  memberTypeCall: oddsOf(linePools[args.int('type', { max: linePools.length - 1 })]!),
}));

register('cardShop@getExploreRecord', ({ account }) => historyOf(account, pool));

const isOpen = (account: Account) => isFunctionOpen(account, FuncId.Drop);

defineAdvert(AdType.Draw, {
  perDay: 2,
  isOffered: ({ account, id }) => id === 0 && isOpen(account),
  grant: ({ account }) => draw(account, pool),
});

defineTip('cardShop', account => ({
  ticket: isOpen(account) ? ticketsOf(account) : 0,
  freeTips: isOpen(account) && left(account, free) > 0,
}));
defineTip('cardShopMemberType', account => ({
  hasTips: mayDrawLine(account) && lineProgress(account) >= DRAWS_FOR_A_LINE,
}));
