import type { Manager } from '../../../src/features/worldcup/records';
import type { Account } from '../../world/Account';
import { findPerson } from '../../world/people';
import { cheerInfo, type Describe } from '../../world/tournament';
import type { World } from '../../world/World';
import { type Candidate, countryOf } from './signUps';

const SERVER_ID = 1;

export function managerOf(world: World, { playerId }: Candidate): Manager {
  const { name, avatar, serverName } = findPerson(world, playerId)!;
  return { playerId, name, avatar, serverName };
}

/** A candidate under his own badge, as he plays in the selection. */
export const clubsFor =
  ({ world, playerId: viewer }: Account): Describe<Candidate> =>
  ({ id, playerId }) => {
    const { name, role, serverName, combatPower } = findPerson(world, playerId)!;
    const isSelf = Number(playerId === viewer);
    return { id, playerId, isSelf, name, role, serverId: SERVER_ID, serverName, battlePoint: combatPower };
  };

/** The same under the flag of his country, as he plays in the cup. */
export const countriesFor =
  (account: Account): Describe<Candidate> =>
  (candidate, meeting) => {
    const { code, name } = countryOf(candidate.countryId);
    const guwuInfo = meeting && cheerInfo(meeting, candidate);
    return { ...clubsFor(account)(candidate), countryPic: code, countryName: name, guwuInfo };
  };
