import { functionsOf } from '../../server/world/functions';
import { mainTaskId } from '../../server/world/mainTask';
import { currencies, playerOf } from '../../server/world/player';
import type { World } from '../../server/world/World';
import { mainGuide } from '../../src/model/guides';
import { User } from '../../src/model/User';

const STANDING = ['playerLv', 'playerExp', 'playerBattlePoint', 'vipLv', 'leagueTimes'];
/** The tutorial has a name and stages of its own. */
const AFTER_TUTORIAL = ['playerName', 'armyId'];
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
  return [...values, ...functions, task]
    .filter(([, shown, kept]) => shown !== kept)
    .map(([what, shown, kept]) => `The client has ${shown} for ${what}, the server ${kept}.`);
}
