import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { ArenaClub } from '../../../src/features/arena/records';
import type { Account } from '../../world/Account';
import { bots } from '../../world/bots/bots';
import { between, type Random } from '../../world/chance';
import { defineSlice } from '../../world/Owner';
import { badgeOf, findPerson, personOf } from '../../world/people';
import type { World } from '../../world/World';

/** Player ids from the first place down. */
const arena = defineSlice('arenaPlaces', () => ({
  ids: [...bots].sort((a, b) => b.combatPower - a.combatPower).map(({ playerId }) => playerId),
}));

export const placesOf = (world: World): readonly string[] => arena(world.shared).ids;

/** From 1; 0 for somebody who has never been here. */
export const rankOf = (world: World, playerId: string): number => placesOf(world).indexOf(playerId) + 1;

/** Newcomers begin at the end; the veteran stands a little below his equals. */
export function enterArena(account: Account): number {
  const { world, playerId, start } = account;
  const { ids } = arena(world.shared);
  if (!ids.includes(playerId)) {
    const { combatPower } = personOf(account);
    const stronger = bots.filter(bot => bot.combatPower > 0.85 * combatPower).length;
    ids.splice(start === 'veteran' ? stronger : ids.length, 0, playerId);
  }
  return rankOf(world, playerId);
}

export function swapPlaces(world: World, one: string, other: string): void {
  const { ids } = arena(world.shared);
  const [a, b] = [ids.indexOf(one), ids.indexOf(other)];
  [ids[a], ids[b]] = [ids[b], ids[a]];
}

/** The holder of the rank and all between make room. */
export function climb(world: World, playerId: string, rank: number): void {
  const { ids } = arena(world.shared);
  ids.splice(ids.indexOf(playerId), 1);
  ids.splice(rank - 1, 0, playerId);
}

const OPPONENTS = 3;

/** Three ranks for a club to challenge, the best first: above it, or below where there are too few. */
export function drawRanks(random: Random, rank: number): number[] {
  if (rank <= OPPONENTS) return [1, 2, 3, 4].filter(other => other !== rank);
  const step = Math.max(1, Math.floor(rank / 12));
  return [3, 2, 1].map(far => rank - between(random, (far - 1) * step + 1, far * step));
}

/** The last rank of each band, and its diamonds. */
const BANDS = [
  [1, 300],
  [2, 260],
  [3, 230],
  [10, 200],
  [20, 160],
  [50, 120],
  [100, 90],
  [200, 60],
];
const BEYOND_BANDS = 40;

/** What a rank is paid each day. */
export function rankReward(rank: number): Reward[] {
  const diamonds = BANDS.find(([last]) => rank <= last)?.[1] ?? BEYOND_BANDS;
  return [itemReward('icon_diam', diamonds), itemReward('icon_pvppoint', 5 * diamonds)];
}

export function arenaClub(world: World, playerId: string): ArenaClub {
  const person = findPerson(world, playerId)!;
  return { playerId, teamName: person.name, lv: person.lv, ...badgeOf(person), battlePoint: person.combatPower };
}
