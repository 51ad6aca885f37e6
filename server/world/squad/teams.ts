import { refuse } from '../../net/Refusal';
import type { Account } from '../Account';
import { teamOfBot } from '../bots/botTeam';
import { defineSlice, type Owner } from '../Owner';
import { findPerson, personOf } from '../people';
import { playerOf } from '../player';
import type { World } from '../World';
import { teamMember } from './cardRecords';
import { teamCoaches } from './coaches';
// For its bonus and what it puts on cards.
import './equipment';
import { playerOn } from './Card';
import { type LineupKey, lineupOf, MAIN, placesOf } from './lineups';
import { attrsReader, battlePointOf, fitOf, scaleAttrs } from './strength';
import { strengthOf, type Team, type TeamMember } from './Team';

/** The key of the kit that the club plays in. */
export const kitOf = defineSlice('kit', () => ({ clothes: '1' }));

function membersOf(owner: Owner, key: LineupKey): TeamMember[] {
  const lineup = lineupOf(owner, key);
  const read = attrsReader(owner, lineup.formationId);
  return placesOf(owner, lineup).map(({ card, slot }) => teamMember(owner, card, slot, read(card)));
}

/** The team that a user sends into a kind of match. */
export function ownTeam(account: Account, key = MAIN): Team {
  const { name, role, avatar } = personOf(account);
  const { formationId, aiParam } = lineupOf(account, key);
  const members = membersOf(account, key);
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

/** The team of any manager, user or bot. Refuses an unknown id. */
export function teamOf(world: World, playerId: string, key = MAIN): Team {
  const account = world.account(playerId);
  return account ? ownTeam(account, key) : teamOfBot(findPerson(world, playerId) ?? refuse('找不到该玩家'));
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
