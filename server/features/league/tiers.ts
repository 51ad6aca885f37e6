import { clubs } from '../../../content/catalogue/clubs';
import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import { Outcome } from '../../../src/names/match/battle';
import { usualStrength } from '../../world/bots/bots';
import { seeded, shuffled } from '../../world/chance';

const TOP_TIER = 15;
const PROMOTED = 2;
/** The strengths of a group's other clubs, as shares of what is usual in its tier. */
const FIELD = [1.1, 1.02, 0.96, 0.9, 0.85, 0.8, 0.72];
const LEVELS_A_TIER = 11;

export interface Rival {
  name: string;
  badge: string;
  strength: number;
}

/** The tier in which a club of this level usually plays. */
export const usualTier = (lv: number): number => Math.min(TOP_TIER, Math.ceil(lv / LEVELS_A_TIER));

/** Seven clubs for a season. */
export function rivalsFor(tier: number, seed: string): Rival[] {
  const random = seeded(seed);
  const usual = usualStrength(LEVELS_A_TIER * tier - 6);
  const names = shuffled(random, clubs);
  return shuffled(random, FIELD).map((share, index) => ({
    name: names[index].name,
    badge: names[index].badge,
    strength: Math.round(usual * share),
  }));
}

/** The first two go up and the last one down, as far as there are tiers. */
export function tierChange(tier: number, rank: number): number {
  if (rank <= PROMOTED) return tier < TOP_TIER ? 1 : 0;
  return rank > FIELD.length && tier > 1 ? -1 : 0;
}

const SHARES = { [Outcome.won]: 1, [Outcome.draw]: 0.6, [Outcome.lost]: 0.4 };

export const goldFor = (tier: number): number => 15_000 + 5000 * tier;
export const fansFor = (tier: number, outcome = Outcome.won): number => (40 + 20 * tier) * SHARES[outcome];

export const matchReward = (tier: number, outcome = Outcome.won): Reward[] => [
  itemReward('icon_memberexp', Math.round(1500 * tier * SHARES[outcome])),
  itemReward('icon_money', Math.round(goldFor(tier) * SHARES[outcome])),
  itemReward('icon_exp', 20 + 10 * tier),
];

const DIAMONDS_BY_RANK = [200, 150, 120, 100, 80, 60, 50, 40];

export const seasonReward = (tier: number, rank: number): Reward[] => [
  itemReward('icon_diam', DIAMONDS_BY_RANK[rank - 1] + 20 * tier),
];
