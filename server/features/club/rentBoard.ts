/*
 * Keeps for each club a list of the players whom its members lend. Reading it goes through
 * listingsOf, which first drops listings whose lender has left or no longer holds the card, and on
 * the first reading of a day frees all rented players and lets bots fill part of each line. The
 * lists live in the shared slice, and callers add to and remove from the returned array itself.
 */
import { LEAST_RENT_QUALITY } from '../../../src/names/society/club';
import type { Attrs } from '../../../src/names/squad/attrs';
import { findBot } from '../../world/bots/bots';
import { seeded, shuffled } from '../../world/chance';
import { dayNumber } from '../../world/days';
import { defineSlice } from '../../world/Owner';
import type { Club } from '../../world/society/Club';
import { membershipIn } from '../../world/society/clubs';
import { type Card, newCard, playerOn } from '../../world/squad/cards/Card';
import { cardsOf } from '../../world/squad/roster';
import { teamOf } from '../../world/squad/teams';
import type { World } from '../../world/World';

/** A player whom a member lends, as he was when he was put up. */
export interface Listing {
  rentId: number;
  playerId: string;
  card: Card;
  attrs: Attrs;
  /** Milliseconds. */
  since: number;
  /** Who has him today; empty for nobody. */
  renter: string;
}

/** Places of each position, from the goalkeeper to the forward. */
export const PLACES = [3, 4, 4, 4, 5];
/** Bots leave so many places of each line to players. */
const LEFT_FREE = 2;

/**
 * One counter serves all clubs, so a rentId is unique across them; the first is 1, which leaves 0
 * free to mean no listing.
 */
const boards = defineSlice('clubRentals', () => ({
  lastId: 0,
  byClub: {} as Record<number, { day: number; listings: Listing[] }>,
}));

export const lineOf = ({ card }: Pick<Listing, 'card'>): number => playerOn(card).type;

export function newListing(world: World, playerId: string, card: Card, attrs: Attrs): Listing {
  return {
    rentId: ++boards(world.shared).lastId,
    playerId,
    card: { ...card },
    attrs,
    since: world.clock.now(),
    renter: '',
  };
}

function addBotListings(world: World, club: Club, listings: Listing[], day: number): void {
  const lenders = shuffled(seeded(`rentals ${club.id} ${day}`), club.members).filter(({ playerId }) =>
    findBot(playerId),
  );
  for (const { playerId } of lenders) {
    const offer = teamOf(world, playerId).members.find(({ memberId, quality, type }) => {
      const line = listings.filter(listing => lineOf(listing) === type);
      const isNew = line.every(({ card }) => card.memberId !== memberId);
      // Bots fill at most 1 of the 3 places of type 0 and 3 of the 5 of type 4. Players' listings
      // count too, so a line that they have filled that far gets none.
      return quality >= LEAST_RENT_QUALITY && line.length < PLACES[type] - LEFT_FREE && isNew;
    });
    if (!offer) continue;
    const { memberId, quality, star, lv, avatar, attrs } = offer;
    listings.push(newListing(world, playerId, newCard(memberId, { quality, star, lv, avatar }), attrs));
  }
}

function isStillLent(world: World, club: Club, { playerId, card }: Listing): boolean {
  const lender = world.account(playerId);
  // A bot has no account, so for it membership is enough; a player must also still hold the card
  // with the listed id.
  return !!membershipIn(club, playerId) && (!lender || cardsOf(lender).some(({ id }) => id === card.id));
}

/** Change the list in place. Each day all players are free again, and the bots put up others. */
export function listingsOf(world: World, club: Club): Listing[] {
  const { byClub } = boards(world.shared);
  const today = dayNumber(world.clock.now());
  byClub[club.id] ??= { day: 0, listings: [] };
  const board = byClub[club.id];
  // This puts a new array on the board, so changes to an array from an earlier call no longer
  // reach it.
  board.listings = board.listings.filter(listing => isStillLent(world, club, listing));
  if (board.day === today) return board.listings;
  board.day = today;
  board.listings = board.listings
    .filter(({ playerId }) => !findBot(playerId))
    .map(listing => ({ ...listing, renter: '' }));
  addBotListings(world, club, board.listings, today);
  return board.listings;
}
