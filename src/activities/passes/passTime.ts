import type { TimeLine } from '../frame/timeLine';

/** The time line of a `passWindow`. */
export const PASS_TIME: TimeLine = { path: 'window/cd/txt', key: 'text00287' };
