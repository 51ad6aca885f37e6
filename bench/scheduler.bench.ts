/*
 * Compares a step of the scheduler over 1,000 tasks with calling the same callbacks directly. Both
 * ways drive the same counters, which timeOf sets to zero first, and they alternate over 40
 * rounds.
 */
import { TaskScheduler } from '../src/core/scheduler/TaskScheduler';

const TASKS = 1000;
const STEPS = 500;
const ROUNDS = 40;
const STEP = 1 / 30;

interface Counter {
  count: number;
  tick(dt: number): void;
}

const counters = Array.from(
  { length: TASKS },
  (): Counter => ({
    count: 0,
    tick() {
      // Counts on its receiver, so both the scheduler and the plain loop have to be given the
      // counter along with the function.
      this.count++;
    },
  }),
);

/** Milliseconds for one step over all counters. */
function timeOf(step: () => void): number {
  for (const counter of counters) counter.count = 0;
  const start = performance.now();
  for (let i = 0; i < STEPS; i++) step();
  const time = (performance.now() - start) / STEPS;
  // Each task must have run exactly once a step, 500 times in all; a scheduler that skipped or
  // repeated work would make the time meaningless.
  if (counters.some(({ count }) => count !== STEPS)) throw new Error('a task missed a step');
  return time;
}

/** A logic step of a thousand tasks against calling the same callbacks in a plain loop. The best round of each counts. */
export async function run(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const scheduler = new TaskScheduler();
  for (const counter of counters) scheduler.frameTask(counter.tick, counter);
  const calls = counters.map(counter => ({ func: counter.tick, obj: counter }));
  const best = { plain: Number.POSITIVE_INFINITY, tasks: Number.POSITIVE_INFINITY };
  for (let round = 0; round < ROUNDS; round++) {
    const plain = timeOf(() => {
      for (const { func, obj } of calls) func.call(obj, STEP);
    });
    best.plain = Math.min(best.plain, plain);
    best.tasks = Math.min(
      best.tasks,
      timeOf(() => scheduler.update(STEP)),
    );
  }
  return [{ name: '1,000 scheduler tasks, against a plain loop', ratio: best.tasks / best.plain, limit: 5 }];
}
