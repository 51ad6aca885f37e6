import type { Account } from '../Account';
import { dayNumber } from '../days';
import { defineSlice } from '../Owner';
import { count } from '../progress/counters';
import { restoreEnergy } from '../things/energy';
import type { World } from '../World';

type Visit = (account: Account, world: World) => void;

const resets: Visit[] = [];

/** Runs `reset` for each player once a day, before anything else they do or see on that day. */
export function onNewDay(reset: Visit): void {
  resets.push(reset);
}

const catchUps: Visit[] = [];

/** Runs `step` before each request of a player, and every minute while they are there: for what time brings. */
export function onEveryVisit(step: Visit): void {
  catchUps.push(step);
}

const welcomes = new Map<string, Visit>();

/** Runs `welcome` once for each player, before their next request: for a start that is more than a slice of their own. */
export function onFirstVisit(name: string, welcome: Visit): void {
  if (welcomes.has(name)) throw new Error(`Two welcomes are named ${name}.`);
  welcomes.set(name, welcome);
}

/** Day and time of the last visit, and the welcomes that the player has had. */
export const visitData = defineSlice('visits', () => ({ day: 0, time: 0, welcomed: [] as string[] }));

/** The time is noted this exactly, so that not every request is a change to save. */
const EXACT_TO = 60_000;

/** Brings a player's state up to the present. Called before each request, and every minute while they are there. */
export function catchUp(account: Account, world: World): void {
  const now = world.clock.now();
  const visits = visitData(account);
  visits.time = Math.floor(now / EXACT_TO) * EXACT_TO;
  restoreEnergy(account, visits.time);
  for (const [name, welcome] of welcomes) {
    if (visits.welcomed.includes(name)) continue;
    visits.welcomed.push(name);
    welcome(account, world);
  }
  for (const step of catchUps) step(account, world);
  const today = dayNumber(now);
  if (visits.day === today) return;
  visits.day = today;
  count(account, 'login');
  for (const reset of resets) reset(account, world);
}
