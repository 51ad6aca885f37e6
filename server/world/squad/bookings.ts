import { Booking, FIRST_OWN_TYPE } from '../../../src/names/squad/lineup';
import { defineSlice, type Owner } from '../Owner';
import type { LineupKey } from './lineups';
import { playableCards } from './roster';

/** By `playerMemberId`: the cards that players bring into a match. */
export type Bookings = Readonly<Record<number, Booking>>;

/** A card counts in the next match of its competition: the booked begin it booked, and who was sent off sits it out. */
export const BANNED_FOR = 1;

const TEAM_SIZE = 11;
const NONE: Bookings = {};

const records = defineSlice<Record<string, Bookings>>('bookings', () => ({}));

/** The `args` of a competition with a line-up of its own name it alone; those of other types are stages. */
const nameOf = ({ type, args }: LineupKey): string =>
  args && type >= FIRST_OWN_TYPE ? `args ${args}` : `type ${type}`;

/** Takes the place of what the last match of the competition has left. */
export function setBookings(owner: Owner, key: LineupKey, bookings: Bookings): void {
  if (Object.keys(bookings).length > 0) records(owner)[nameOf(key)] = { ...bookings };
  else delete records(owner)[nameOf(key)];
}

/** A club that could field no team without its banned players is let off. */
export function bookingsOf(owner: Owner, key: LineupKey): Bookings {
  const bookings = records(owner)[nameOf(key)];
  if (!bookings) return NONE;
  const free = playableCards(owner).filter(({ id }) => bookings[id] !== Booking.sentOff);
  return new Set(free.map(({ memberId }) => memberId)).size < TEAM_SIZE ? NONE : bookings;
}
