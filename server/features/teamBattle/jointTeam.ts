import { Front } from '../../../src/names/competitions/teamBattle';
import type { Slot } from '../../../src/names/squad/member';
import { teamOfBot } from '../../world/bots/botTeam';
import { findPerson } from '../../world/people';
import { beginFromMain, type LineupKey } from '../../world/squad/lineups';
import { strengthOf, type Team } from '../../world/squad/Team';
import { teamOf } from '../../world/squad/teams';
import type { World } from '../../world/World';
import { type Pair, usersOf } from './pairs';

/** Each user's eleven in the host's formation. Only his half of it plays. */
export const PAIR_LINEUP: LineupKey = { type: 70 };

const FIRST_FRONT_LINE = 3;
/** Keeps the partner's cards apart from those of the same id. */
const PARTNER_IDS = 1_000_000;

/** Who fields the player of a slot. */
export const keeperOf = ({ ids: [host, guest], front }: Pair, { line }: Slot): string =>
  line >= FIRST_FRONT_LINE === (front === Front.host) ? host : guest;

/** Both begin with their main eleven, which what they change here leaves alone. */
export function beginJointTeam(world: World, pair: Pair): void {
  const { formationId } = teamOf(world, pair.ids[0]);
  for (const account of usersOf(world, pair)) beginFromMain(account, PAIR_LINEUP, formationId);
}

/** The host's formation and coaches, with each one's players in his half. The cards of `viewerId` keep their ids. */
export function jointTeam(world: World, pair: Pair, viewerId = pair.ids[0]): Team {
  const [hostId, guestId] = pair.ids;
  const host = teamOf(world, hostId, PAIR_LINEUP);
  const guest = world.account(guestId)
    ? teamOf(world, guestId, PAIR_LINEUP)
    : teamOfBot(findPerson(world, guestId)!, host.formationId);
  const members = host.members.map((hosts, slot) => {
    const keeper = keeperOf(pair, hosts);
    const member = keeper === hostId ? hosts : guest.members[slot];
    return keeper === viewerId ? member : { ...member, playerMemberId: PARTNER_IDS + member.playerMemberId };
  });
  return { ...host, members, battlePoint: strengthOf(members) };
}
