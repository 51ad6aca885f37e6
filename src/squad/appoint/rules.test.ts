/*
 * Checks with small hand-made records which seats of a post are open and which cards are offered
 * for it.
 */
import { expect, it } from 'vitest';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import type { PostRecord } from './records';
import { candidatesFor, seatAccess } from './rules';

it.each([
  [9, 1, ['text00350', 'closed', 'closed']],
  [10, 1, ['open', 'text00351', 'closed']],
  [10, 2, ['open', 'open', 'text00351']],
])('at team level %i and structure level %i the seats are %j', (playerLv, structureLv, states) => {
  // Has just the fields that are compared. structureName stays undefined, which does no harm
  // because only the key of the reason is looked at.
  const post = { unlock: '10,2,3', structureLv } as PostRecord;
  const seats = [0, 1, 2].map(seat => seatAccess(post, playerLv, seat));
  expect(seats.map(({ isOpen, why }) => (isOpen ? 'open' : (why?.[0] ?? 'closed')))).toEqual(states);
});

it('offers one card of each player, and never hides the one who sits here', () => {
  const rows = [
    [1, 100, 900, 2],
    [2, 200, 500, 0],
    [3, 200, 700, 0],
    [4, 300, 800, 0],
    [5, 300, 100, 1],
  ];
  const roster = rows.map(
    ([playerMemberId, memberId, battlePoint, appointType]) =>
      ({ playerMemberId, memberId, battlePoint, appointType, quality: 3 }) as CardRecord,
  );
  // Player 300 keeps card 5, which sits here, despite 100 points against 800. Player 200 keeps the
  // stronger card 3. Card 1 sits in post 2 and comes last.
  expect(candidatesFor(roster, 1).map(card => card.playerMemberId)).toEqual([5, 3, 1]);
});
