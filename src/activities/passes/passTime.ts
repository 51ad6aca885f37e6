import { onHeader } from '../frame/timeLine';

/** The time line of a `passWindow`. */
export const PASS_TIME = onHeader('text00287');
