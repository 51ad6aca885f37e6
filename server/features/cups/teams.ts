import type { TournamentTeam } from '../../../src/model/records/competitions/tournament';
import type { Account } from '../../world/Account';
import { bots } from '../../world/bots/bots';
import { seeded, shuffled } from '../../world/chance';
import { findPerson, type Person, personOf } from '../../world/people';
import type { World } from '../../world/World';
import type { Seeded } from './Seasons';
import { HOME_SERVER, originOf } from './zone';

const entrantOf = ({ playerId, combatPower }: Person, serverId: number): Seeded => ({
  id: playerId,
  playerId,
  power: combatPower,
  serverId,
});

export const ownEntrant = (account: Account): Seeded => entrantOf(personOf(account), HOME_SERVER);

/** The bots in the order in which they sign up for a season, each on one of so many servers. */
export const botEntrants = (seed: string, servers: number): Seeded[] =>
  shuffled(seeded(seed), bots).map(bot => entrantOf(bot, (Number(bot.playerId) % servers) + 1));

export const managerOf = (world: World, { playerId }: Seeded): Person => findPerson(world, playerId)!;

/** An entrant as the one with `ownId` is shown it. */
export function teamRecordOf(world: World, entrant: Seeded, ownId?: string): TournamentTeam {
  const { id, playerId, serverId, colours } = entrant;
  const { name, combatPower } = managerOf(world, entrant);
  return {
    id,
    playerId,
    isSelf: Number(id === ownId),
    name: colours?.name ?? name,
    battlePoint: combatPower,
    ...originOf(serverId),
  };
}
