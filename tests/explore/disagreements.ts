import { functionsOf } from '../../server/world/functions';
import { mainTaskId } from '../../server/world/mainTask';
import { currencies, playerOf } from '../../server/world/player';
import type { World } from '../../server/world/World';
import { mainGuide } from '../../src/model/guides';
import { User } from '../../src/model/User';
import { DEFAULT_NAME } from '../../src/names/guide/tutorial';

const STANDING = ['playerLv', 'playerExp', 'playerBattlePoint', 'vipLv', 'leagueTimes'];
/** The tutorial has stages of its own. */
const AFTER_TUTORIAL = ['armyId'];
/** The quiz asks for its points itself. */
const PURSE = Object.keys(currencies).filter(currency => currency !== 'guessPoint');
/** The client's names for values of the server, where they differ. */
const CLIENT_NAMES: Record<string, string> = { kfPvpCoin: 'pipeiPoint' };

/** Where the client's picture of the player is not the server's. */
export function disagreements(world: World): string[] {
  const user = User.Instance;
  const account = world.account(user.playerId);
  if (!account) return [];
  const saved = world.run(() => playerOf(account));
  const values = [...STANDING, ...PURSE, ...(mainGuide.guideEnd() ? AFTER_TUTORIAL : [])].map(key => [
    key,
    Reflect.get(user, CLIENT_NAMES[key] ?? key),
    Reflect.get(saved, key),
  ]);
  const functions = world
    .run(() => functionsOf(account))
    .map(({ id, isOpen }) => [`function ${id}`, user.isFuncOpen(id), isOpen]);
  const task = ['the main task', user.getMainTaskId(), world.run(() => mainTaskId(account))];
  const name = ['the name', user.playerName, saved.playerName || DEFAULT_NAME];
  return [...values, ...functions, task, name]
    .filter(([, shown, kept]) => shown !== kept)
    .map(([what, shown, kept]) => `The client has ${shown} for ${what}, the server ${kept}.`);
}
