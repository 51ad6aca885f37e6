import type { Account } from './Account';
import { dayNumber } from './days';
import { restoreEnergy } from './energy';
import { defineSlice } from './Owner';
import type { World } from './World';

type DailyReset = (account: Account, world: World) => void;

const resets: DailyReset[] = [];

/** Runs `reset` for each player once a day, before anything else they do or see on that day. */
export function onNewDay(reset: DailyReset): void {
  resets.push(reset);
}

/** Day and time of the last visit. */
export const visitData = defineSlice('visits', () => ({ day: 0, time: 0 }));

/** The time is noted this exactly, so that not every request is a change to save. */
const EXACT_TO = 60_000;

/** Brings a player's state up to the present. Called before each request, and every minute while they are there. */
export function catchUp(account: Account, world: World): void {
  const now = world.clock.now();
  const visits = visitData(account);
  visits.time = Math.floor(now / EXACT_TO) * EXACT_TO;
  restoreEnergy(account, visits.time);
  const today = dayNumber(now);
  if (visits.day === today) return;
  visits.day = today;
  for (const reset of resets) reset(account, world);
}
