/*
 * Compares reading a slice of 5,000 cards through world.run with turning the same cards into JSON.
 * Both go through timeOf, so the ratio sets the best of ten rounds against the best of ten.
 */
import { defineSlice } from '../server/world/Owner';
import { World } from '../server/world/World';
import { VirtualClock } from '../src/engine/platform/VirtualClock';

const RUNS = 100;
const ROUNDS = 10;

/** Some 500 KB. */
const storeOf = defineSlice('store', () => ({
  cards: Array.from({ length: 5000 }, (_, id) => ({
    id,
    name: `一位名字不短的球员${id}`,
    level: id % 90,
    attrs: [1, 2, 3, 4, 5, 6, 7, 8].map(attr => attr * id),
  })),
}));

/** Milliseconds of the best round. */
function timeOf(work: () => unknown): number {
  const rounds = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    for (let i = 0; i < RUNS; i++) work();
    return performance.now() - start;
  });
  // A disturbance can only lengthen a round, so the shortest is nearest to the real cost.
  return Math.min(...rounds);
}

/** A request that reads a large slice, against turning that slice into text once. */
export async function run(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const world = new World({ clock: new VirtualClock() });
  // Read once before the timing, so that making the cards is not measured.
  const store = world.run(() => storeOf(world.shared));
  const ratio = timeOf(() => world.run(() => storeOf(world.shared))) / timeOf(() => JSON.stringify(store));
  return [{ name: 'reading a slice of 500 KB, against serialising it', ratio, limit: 0.6 }];
}
