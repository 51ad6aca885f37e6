import { playerReward } from '../../../content/catalogue/rewards';
import type { StarCollection } from '../../../src/model/records/competitions/campaign';
import { LARGE_CALL } from '../../../src/names/competitions/stages';
import { FuncId } from '../../../src/names/FuncId';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { isFunctionOpen } from '../../world/functions';
import { defineSlice, type Owner } from '../../world/Owner';
import { allStars } from '../../world/progress/campaign';
import { give } from '../../world/rewards';
import { defineTip } from '../../world/tips';
import { draw, type Pool, playerPrizes } from '../../world/trade/draws';

/** The prices of the calls, in stars: the first ones come cheap, the later ones go round and round. */
const FIRST_CALLS = [5, 5, 5, 10, 10, 15, LARGE_CALL];
const LATER_CALLS = [15, 20, 25, LARGE_CALL];
/**
 * The first calls each bring a player whom a guide then puts on the pitch. Who has missed a call gets both at once, as the
 * next guide wants the second.
 */
const PROMISED = [1042, 1018];
const VETERAN_CALLS = 8;

const SMALL = { pool: { key: 'starCall', prizes: playerPrizes({ 2: 55, 3: 40, 4: 5 }) }, players: 3 };
const LARGE = {
  pool: { key: 'largeStarCall', prizes: playerPrizes({ 3: 50, 4: 44, 5: 6 }), pities: [{ every: 5, quality: 5 }] },
  players: 5,
} satisfies { pool: Pool; players: number };

interface Calls {
  made: number;
  /** How many of the promised players have come; as many as there were calls, unless it says otherwise. */
  promised?: number;
}

const calls = defineSlice('starCalls', ({ start }): Calls => ({ made: start === 'veteran' ? VETERAN_CALLS : 0 }));

const priceOf = (call: number): number =>
  FIRST_CALLS[call] ?? LATER_CALLS[(call - FIRST_CALLS.length) % LATER_CALLS.length];

function collectionOf(owner: Owner): StarCollection {
  const { made } = calls(owner);
  const allStarNum = allStars(owner);
  let starNum = allStarNum;
  for (let call = 0; call < made; call++) starNum -= priceOf(call);
  let canTimes = 0;
  for (let left = starNum; left >= priceOf(made + canTimes); canTimes++) left -= priceOf(made + canTimes);
  let bigTimes = 1;
  while (priceOf(made + bigTimes - 1) !== LARGE_CALL) bigTimes++;
  return { starNum, price: priceOf(made), canTimes, bigTimes, allStarNum };
}

register('cardShop@getPowerInfo', ({ account }) => collectionOf(account));

register('cardShop@callStar', ({ account }) => {
  const { canTimes, price } = collectionOf(account);
  demand(isFunctionOpen(account, FuncId.MissionStar), '该功能尚未开启');
  demand(canTimes > 0, '星星不足');
  const { pool, players } = price === LARGE_CALL ? LARGE : SMALL;
  const own = calls(account);
  const { promised = own.made } = own;
  const due = PROMISED.slice(promised, own.made + canTimes);
  Object.assign(own, { made: own.made + 1, promised: promised + due.length });
  const certain = give(
    account,
    due.map(id => playerReward(id)),
  );
  return { reward: [...certain, ...draw(account, pool, players - certain.length)] };
});

defineTip('starCall', account => ({
  canTimes: isFunctionOpen(account, FuncId.MissionStar) ? collectionOf(account).canTimes : 0,
}));
