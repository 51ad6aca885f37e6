const keys = (first: number, count: number): string[] =>
  Array.from({ length: count }, (_, i) => `text${String(first + i).padStart(5, '0')}`);

/** Text keys of the weekdays Monday to Saturday, which serve as the numerals 1 to 6, too. */
const ONE_TO_SIX = keys(1706, 6);
const SUNDAY = 'text01705';
const ZERO = 'text01714';

/** Text keys of the numerals 0 to 39. */
export const charNumArray = [ZERO, ...ONE_TO_SIX, ...keys(1715, 33)];

/** Text keys of the numerals 0 to 50. */
export const numeralKeys = [...charNumArray, ...keys(1778, 11)];

/** Text keys of the weekdays: 1 is Monday, 7 is Sunday, 0 the numeral zero. */
export const weekdayKeys = [ZERO, ...ONE_TO_SIX, SUNDAY];
