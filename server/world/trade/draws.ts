import { playersOf } from '../../../content/catalogue/players';
import { equipmentReward, playerReward, type Reward } from '../../../content/catalogue/rewards';
import { equipment } from '../../../content/catalogue/squad/equipment';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { demand } from '../../net/Refusal';
import { pickWeighted, totalWeight } from '../chance';
import { defineSlice, type Owner } from '../Owner';
import { count, type Deed } from '../progress/counters';
import { give } from '../rewards';

export interface Prize {
  reward: Reward;
  weight: number;
}

/** A promise: among any `every` draws in a row, one prize is of this quality or better. */
export interface Pity {
  every: number;
  quality: number;
}

/** What can be drawn. Prices and daily limits are its feature's. */
export interface Pool {
  /** Pools with one key share their promises' counts and their history. */
  key: string;
  prizes: readonly Prize[];
  pities?: readonly Pity[];
  deed?: Deed;
}

interface Drawn {
  /** Draws since the last prize that kept a promise, by its quality. */
  misses: Record<number, number>;
  /** The newest first; times in milliseconds. */
  history: { time: number; reward: Reward }[];
  /** The prizes that were good enough for the highest promise, each with the draws that it took; the newest first. */
  rarest?: { reward: Reward; times: number }[];
}

const KEPT_HISTORY = 50;
const MOST_AT_ONCE = 100;

const draws = defineSlice<Record<string, Drawn>>('draws', () => ({}));

const drawnFrom = (owner: Owner, { key }: Pool): Drawn => draws(owner)[key] ?? { misses: {}, history: [] };

/** In how many draws at the latest a promise is kept. */
export const untilPity = (owner: Owner, pool: Pool, { every, quality }: Pity): number =>
  Math.max(1, every - (drawnFrom(owner, pool).misses[quality] ?? 0));

function drawOne(owner: Owner, pool: Pool): Reward {
  const { prizes, pities = [] } = pool;
  const due = pities.filter(pity => untilPity(owner, pool, pity) === 1);
  const least = Math.max(0, ...due.map(({ quality }) => quality));
  const { reward } = pickWeighted(
    owner.world.random,
    prizes.filter(prize => prize.reward.quality >= least),
  );
  const { misses, history, rarest = [] } = drawnFrom(owner, pool);
  const best = Math.max(...pities.map(({ quality }) => quality));
  const luck = pities.length > 0 && reward.quality >= best ? [{ reward, times: (misses[best] ?? 0) + 1 }] : [];
  for (const { quality } of pities) misses[quality] = reward.quality >= quality ? 0 : (misses[quality] ?? 0) + 1;
  draws(owner)[pool.key] = {
    misses,
    rarest: [...luck, ...rarest].slice(0, KEPT_HISTORY),
    history: [{ time: owner.world.clock.now(), reward }, ...history].slice(0, KEPT_HISTORY),
  };
  return reward;
}

/** Draws, and gives what is drawn. */
export function draw(owner: Owner, pool: Pool, times = 1): RewardRecord[] {
  demand(Number.isInteger(times) && times > 0 && times <= MOST_AT_ONCE, '抽取次数有误');
  if (pool.deed) count(owner, pool.deed, times);
  return give(
    owner,
    Array.from({ length: times }, () => drawOne(owner, pool)),
  );
}

export const history = (owner: Owner, pool: Pool): Readonly<Drawn['history']> => drawnFrom(owner, pool).history;

/** What was drawn from any pool in a span of time, as far as the histories go back. */
export const drawnIn = (owner: Owner, { start, end }: { start: number; end: number }): Reward[] =>
  Object.values(draws(owner))
    .flatMap(drawn => drawn.history)
    .filter(({ time }) => time >= start && time < end)
    .map(({ reward }) => reward);

export const rarestOf = (owner: Owner, pool: Pool): NonNullable<Drawn['rarest']> => drawnFrom(owner, pool).rarest ?? [];

/** Each prize with its chance from 0 to 1, in a draw for which no promise is due. */
export function odds({ prizes }: Pool): (Reward & { prob: number })[] {
  const total = totalWeight(prizes);
  return prizes.map(({ reward, weight }) => ({ ...reward, prob: weight / total }));
}

/** Weights by quality; the things of a quality share its weight. */
type Weights = Readonly<Record<number, number>>;

export const prizesBy = (weights: Weights, ofQuality: (quality: number) => Reward[]): Prize[] =>
  Object.entries(weights).flatMap(([quality, weight]) => {
    const rewards = ofQuality(Number(quality));
    return rewards.map(reward => ({ reward, weight: weight / rewards.length }));
  });

/** The catalogue's players, or those of one position. */
export const playerPrizes = (weights: Weights, type?: number): Prize[] =>
  prizesBy(weights, quality => playersOf(quality, type).map(({ memberId }) => playerReward(memberId)));

export const equipmentPrizes = (weights: Weights): Prize[] =>
  prizesBy(weights, quality =>
    equipment.filter(piece => piece.quality === quality).map(({ id }) => equipmentReward(id)),
  );
