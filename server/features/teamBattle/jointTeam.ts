import { Front } from '../../../src/names/teamBattle';
import { strengthOf, type Team } from '../../world/squad/Team';

const FIRST_FRONT_LINE = 3;
/** Keeps the guest's cards apart from the host's of the same id. */
const GUEST_IDS = 1_000_000;

/** The host's formation and coaches, with the guest's players in the guest's half: those of a slot's own line first. */
export function jointTeam(host: Team, guest: Team, front: Front): Team {
  const isGuests = (line: number) => line >= FIRST_FRONT_LINE === (front === Front.guest);
  const free = [...guest.members];
  const members = host.members.map(own => {
    const { line, x } = own;
    if (!isGuests(line)) return own;
    // A goalkeeper stays in goal.
    const distance = (other: { line: number }) => Math.abs(other.line - line) + (other.line === 0 && line > 0 ? 9 : 0);
    const [best] = free.sort((a, b) => distance(a) - distance(b)).splice(0, 1);
    return { ...best, line, x, playerMemberId: GUEST_IDS + best.playerMemberId };
  });
  return { ...host, members, battlePoint: strengthOf(members) };
}
