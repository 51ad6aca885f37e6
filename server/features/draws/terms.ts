import { playerById } from '../../../content/catalogue/players';
import { itemReward, playerReward, type Reward } from '../../../content/catalogue/rewards';
import type { DrawHistory, DrawKind, DrawTerms, OddsEntry } from '../../../src/model/records/DrawRecord';
import { DropTypes } from '../../../src/names/DropTypes';
import { DrawType, NO_CAP } from '../../../src/names/squad/draws';
import { demand } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { totalWeight } from '../../world/chance';
import { vipAllowance } from '../../world/money/vip';
import { pay } from '../../world/player';
import { allowed, type Limit, left, use, used } from '../../world/progress/limits';
import { countHeld, showReward, take } from '../../world/rewards';
import { offerDrawShare } from '../../world/society/shares';
import { draw, odds, type Pool, type Prize, playerPrizes, rarestOf, untilPity } from '../../world/trade/draws';

const YELLOW = { every: 10, quality: 4 };
const RED = { every: 100, quality: 5 };
const DIAMONDS_A_DRAW = 150;

/** Percent, by quality. */
export const USUAL_PRIZES = playerPrizes({ 2: 54, 3: 35, 4: 9, 5: 1.7, 6: 0.3 });

/** Special cards are announced by how they play: forwards by 1 for shots and 2 for headers, the others by 3 to 6. */
function withStyle(reward: Reward): Reward {
  if (reward.dropType !== DropTypes.Member) return reward;
  const { type, attType } = playerById(reward.id)!;
  return { ...reward, style: attType || type + 3 };
}

export const playerPool = (key: string, prizes: readonly Prize[], pities = [YELLOW, RED]): Pool => ({
  key,
  prizes: prizes.map(({ reward, weight }) => ({ reward: withStyle(reward), weight })),
  pities,
  deed: 'playerDrawn',
});

/** The usual prizes, where these players share half of their quality's chance. */
export function favouring(memberIds: readonly number[]): Prize[] {
  const stars = memberIds.map(id => playerReward(id));
  return USUAL_PRIZES.map(({ reward, weight }) => {
    const rivals = stars.filter(({ quality }) => quality === reward.quality);
    if (rivals.length === 0) return { reward, weight };
    const peers = USUAL_PRIZES.filter(prize => prize.reward.quality === reward.quality);
    const sharers = memberIds.includes(reward.id) ? rivals.length : peers.length - rivals.length;
    return { reward, weight: totalWeight(peers) / 2 / sharers };
  });
}

/** All pools count towards it. */
const daily: Limit = {
  key: 'playerDraws',
  period: 'day',
  max: vipAllowance(
    level => 100 + 50 * level,
    times => `每天最多可招募${times}次`,
  ),
  refusal: '今日的招募次数不足',
};

/** A pool as one player meets it. */
export interface Offer {
  pool: Pool;
  /** Single draws for nothing. */
  free?: Limit;
  /** All draws of an event. */
  cap?: Limit;
}

const tickets = (num: number) => itemReward('icon_draw', num);
export const ticketsOf = (account: Account): number => countHeld(account, tickets(1));

const kindOf = (account: Account, times: number): DrawKind => ({
  itemCost: showReward(account, tickets(times)),
  resCost: showReward(account, itemReward('icon_diam', times * DIAMONDS_A_DRAW)),
});

export const termsOf = (account: Account, { pool, free, cap }: Offer): DrawTerms => ({
  drawTypes: [kindOf(account, 1), kindOf(account, 10)],
  freeTimes: free ? left(account, free) : 0,
  yellowLeftTimes: Math.min(untilPity(account, pool, YELLOW), untilPity(account, pool, RED)),
  redLeftTimes: untilPity(account, pool, RED),
  dayDrawTimes: used(account, daily),
  maxDayDrawTimes: allowed(account, daily),
  maxDrawTimes: cap ? allowed(account, cap) : NO_CAP,
  drawTimes: cap ? used(account, cap) : 0,
});

/** Tickets first; diamonds pay for those that are missing. */
export function payForDraws(account: Account, times: number): void {
  const held = Math.min(times, ticketsOf(account));
  if (held > 0) take(account, [tickets(held)]);
  pay(account, { diam: (times - held) * DIAMONDS_A_DRAW });
}

/** Draws once or ten times, within the limits and for the price. */
export function call(account: Account, { pool, free, cap }: Offer, type: number) {
  demand(type === DrawType.single || type === DrawType.ten, '抽取次数有误');
  const times = type === DrawType.ten ? 10 : 1;
  if (cap) use(account, cap, times);
  use(account, daily, times);
  if (times === 1 && free && left(account, free) > 0) use(account, free);
  else payForDraws(account, times);
  const drawn = draw(account, pool, times);
  offerDrawShare(
    account,
    drawn.filter(card => 'sp' in card && card.sp === 1),
  );
  return drawn;
}

/** An amount of 0 is not shown: only pieces come in more than one. */
export const oddsOf = (pool: Pool): { members: OddsEntry[] } => ({
  members: odds(pool).map(entry => ({ ...entry, num: entry.num > 1 ? entry.num : 0, line: Number(entry.type ?? -1) })),
});

export const historyOf = (account: Account, pool: Pool): DrawHistory => ({
  nextRedTimes: RED.every - untilPity(account, pool, RED),
  exploreType: rarestOf(account, pool).map(({ reward, times }) => ({ reward: [showReward(account, reward)], times })),
});
