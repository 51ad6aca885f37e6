import { players, playersOf } from '../../../content/catalogue/players';
import { playerReward, type Reward } from '../../../content/catalogue/rewards';
import type { Account } from '../../world/Account';
import { between, pick, pickWeighted, type Random } from '../../world/chance';
import { dayNumber } from '../../world/days';
import { defineSlice } from '../../world/Owner';
import { counted } from '../../world/progress/counters';
import { standingOf } from '../../world/progress/standing';
import { ownedMemberIds } from '../../world/squad/roster';

/** By quality: a player's worth in gold, the chance of a plain attempt, and the tier from which he listens. */
export const GRADES: Record<number, { value: number; chance: number; tier: number }> = {
  2: { value: 20_000, chance: 0.9, tier: 0 },
  3: { value: 80_000, chance: 0.6, tier: 0 },
  4: { value: 600_000, chance: 0.3, tier: 2 },
  5: { value: 4_000_000, chance: 0.12, tier: 6 },
};

/** The players who listen from the higher of two tiers on. */
export const wonOverBy = (from: number, to: number): Reward[] =>
  players
    .filter(({ quality }) => quality in GRADES && GRADES[quality].tier > from && GRADES[quality].tier <= to)
    .map(({ memberId }) => playerReward(memberId));

/** Each manager may sign each of them once, and a server has only so many of each. */
export const SPECIALS = players.filter(({ sp, quality }) => sp === 1 && quality in GRADES);
export const SPECIAL_STOCK = 20;
export const specialsGone = defineSlice<Record<number, number>>('marketStock', () => ({}));

/** Percent above or below a player's value. */
export const LOWEST_RATE = -30;
const HIGHEST_RATE = 25;

/** Amount and value of the items that may stand in the last place. */
const ITEMS: [pic: string, num: number, value: number][] = [
  ['icon_signsucc', 1, 150_000],
  ['icon_draw', 1, 300_000],
  ['item_star', 10, 100_000],
];

/** What stands in one place of a player's market, and what he has tried on it. */
export interface Offer {
  id: number;
  /** 0 for an item. */
  memberId: number;
  item?: (typeof ITEMS)[number];
  rate: number;
  isTaken: boolean;
  signs: number;
  raises: number;
  pies: number;
}

const market = defineSlice('market', () => ({ day: 0, lastId: 0, offers: [] as Offer[], specials: [] as number[] }));

export const signedSpecials = (account: Account): number[] => market(account).specials;

/** Of all others there are always more. */
export const isSpecialLeft = (account: Account, memberId: number): boolean =>
  !signedSpecials(account).includes(memberId) && (specialsGone(account.world.shared)[memberId] ?? 0) < SPECIAL_STOCK;

function qualityFor(random: Random, tier: number): number {
  const weights = [Math.max(10, 60 - 6 * tier), 30 + 3 * tier, 4 + tier];
  return pickWeighted(
    random,
    weights.map((weight, i) => ({ weight, quality: 3 + i })),
  ).quality;
}

/** The first place always holds a player whom any club may sign. */
const FIRST_QUALITY = 3;

const playersLeft = (account: Account, quality: number, without: readonly number[]) =>
  playersOf(quality).filter(
    ({ memberId, sp }) => !without.includes(memberId) && (!sp || isSpecialLeft(account, memberId)),
  );

export function renewOffers(account: Account): void {
  const { random, clock } = account.world;
  const data = market(account);
  const chosen: number[] = [];
  const offer = (memberId: number, item?: Offer['item']): Offer => {
    const rate = 5 * between(random, LOWEST_RATE / 5, HIGHEST_RATE / 5);
    return { id: ++data.lastId, memberId, item, rate, isTaken: false, signs: 0, raises: 0, pies: 0 };
  };
  const player = (quality: number) => {
    chosen.push(pick(random, playersLeft(account, quality, chosen)).memberId);
    return offer(chosen.at(-1)!);
  };
  const anybody = () => player(qualityFor(random, standingOf(account).leagueLv));
  data.offers = [player(FIRST_QUALITY), anybody(), random() < 0.3 ? offer(0, pick(random, ITEMS)) : anybody()];
  data.day = dayNumber(clock.now());
}

/** The player has not seen today's offers yet. */
export const isMarketNew = (account: Account): boolean => market(account).day !== dayNumber(account.world.clock.now());

export function offersOf(account: Account): Offer[] {
  if (isMarketNew(account)) renewOffers(account);
  return market(account).offers;
}

/**
 * For whoever looks at the market. A lesson leads to a club's first signing, in the first place: that is somebody new to the
 * club, for no more than he is worth. Who was offered there before may have joined it since.
 */
export function shownOffers(account: Account): Offer[] {
  const offers = offersOf(account);
  if (counted(account, 'playerSigned') > 0) return offers;
  const [first] = offers as [Offer];
  const owned = ownedMemberIds(account);
  const others = playersLeft(account, FIRST_QUALITY, [...owned, ...offers.map(({ memberId }) => memberId)]);
  const isKnown = owned.has(first.memberId) && others.length > 0;
  if (isKnown)
    Object.assign(first, { id: ++market(account).lastId, memberId: pick(account.world.random, others).memberId });
  first.rate = Math.min(first.rate, 0);
  return offers;
}
