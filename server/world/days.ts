const DAY = 86_400_000;
const NOON = 12 * 3_600_000;

/** The moment at which the local day of `now` began. */
export function dayStart(now: number): number {
  return new Date(now).setHours(0, 0, 0, 0);
}

/** Noon of the local day. Dividing by a day's length gives one number for the whole day, in every time zone. */
export const noonOf = (now: number): number => dayStart(now) + NOON;

/** Counts local days; what happens once a day is kept with this number. */
export const dayNumber = (now: number): number => Math.floor(noonOf(now) / DAY);
