import { AttSide } from '../../../src/names/match/BattleConst';
import { type Bookings, setBookings } from '../squad/bookings';
import type { Team } from '../squad/Team';
import type { World } from '../World';
import type { Finished } from './results';

/** The cards that a side's players have been shown in this match, also those who were taken off afterwards. */
function newBookings({ plays, after }: Finished, side: AttSide, { members: starters }: Team): Bookings {
  const seen = [...plays.flatMap(play => (play.kind === 'break' ? [play.before] : [])), after];
  const brought = (id: number) => starters.find(({ playerMemberId }) => playerMemberId === id)?.yellowCardNum ?? 0;
  const booked = seen
    .flatMap(benches => benches[side].team.members)
    .filter(({ playerMemberId, yellowCardNum }) => yellowCardNum > brought(playerMemberId));
  return Object.fromEntries(booked.map(({ playerMemberId, yellowCardNum }) => [playerMemberId, yellowCardNum]));
}

/** Keeps the cards of users' players for the next match of the competition. Those of the match before have been served. */
export function carryBookings(world: World, match: Finished): void {
  const { cardsCountIn, host, guest } = match.fixture;
  if (!cardsCountIn) return;
  for (const side of [AttSide.left, AttSide.right]) {
    const team = side === AttSide.left ? host : guest;
    const account = world.account(team.id);
    if (account) setBookings(account, cardsCountIn, newBookings(match, side, team));
  }
}
