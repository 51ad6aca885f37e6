import { chestReward, itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { ChestPoints } from '../../../src/features/plaza/records';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { RED_PACKET } from '../../../src/names/society/plaza';
import { demand } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { between } from '../../world/chance';
import { dayNumber } from '../../world/days';
import { defineSlice } from '../../world/Owner';
import { pay } from '../../world/player';
import { allowed, type Limit, left, use } from '../../world/progress/limits';
import { give } from '../../world/rewards';

/** A kind of parade float. */
export interface FloatKind {
  type: number;
  /** Grade and number of the chests that it drops. */
  grade: number;
  chests: number;
  /** Association points for its sender, which also count in the ranking. */
  points: number;
  /** How often bots send it. */
  weight: number;
}

export const FLOATS: readonly FloatKind[] = [
  { type: 1, grade: 1, chests: 4, points: 10, weight: 30 },
  { type: 2, grade: 2, chests: 4, points: 30, weight: 25 },
  { type: 3, grade: 3, chests: 4, points: 60, weight: 15 },
  { type: 4, grade: 3, chests: 5, points: 80, weight: 10 },
  { type: 5, grade: 4, chests: 4, points: 150, weight: 5 },
  { type: 6, grade: 5, chests: 3, points: 300, weight: 2 },
  { type: 7, grade: RED_PACKET, chests: 6, points: 200, weight: 6 },
];

const COSTS: Record<number, number> = { 1: 0, 2: 20, 3: 50, 4: 120, 5: 300, [RED_PACKET]: 0 };
const MORNING = new Map([
  [1, 5],
  [2, 3],
  [3, 1],
]);
/** Of one grade; a float drops no further ones. */
const MOST_LYING = 30;

/** What pays for chests before the contribution does. */
const allowance: Limit = { key: 'plaza chest points', period: 'day', max: 200 };

/** The chests that lie in the plaza for one player, by grade. Each day begins with a few at least. */
const street = defineSlice('plazaChests', () => ({ day: 0, lying: {} as Record<number, number> }));

export function lyingChests(account: Account): Record<number, number> {
  const [kept, today] = [street(account), dayNumber(account.world.clock.now())];
  if (kept.day === today) return kept.lying;
  kept.day = today;
  // Yesterday's stay: who is in the plaza as the day turns still sees them.
  for (const [grade, num] of MORNING) kept.lying[grade] = Math.max(kept.lying[grade] ?? 0, num);
  return kept.lying;
}

export const chestCost = (grade: number): number => COSTS[grade];

/** Answers how many of them found room. */
export function addChests(account: Account, grade: number, num: number): number {
  const lying = lyingChests(account);
  const before = lying[grade] ?? 0;
  lying[grade] = Math.min(MOST_LYING, before + num);
  return lying[grade] - before;
}

export const chestPoints = (account: Account): ChestPoints => ({
  leftAvatarChestPoint: left(account, allowance),
  maxAvatarChestPoint: allowed(account, allowance),
});

/** What a chest holds. */
export const chestContent = (grade: number, diamonds: number): Reward =>
  grade === RED_PACKET ? itemReward('icon_diam', diamonds) : chestReward(grade);

/** Pays for one of the chests that lie there, and takes it. */
export function pickUp(account: Account, grade: number): RewardRecord[] {
  const lying = lyingChests(account);
  demand(lying[grade] > 0, '宝箱已经不在了');
  lying[grade] -= 1;
  const free = Math.min(chestCost(grade), left(account, allowance));
  if (free > 0) use(account, allowance, free);
  pay(account, { fifaContribution: chestCost(grade) - free });
  return give(account, [chestContent(grade, between(account.world.random, 2, 10))]);
}
