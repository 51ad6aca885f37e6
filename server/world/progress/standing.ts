import { defineSlice } from '../Owner';

/** How far the club has come in the league, which moves it; breaks, vehicles and badges ask. Tier 0 is before any. */
export const standingOf = defineSlice('standing', ({ start }) => ({
  leagueLv: start === 'veteran' ? 6 : 0,
  /** The highest tier that it has won. */
  wonLv: start === 'veteran' ? 4 : 0,
}));
