import { byQuarter, dayStart } from '../days';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** A stretch of time in milliseconds; `end` is the first moment after it. */
export interface Span {
  start: number;
  end: number;
}

/** After which something begins anew. Weeks begin on Monday, seasons with the month; a cycle's `span` is one, too. */
export type Period = 'day' | 'week' | 'season' | 'ever' | ((now: number) => Span);

/** By the calendar: a day on which the clocks change is no 24 hours long. */
function addDays(time: number, days: number): number {
  const date = new Date(time);
  return date.setDate(date.getDate() + days);
}

const days = (start: number, length: number): Span => ({ start, end: addDays(start, length) });

/** From 1 (Monday) to 7. */
export const weekday = (now: number): number => new Date(now).getDay() || 7;

const spans = {
  day: byQuarter(now => days(dayStart(now), 1)),
  week: byQuarter(now => days(addDays(dayStart(now), 1 - weekday(now)), 7)),
  season: byQuarter(now => {
    const date = new Date(now);
    const first = (month: number) => new Date(date.getFullYear(), month).getTime();
    return { start: first(date.getMonth()), end: first(date.getMonth() + 1) };
  }),
  ever: () => ({ start: 0, end: Number.MAX_SAFE_INTEGER }),
} satisfies Record<string, (now: number) => Span>;

/** As clients number the seasons: it goes round, for their sign-in has three stars. */
export const seasonNumber = (now: number): number => (new Date(now).getMonth() % 3) + 1;

/** The run of a period in which `now` lies. It is the caller's to keep or change. */
export function spanOf(period: Period, now: number): Span {
  if (typeof period === 'function') return period(now);
  const { start, end } = spans[period](now);
  return { start, end };
}
