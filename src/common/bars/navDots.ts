/*
 * Decides whether a tab of the navigation bar deserves a red dot, and whether an invitation waits
 * in the town. NavButtons asks on each redraw, and the answers are worked out afresh from the
 * user, the server's dots and the activities. Each tab with news has its own rule in one table,
 * and hasNavDot adds what applies across tabs.
 */
import { hasAlternativeGuide } from '../../model/guides';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { AdType } from '../../names/hosts/AdType';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { ActivityManager } from '../activity/ActivityManager';
import { activityEntries } from '../activity/entries';
import { anyDot, anyRecord, canDrawTen, countOf, hasTransportDot } from './dots';

/**
 * Also feeds the badge in NavButtons, so the number and the chest rule agree. It is 0 until the
 * server has sent a count.
 */
export const waitingChests = (): number => countOf('chest.chestNum');

const squad = (user: User) =>
  user.needRoleTip() || anyDot('numberSkill', 'coachGroup', 'greatMember', 'handbook.hasReward', 'fmLv');

const competitions = (user: User) =>
  countOf('collection.tab') > 1 ||
  countOf('arenaFight.times') > 0 ||
  user.getFuncDailyTip(FuncId.Pipei) ||
  (user.leagueCd === 0 && anyDot('league.fightTips')) ||
  anyRecord('worldCupGuessReward', 'worldCupFormation', 'worldCup', 'playerCupGuessReward') ||
  anyDot('kfPvp.rankTaskTips', 'kfPvp.dailyTaskTips', 'kfPvp.chestTips') ||
  anyDot('clubLeagueFormation', 'playerCupFormation', 'clubLeagueGuwu', 'clubArmy') ||
  anyDot('sell.hasSell', 'leagueMarket.marketRefreshTips', 'weekPower', 'fcMatch', 'fifaArena');

const chests = (user: User) =>
  anyDot('chest.hasProgressTips') || (waitingChests() <= 0 && user.hasAdvertips(AdType.Chest_num));

const town = (user: User) =>
  activityEntries.some(({ id, lightsTown }) => lightsTown && ActivityManager.Instance.getActivityTip(id)) ||
  hasTransportDot() ||
  anyDot('equipShop', 'mergeEquip.autoMergeEquip', 'dailyShop', 'vip', 'appoint', 'mergePiece', 'useProp', 'mail') ||
  anyDot(
    'achievementTask.hasFinishTask',
    'dailyTask.hasFinishTask',
    'weekTask.hasFinishTask',
    'vipTask.hasFinishTask',
  ) ||
  anyDot('cardShop.freeTips', 'cardShopMemberType') ||
  canDrawTen('cardShop') ||
  user.selfDialogData.length > 0 ||
  user.systeamDialogTip ||
  user.newFriendData.length > 0;

/**
 * Union has no rule, so hasNavDot falls back to false for it.
 */
const news: Partial<Record<TopNavModule, (user: User) => boolean>> = {
  [TopNavModule.Qiuyuan]: squad,
  [TopNavModule.Liansai]: competitions,
  [TopNavModule.Fuben]: () => countOf('starCall.canTimes') > 0,
  [TopNavModule.Kuaidi]: chests,
  // Under an alternative guide the town stays without a dot until City is open.
  [TopNavModule.Shequ]: user => (!hasAlternativeGuide() || user.isFuncOpen(FuncId.City)) && town(user),
};

/** Whether a tab has a red dot. The one that the player is in has none, but for a new skill video. */
export function hasNavDot(tab: TopNavModule, current: number): boolean {
  // Stands before the comparison with the current tab, so this dot shows even while the player is
  // in that tab.
  if (tab === TopNavModule.Qiuyuan && anyDot('videoSkill')) return true;
  return tab !== current && (news[tab]?.(User.Instance) ?? false);
}

/** Somebody waits for the player in the town. */
export function hasInvitation(): boolean {
  const user = User.Instance;
  // An invitation to the stage counts only if its function is open; the other two need no such
  // check.
  const isAskedOnStage = Boolean(user.llsTip?.invite) && user.isFuncOpen(FuncId.Laolunsi);
  return user.coffeeBubble > 0 || user.teamBattleInviteNum > 0 || isAskedOnStage;
}
