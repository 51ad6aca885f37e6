import { type Account, accountData } from './Account';
import type { Owner } from './Owner';
import { hashPassword } from './sessions';
import type { World } from './World';

/** Accounts that every server has, for trying the game out. The password is the name. */
const READY: Record<string, Owner['start']> = { new: 'new', veteran: 'veteran' };

export const isReadyName = (userName: string): boolean => Object.hasOwn(READY, userName);

/** Makes a ready account when it is first asked for by its name. */
export function readyAccount(world: World, userName: string): Account | undefined {
  if (!isReadyName(userName)) return undefined;
  const account = world.createAccount(userName, READY[userName]);
  accountData(account).password = hashPassword(userName, world.passwordCost);
  return account;
}
