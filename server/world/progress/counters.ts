import { dayNumber } from '../days';
import { defineSlice, type Owner } from '../Owner';
import type { Currency } from '../player';

/**
 * What players do that others ask about. A feature adds its own:
 * `declare module '…/progress/counters' { interface Deeds { coffeeMade: true } }`.
 */
export interface Deeds extends Record<`spent:${Currency}`, true> {
  /** Once for each day on which the player was there. */
  login: true;
  /** Money, in whole units. */
  paid: true;
  advertSeen: true;
  goodsBought: true;
  playerDrawn: true;
  equipmentDrawn: true;
  coachDrawn: true;
  legendDrawn: true;
  legendRefined: true;
  playerSigned: true;
  /** One for each level or star gained. */
  playerLevelUp: true;
  playerStarUp: true;
  equipmentLevelUp: true;
  coachLevelUp: true;
  /** Of every kind. */
  matchPlayed: true;
  matchWon: true;
  goalScored: true;
  /** Won or swept. */
  stageWon: true;
  challengeWon: true;
  chestOpened: true;
  leaguePlayed: true;
  leagueWon: true;
  arenaPlayed: true;
  arenaWon: true;
  rankedPlayed: true;
  rankedWon: true;
}

export type Deed = keyof Deeds;

/** The day under which stands what was done before anybody counted. */
const LONG_AGO = 0;

const VETERAN: Partial<Record<Deed, number>> = {
  login: 96,
  'spent:diam': 48_000,
  'spent:gold': 32_000_000,
  'spent:energy': 14_000,
  goodsBought: 210,
  playerDrawn: 420,
  equipmentDrawn: 160,
  coachDrawn: 40,
  playerSigned: 18,
  playerLevelUp: 760,
  playerStarUp: 44,
  equipmentLevelUp: 900,
  coachLevelUp: 110,
  matchPlayed: 940,
  matchWon: 702,
  goalScored: 1830,
  stageWon: 1250,
  chestOpened: 860,
  leaguePlayed: 196,
  leagueWon: 141,
  arenaPlayed: 230,
  arenaWon: 162,
};

/** The days on which a deed was done, the earliest first, and how often it had been done by the end of each. */
interface Tally {
  days: number[];
  sums: number[];
}

const counters = defineSlice<Partial<Record<Deed, Tally>>>('tallies', ({ start }) =>
  start === 'veteran'
    ? Object.fromEntries(Object.entries(VETERAN).map(([deed, n]) => [deed, { days: [LONG_AGO], sums: [n] }]))
    : {},
);

/** Called where the deed happens, and nowhere else. */
export function count(owner: Owner, deed: Deed, times = 1): void {
  if (times <= 0) return;
  const all = counters(owner);
  const today = dayNumber(owner.world.clock.now());
  all[deed] ??= { days: [today], sums: [0] };
  const { days, sums } = all[deed];
  if (today > days[days.length - 1]) {
    days.push(today);
    sums.push(sums[sums.length - 1]);
  }
  sums[sums.length - 1] += times;
}

/** How often it was done from a day on (see `dayNumber`); without one, ever. */
export function counted(owner: Owner, deed: Deed, sinceDay = Number.NEGATIVE_INFINITY): number {
  const tally = counters(owner)[deed];
  if (!tally) return 0;
  const { days, sums } = tally;
  let before = sinceDay > days[0] ? days.length : 0;
  while (before > 0 && days[before - 1] >= sinceDay) before--;
  return sums[sums.length - 1] - (before > 0 ? sums[before - 1] : 0);
}

/** How often it was done on the days of a span. */
export const countedIn = (owner: Owner, deed: Deed, { start, end }: { start: number; end: number }): number =>
  counted(owner, deed, dayNumber(start)) - counted(owner, deed, dayNumber(end));
