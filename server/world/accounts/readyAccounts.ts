import { type Account, accountData } from '../Account';
import type { Owner } from '../Owner';
import { playerOf } from '../player';
import type { World } from '../World';
import { hashPassword } from './sessions';

/** Accounts that every server has, for trying the game out. The password is the name. */
const READY: Record<string, { start: Owner['start']; player?: { playerName: string; avatar: string } }> = {
  new: { start: 'new' },
  veteran: { start: 'veteran' },
  rival: {
    start: 'veteran',
    player: { playerName: '绿茵宿敌', avatar: 'hair_5,face_3,clothes_laoban_l,pants_laoban_l,skin_fleshcolor,,,,,' },
  },
};

export const isReadyName = (userName: string): boolean => Object.hasOwn(READY, userName);

/** Makes a ready account when it is first asked for by its name. */
export function readyAccount(world: World, userName: string): Account | undefined {
  if (!isReadyName(userName)) return undefined;
  const { start, player } = READY[userName];
  const account = world.createAccount(userName, start);
  Object.assign(playerOf(account), player);
  accountData(account).password = hashPassword(userName, world.passwordCost);
  return account;
}
