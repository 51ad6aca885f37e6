import { itemReward } from '../../../content/catalogue/rewards';
import { FuncId } from '../../../src/names/FuncId';
import { AdType } from '../../../src/names/hosts/AdType';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { onEveryVisit } from '../../world/accounts/visits';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { defineAdvert } from '../../world/money/adverts';
import { defineSlice, type Owner } from '../../world/Owner';
import { playerOf } from '../../world/player';
import { type Limit, use, used } from '../../world/progress/limits';
import { take } from '../../world/rewards';
import { HOUR, MINUTE } from '../../world/time/periods';
import { defineTip } from '../../world/tips';

export const MAX_FIGHT_TIMES = 12;
const RECOVERY = 2 * HOUR;
/** From one kickoff to the next, in all tiers but the first. */
const REST = MINUTE;
const PRICE = 30;
const MAX_PURCHASES = 10;

const purchases: Limit = { key: 'leagueTimes', period: 'day', max: MAX_PURCHASES, refusal: '今日的购买次数不足' };

/** From when on the next fight time comes back, and until when the team rests. */
const clocks = defineSlice('leagueClocks', () => ({ recoversFrom: 0, restsUntil: 0 }));

// A club without a league saves up none. Once it opens, all are there.
onEveryVisit((account, world) => {
  const player = playerOf(account);
  if (player.leagueTimes >= MAX_FIGHT_TIMES || !isFunctionOpen(account, FuncId.League)) return;
  const regained = Math.floor((world.clock.now() - clocks(account).recoversFrom) / RECOVERY);
  player.leagueTimes = Math.min(MAX_FIGHT_TIMES, player.leagueTimes + regained);
  clocks(account).recoversFrom += regained * RECOVERY;
});

/** Takes a fight time, or refuses. */
export function useFightTime(owner: Owner, tier: number): void {
  const [player, clock, now] = [playerOf(owner), clocks(owner), owner.world.clock.now()];
  demand(player.leagueTimes > 0, '联赛挑战次数不足');
  demand(now >= clock.restsUntil, '球队还在休整，请稍后再战');
  if (player.leagueTimes >= MAX_FIGHT_TIMES) clock.recoversFrom = now;
  player.leagueTimes--;
  if (tier > 1) clock.restsUntil = now + REST;
}

/** Their part of the league's record. */
export function fightTimesRecord(owner: Owner) {
  const [{ leagueTimes }, { recoversFrom, restsUntil }, now] = [
    playerOf(owner),
    clocks(owner),
    owner.world.clock.now(),
  ];
  return {
    fightTimes: leagueTimes,
    maxFightTimes: MAX_FIGHT_TIMES,
    leftMilSec: leagueTimes < MAX_FIGHT_TIMES ? recoversFrom + RECOVERY - now : 0,
    cd: Math.max(0, restsUntil - now),
    buyTimes: used(owner, purchases),
    maxBuyTimes: MAX_PURCHASES,
    buyCost: PRICE,
  };
}

register('league@buyTimes', ({ account, args }) => {
  demandOpen(account, FuncId.League);
  const times = args.int('times', { min: 1 });
  use(account, purchases, times);
  take(account, [itemReward('icon_diam', PRICE * times)]);
  playerOf(account).leagueTimes += times;
  return {};
});

defineAdvert(AdType.League_num, {
  perDay: 2,
  isOffered: ({ account, id }) => id === 0 && isFunctionOpen(account, FuncId.League),
  grant({ account }) {
    playerOf(account).leagueTimes++;
    return [];
  },
});

defineTip('league', account => ({
  fightTips: isFunctionOpen(account, FuncId.League) && playerOf(account).leagueTimes > 0,
}));
