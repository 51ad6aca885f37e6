const DAY = 86_400_000;
const NOON = 12 * 3_600_000;

/** Offsets of time zones are whole quarters of an hour, so each quarter lies in one day. */
const QUARTER = 15 * 60_000;
const KEPT_ANSWERS = 500;

/** The moment at which the local day of `now` began. */
export const dayStart = byQuarter(now => new Date(now).setHours(0, 0, 0, 0));

/** Keeps the latest answers of a question to the calendar, which is slow and is asked the same all the time. */
export function byQuarter<T>(ask: (now: number) => T): (now: number) => T {
  const answers = new Map<number, T>();
  return now => {
    const quarter = Math.floor(now / QUARTER);
    let answer = answers.get(quarter);
    if (answer === undefined) {
      if (answers.size === KEPT_ANSWERS) answers.clear();
      answer = ask(now);
      answers.set(quarter, answer);
    }
    return answer;
  };
}

/** Noon of the local day. */
export const noonOf = (now: number): number => dayStart(now) + NOON;

/** Any noon would do, but saved accounts have the numbers that this one gives. */
const SOME_NOON = noonOf(Date.UTC(2026, 0, 1));

/** Counts local days; what happens once a day is kept with this number. The change of the clocks moves a noon by an hour. */
export const dayNumber = (now: number): number =>
  Math.floor(SOME_NOON / DAY) + Math.round((noonOf(now) - SOME_NOON) / DAY);
