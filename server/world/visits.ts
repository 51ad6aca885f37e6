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

const visitData = defineSlice('visits', () => ({ day: 0 }));

/** Brings a player's state up to the present. Called before each request, and every minute while they are there. */
export function catchUp(account: Account, world: World): void {
  const now = world.clock.now();
  restoreEnergy(account, now);
  const visits = visitData(account);
  const today = dayNumber(now);
  if (visits.day === today) return;
  visits.day = today;
  for (const reset of resets) reset(account, world);
}
