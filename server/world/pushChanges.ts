import type { Tips } from '../../src/model/records/Tips';
import { FuncId } from '../../src/names/FuncId';
import { ServerType } from '../../src/names/ServerType';
import { serverInfo } from '../net/serverKinds';
import { type Account, accountData } from './Account';
import { type ActivityDots, activityDots, activityNews, NO_ACTIVITIES } from './activities/registry';
import { functionsOf, isFunctionOpen } from './functions';
import { experienceFor, playerOf } from './player';
import { tipsOf } from './tips';
import type { World } from './World';

type Fields = Record<string, unknown>;

/** What a client has last been told of the state that is kept current by pushes. */
export interface Told {
  update: Fields;
  tips: Fields;
  openFunctions: Set<number>;
  activities: ActivityDots;
}

/** For a client that has come back: nobody knows what has reached it. */
const UNKNOWN: Told = { activities: NO_ACTIVITIES, update: {}, tips: {}, openFunctions: new Set() };

/** A client asks for them at its login only if it has friends and chats by then. */
const SOCIAL_SERVERS = { friend: serverInfo(ServerType.FriendServer), chat: serverInfo(ServerType.ChatServer) };

/** Never pushed: the client answers a pushed avatar by saving it again, and the rest it asks for itself. */
const SILENT = new Set(['avatar', 'battleBg', 'useStreetAvatar', 'vipLv', 'energyTime']);

/** Tells the player's client everything that has changed since it was last told. The only sender of these pushes. */
export function pushChanges(account: Account, world: World): void {
  const { told } = account;
  if (!told || !account.link) return;
  const now = present(account, world);

  const repeat = told === UNKNOWN ? { isRepeat: true } : undefined;

  const update = repeat ? now.update : changes(told.update, now.update);
  if (update) world.push(account, 'push@update', { update, ...repeat });
  if (update?.playerLv && !repeat) world.push(account, 'push@player', { lvUp: { currLv: Number(update.playerLv) } });

  const functionOpen = functionsOf(account).filter(({ id, isOpen }) => isOpen && !told.openFunctions.has(id));
  if (functionOpen.some(({ id }) => id === FuncId.Socail))
    world.push(account, 'push@module', { module: { servers: SOCIAL_SERVERS } });
  if (functionOpen.length > 0) world.push(account, 'push@openFunction', { openFunction: { functionOpen }, ...repeat });

  const tips = changes(told.tips, now.tips);
  // A client takes null for a record only beside one that is there.
  if (tips) world.push(account, 'push@tips', { tips: { mail: now.tips.mail, ...tips } as Tips });

  const activities = activityNews(told.activities, now.activities);
  if (activities) world.push(account, 'push@activities', { activities });

  world.whenKept(() => {
    account.told = now;
  });
}

/** Called when the client has just loaded the player record: it is told the rest, and from here on each change. */
export function startTelling(account: Account, world: World, loaded: object): void {
  const { openFunctions, activities } = present(account, world);
  // With its town it asks for the activities, but only once their function is open: the first ones run before that.
  const listed = isFunctionOpen(account, FuncId.Activity) ? activities : NO_ACTIVITIES;
  account.told = { update: { ...loaded }, tips: {}, openFunctions, activities: listed };
  // Whoever is looked at in a run is told what is new.
  world.run(() => {
    accountData(account).hasLoaded = true;
  });
}

/**
 * Called when a client comes back on a new connection: pushes may have been lost with the old one, or with the process. All
 * is told again, marked as a repeat, so that the client celebrates only what is new to it.
 */
export function tellAgain(account: Account): void {
  if (accountData(account).hasLoaded) account.told = UNKNOWN;
}

function present(account: Account, world: World): Told {
  const player = playerOf(account);
  const next = experienceFor(player.playerLv);
  const shown = Object.entries(player).filter(([key]) => !SILENT.has(key));
  return {
    update: { ...Object.fromEntries(shown), playerNextExp: next, playerLimitExp: next },
    tips: tipsOf(account, world),
    activities: activityDots(account),
    openFunctions: new Set(functionsOf(account).flatMap(({ id, isOpen }) => (isOpen ? [id] : []))),
  };
}

/** The fields that differ, or nothing. The client takes a missing counter as 0. */
function changes(before: Fields, after: Fields): Fields | undefined {
  const changed = Object.entries(after).filter(([key, value]) => !isSame(before[key] ?? 0, value ?? 0));
  return changed.length > 0 ? Object.fromEntries(changed) : undefined;
}

const isSame = (a: unknown, b: unknown) => a === b || (typeof b === 'object' && asText(a) === asText(b));

/** Without the countdowns: told again for these alone, a notice would light what the player has seen. */
const asText = (value: unknown) => JSON.stringify(value, (key, part) => (key === 'cd' ? undefined : part));
