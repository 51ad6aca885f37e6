import { refuse } from '../../net/Refusal';
import type { Account } from '../Account';
import { teamOfBot } from '../bots/botTeam';
import { defineSlice, type Owner } from '../Owner';
import { findPerson, personOf } from '../people';
import { playerOf } from '../player';
import type { World } from '../World';
import { bookingsOf } from './bookings';
import { teamMember } from './cards/cardRecords';
import { teamCoaches } from './coaches';
// For its bonus and what it puts on cards.
import './outfit/equipment';
import { playerOn } from './cards/Card';
import { eligibleLineup, type LineupKey, lineupOf, MAIN, placesOf } from './lineups';
import { attrsReader, battlePointOf, fitOf, scaleAttrs } from './strength';
import { strengthOf, type Team, type TeamMember } from './Team';

/** The key of the kit that the club plays in. */
export const kitOf = defineSlice('kit', () => ({ clothes: '1' }));

function membersOf(owner: Owner, key: LineupKey, lineup = lineupOf(owner, key)): TeamMember[] {
  const read = attrsReader(owner, lineup.formationId);
  const bookings = bookingsOf(owner, key);
  return placesOf(owner, lineup).map(({ card, slot }) =>
    Object.assign(teamMember(owner, card, slot, read(card)), { yellowCardNum: bookings[card.id] ?? 0 }),
  );
}

/** The team that a user has made for a kind of match. */
export function ownTeam(account: Account, key = MAIN, lineup = lineupOf(account, key)): Team {
  const { name, role, avatar } = personOf(account);
  const { formationId, aiParam } = lineup;
  const members = membersOf(account, key, lineup);
  return {
    id: account.playerId,
    name,
    badge: role,
    clothes: kitOf(account).clothes,
    avatar,
    formationId,
    members,
    coaches: teamCoaches(account),
    aiParam,
    battlePoint: strengthOf(members),
  };
}

/** The team that any manager fields, user or bot: others stand in for the suspended. Refuses an unknown id. */
export function teamOf(world: World, playerId: string, key = MAIN): Team {
  const account = world.account(playerId);
  if (account) return ownTeam(account, key, eligibleLineup(account, key));
  return teamOfBot(findPerson(world, playerId) ?? refuse('找不到该玩家'));
}

/** The only writer of `playerBattlePoint`. The world calls it at the end of every request. */
export function refresh(owner: Owner): void {
  const lineup = lineupOf(owner);
  const read = attrsReader(owner, lineup.formationId);
  playerOf(owner).playerBattlePoint = placesOf(owner, lineup).reduce(
    (sum, { card, slot }) => sum + battlePointOf(scaleAttrs(read(card), fitOf(playerOn(card), slot))),
    0,
  );
}
