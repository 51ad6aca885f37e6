/*
 * Gives player accounts and bots one common public shape. An account is copied into a new `Person`
 * at each call, so a kept one doesn't follow later changes; bots come ready-made. `friendEntry`
 * goes back to the account by id for presence and last visit, while `badgeOf` needs only the role
 * string.
 */
import type { FriendEntry } from '../../src/model/records/society/FriendEntry';
import { SERVER_NAME } from '../net/serverKinds';
import type { Account } from './Account';
import { visitData } from './accounts/visits';
import { bots, findBot } from './bots/bots';
import { playerOf } from './player';
import type { World } from './World';

/** What everybody may know of a manager, whether a player of this server or one that it plays itself. */
export interface Person {
  playerId: string;
  name: string;
  lv: number;
  role: string;
  avatar: string;
  vipLv: number;
  combatPower: number;
  serverName: string;
  isBot: boolean;
}

export function personOf(account: Account): Person {
  const { playerName, playerLv, playerRole, avatar, vipLv, playerBattlePoint } = playerOf(account);
  return {
    playerId: account.playerId,
    name: playerName || `经理${account.playerId}`,
    lv: playerLv,
    role: playerRole,
    avatar,
    vipLv,
    combatPower: playerBattlePoint,
    serverName: SERVER_NAME,
    isBot: false,
  };
}

/**
 * An account takes precedence over a bot with the same id.
 */
export function findPerson(world: World, playerId: string): Person | undefined {
  const account = world.account(playerId);
  return account ? personOf(account) : findBot(playerId);
}

export const everybody = (world: World): Person[] => [...world.allAccounts().map(personOf), ...bots];

/** A person as lists of friends show them. */
export function friendEntry(world: World, person: Person): FriendEntry {
  const account = world.account(person.playerId);
  const isThere = person.isBot || account?.link !== undefined;
  // Whoever is there gets the present moment, as does a person without an account.
  const lastVisit = account && !isThere ? visitData(account).time : world.clock.now();
  const { isBot: _, avatar: __, ...entry } = person;
  // Milliseconds become whole seconds: 1999 gives 1.
  return { ...entry, state: isThere ? 1 : 0, lastLoginTime: Math.floor(lastVisit / 1000) };
}

/** The picture and the stars of a manager's badge. */
export function badgeOf({ role }: Person): { badge: string; star: number } {
  // The fifth part holds the badge's stars: "b,,,0,3" gives 3; a missing or non-numeric one gives
  // 0.
  const [badge, , , , star] = role.split(',');
  return { badge, star: Number(star) || 0 };
}
