import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { LAST_SCRIPTED_STAGE } from '../PlayerState';
import type { PlayerUpdate } from '../records/PlayerUpdate';
import type { User } from '../User';
import { queueLevelUp, queuePowerRise } from './popups';
import { hasFinishGuide } from './whereabouts';

/** Fields that the player has under the same name. */
const FIELDS = [
  'gold',
  'leagueTimes',
  'coachexp',
  'memberExp',
  'redItemNum',
  'yellowItemNum',
  'purpleItemNum',
  'zan',
  'fifaArenaPoint',
  'kfCoin',
  'energy',
  'maxEnergy',
  'diam',
  'fifaPoint',
  'clubCoin',
  'fifaContribution',
  'playerExp',
  'playerNextExp',
  'playerLimitExp',
  'payPoint',
  'limitPayPoint',
  'brick',
  'clubName',
] as const;

/**
 * Takes in what "push@update" says of the player. `Event_PlayerInfoUpdate` then carries the names of the fields that came.
 */
export function applyPlayerUpdate(user: User, update?: PlayerUpdate | null, isRepeat = false): void {
  const news = withoutNulls(update ?? {});
  if (isRepeat && news.playerLv === user.playerLv) news.playerLv = undefined;
  const plain = FIELDS.filter(field => news[field] !== undefined);
  const changed: Record<string, true> = Object.fromEntries(plain.map(field => [field, true]));
  Object.assign(user, Object.fromEntries(plain.map(field => [field, news[field]])));
  if (news.kfPvpCoin !== undefined) {
    user.pipeiPoint = news.kfPvpCoin;
    changed.pipeiPoint = true;
  }
  if (news.playerName) {
    user.playerName = news.playerName;
    changed.playerName = true;
  }
  takeProgress(user, news, changed);
  takeLooks(user, news);
  tellScreens(user, news);
  core.message.dispatchEvent(Events.Event_PlayerInfoUpdate, changed);
}

function takeProgress(
  user: User,
  { armyId, dlcVersion, playerBattlePoint, playerLv }: PlayerUpdate,
  changed: Record<string, true>,
): void {
  if (armyId !== undefined) user.setArmyId(armyId);
  if (dlcVersion) user.dlcVersion = dlcVersion;
  if (playerBattlePoint) {
    takePower(user, playerBattlePoint);
    changed.playerBattlePoint = true;
  }
  if (playerLv !== undefined) {
    takeLevel(user, playerLv);
    changed.playerLv = true;
  }
}

function takePower(user: User, power: number): void {
  const old = user.playerBattlePoint;
  const gain = power - old;
  user.playerBattlePoint = power;
  if (gain > 0) user.battleUpdateInfo = { oldBattle: old, addBattle: gain };
  if (gain !== 0) core.message.dispatchEvent(Events.Event_update_playerBattle);
  // Behind a player's details it is that player's own rise that shows.
  if (!(gain > 0) || user.isInRoleDialog() || !hasFinishGuide(user)) return;
  if (user.inPlayBattleAnim) core.message.dispatchEvent(Events.Event_ManualCloseBattleUpDialog);
  queuePowerRise(old, gain);
}

function takeLevel(user: User, newLv: number): void {
  const oldLv = user.playerLv;
  user.playerLv = newLv;
  user.lvUpdateInfo = { oldLv, newLv };
  const isInScript = user.guideType === 1 && user.armyId <= LAST_SCRIPTED_STAGE;
  if (hasFinishGuide(user) && !isInScript) queueLevelUp(user, oldLv, newLv);
  core.message.dispatchEvent(Events.Event_PlayerLvUpdate);
}

function takeLooks(user: User, { playerRole, avatar }: PlayerUpdate): void {
  if (playerRole) {
    user.changePlayerRole(playerRole);
    core.message.dispatchEvent(Events.Event_PlayerRoleUpdate);
  }
  if (avatar) user.takeAvatar(avatar);
}

function tellScreens(user: User, { guessPoint, cpWindows }: PlayerUpdate): void {
  if (guessPoint !== undefined) {
    core.message.dispatchEvent(Events.Event_SPCup_RefreshGuessPoint, guessPoint);
    core.message.dispatchEvent(Events.Event_WorldCup_RefreshGuessPoint, guessPoint);
  }
  if (cpWindows) {
    user.cpWindows = cpWindows;
    core.message.dispatchEvent(Events.Event_cpWindows_update);
  }
}

const withoutNulls = (update: PlayerUpdate): PlayerUpdate =>
  Object.fromEntries(Object.entries(update).filter(([, value]) => value !== null));
