import type { Reward } from '../../../content/catalogue/rewards';
import { demand } from '../../net/Refusal';
import { defineSlice, type Owner } from '../Owner';
import { take } from '../rewards';
import { type Period, spanOf } from '../time/periods';

/** How often something may be done. Limits with the same key share their uses. */
export interface Limit {
  key: string;
  period: Period;
  max: number | ((owner: Owner) => number);
  /** What the player reads when none is left. */
  refusal?: string;
  /** Further uses for sale: one price for each purchase of a period, which brings `uses` of them. */
  more?: { uses: number; prices: readonly Reward[] };
}

interface Uses {
  /** Start of the period that they belong to. */
  since: number;
  used: number;
  bought: number;
}

const limits = defineSlice<Record<string, Uses>>('limits', () => ({}));

function usesOf(owner: Owner, { key, period }: Limit): Uses {
  const since = spanOf(period, owner.world.clock.now()).start;
  const kept = limits(owner)[key];
  return kept?.since === since ? kept : { since, used: 0, bought: 0 };
}

export const used = (owner: Owner, limit: Limit): number => usesOf(owner, limit).used;

/** Purchases of further uses in this period. */
export const bought = (owner: Owner, limit: Limit): number => usesOf(owner, limit).bought;

/** All uses of this period, the bought ones included. */
export const allowed = (owner: Owner, limit: Limit): number =>
  (typeof limit.max === 'number' ? limit.max : limit.max(owner)) + bought(owner, limit) * (limit.more?.uses ?? 0);

export const left = (owner: Owner, limit: Limit): number => Math.max(0, allowed(owner, limit) - used(owner, limit));

/** Takes all these uses, or refuses. */
export function use(owner: Owner, limit: Limit, times = 1): void {
  demand(Number.isInteger(times) && times > 0, '次数有误');
  demand(left(owner, limit) >= times, limit.refusal ?? '剩余次数不足');
  const uses = usesOf(owner, limit);
  limits(owner)[limit.key] = { ...uses, used: uses.used + times };
}

/** Nothing when no more are sold in this period. */
export const priceOfMore = (owner: Owner, limit: Limit): Reward | undefined => limit.more?.prices[bought(owner, limit)];

export function buyMore(owner: Owner, limit: Limit): void {
  const price = priceOfMore(owner, limit);
  demand(price, '购买次数已用完');
  take(owner, [price]);
  const uses = usesOf(owner, limit);
  limits(owner)[limit.key] = { ...uses, bought: uses.bought + 1 };
}

/** What the next purchases cost together. Refuses more than are sold. */
export function priceOfMany(owner: Owner, limit: Limit, purchases: number): Reward {
  const prices = limit.more?.prices.slice(bought(owner, limit), bought(owner, limit) + purchases) ?? [];
  demand(purchases > 0 && prices.length === purchases, '购买次数已用完');
  return { ...prices[0], num: prices.reduce((sum, { num }) => sum + num, 0) };
}

/** Several purchases at once. */
export function buyMany(owner: Owner, limit: Limit, purchases: number): void {
  for (let made = 0; made < purchases; made++) buyMore(owner, limit);
}

/** Begins the period anew before its time. */
export function renew(owner: Owner, limit: Limit): void {
  delete limits(owner)[limit.key];
}
