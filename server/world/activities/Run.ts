import type { ActivityId } from '../../../src/names/activities/ActivityId';
import type { Account } from '../Account';
import { dayNumber } from '../days';
import { defineSlice } from '../Owner';
import { counted, type Deed } from '../progress/counters';
import type { Limit } from '../progress/limits';
import { type Period, type Span, spanOf } from '../time/periods';

/** One run of an activity for one player, at the time of a request. With the next run all begins anew. */
export class Run {
  readonly now: number;

  constructor(
    readonly id: ActivityId,
    readonly account: Account,
    readonly span: Span,
  ) {
    this.now = account.world.clock.now();
  }

  get leftTime(): number {
    return this.span.end - this.now;
  }

  /** Counts its days from 1. */
  get day(): number {
    return dayNumber(this.now) - dayNumber(this.span.start) + 1;
  }

  /** For limits, goals and shops that last as long as the run. */
  get period(): Period {
    return () => this.span;
  }

  /** For those that begin anew with each of its days. */
  get daily(): Period {
    return now => ({ ...spanOf('day', now), start: Math.max(spanOf('day', now).start, this.span.start) });
  }

  /** A key of its own, for limits, goals, shops and pools. */
  key(name: string): string {
    return `activity ${this.id} ${name}`;
  }

  /** Its one free draw or attempt; with 'day', that of each day. */
  free(per?: 'day'): Limit {
    return { key: this.key('free'), period: per ? this.daily : this.period, max: 1 };
  }

  /** How often a deed was done from its first day on. */
  counted(deed: Deed): number {
    return counted(this.account, deed, dayNumber(this.span.start));
  }

  /** The same for each of its days so far. */
  countedByDay(deed: Deed): number[] {
    const since = (day: number) => counted(this.account, deed, dayNumber(this.span.start) + day);
    return Array.from({ length: this.day }, (_, day) => since(day) - since(day + 1));
  }
}

interface State {
  since: number;
  value: object;
}

/** The latest state of each, and the one before it: the next run can be looked at before the last one is settled. */
const states = defineSlice<Record<string, State & { before?: State }>>('activityStates', () => ({}));

/** Declares saved state that each run has for itself; with 'day', each of its days. Plain JSON, changed in place. */
export function defineRunState<T extends object>(name: string, create: (run: Run) => T, per?: 'day'): (run: Run) => T {
  return run => {
    const all = states(run.account);
    const key = run.key(name);
    const since = spanOf(per ? run.daily : run.period, run.now).start;
    const latest = all[key];
    const known = [latest, latest?.before].find(state => state?.since === since);
    if (known) return known.value as T;
    const created: State = { since, value: create(run) };
    if (latest && since < latest.since) latest.before = created;
    else all[key] = { ...created, before: latest && { since: latest.since, value: latest.value } };
    return created.value as T;
  };
}

/** For what every goal of a list asks for: it is worked out once a request. */
export function oncePerRequest<T>(workOut: (run: Run) => T): (run: Run) => T {
  const known = new WeakMap<Run, T>();
  return run => {
    if (!known.has(run)) known.set(run, workOut(run));
    return known.get(run)!;
  };
}
