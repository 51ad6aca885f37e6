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

/** Counts local days; what happens once a day is kept with this number. */
export const dayNumber = byQuarter(now => {
  const date = new Date(now);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY;
});
