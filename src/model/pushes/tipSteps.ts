import { core } from '../../core/core';
import type { EventName } from '../../core/events/EventArguments';
import { DropTypes } from '../../names/DropTypes';
import { Events } from '../../names/Events';
import { triggerGuide } from '../guideEvents';
import type { StructureEffect } from '../records/StructureRecord';
import type { Tips } from '../records/Tips';
import type { User } from '../User';
import { queueAppointLevelUp, queuePowerRise, queueStructureLevelUp, queueVipLevelUp } from './popups';
import { hasFinishGuide, isIdleInTown, refreshTaskWhenFree } from './whereabouts';

/** Red dots that screens look up in the player's `TipsMap`. */
export const STORED_TIPS = [
  'greatCardShop',
  'kfPvp',
  'collection',
  'league',
  'clubLeagueGuwu',
  'playerCupGuessReward',
  'clubLeagueFormation',
  'playerCupFormation',
  'clubInvite',
  'title',
  'leagueMarket',
  'memberCombination',
  'fcMatch',
  'achievementTask',
  'coachGroup',
  'greatMember',
  'vip',
  'arenaFight',
  'vipTask',
  'sell',
  'collectMember',
  'appoint',
  'playerCup',
  'playerCupMatch',
  'playerCupGuess',
  'worldCup',
  'worldCupMatch',
  'worldCupGuess',
  'worldCupGuessReward',
  'worldCupFormation',
  'videoSkill',
  'clubLeague',
  'clubLeagueMatch',
  'dailyShop',
  'equipShop',
  'brickShop',
  'mergeEquip',
  'question',
  'Transport',
  'playerBreakUp',
  'dailyTask',
  'weekTask',
  'avatar',
  'numberSkill',
  'chest',
  'mergePiece',
  'fmLv',
  'useProp',
  'starCall',
  'packShopBuy',
  'handbook',
  'coachHandbook',
  'autoFormation',
  'clubRent',
  'clubTask',
  'clubApply',
  'fifa',
  'fifaArena',
  'coach',
  'mail',
  'role',
  'cardShop',
  'cardShopMemberType',
  'weekPower',
  'clubArmy',
  'clubQrCode',
  'teamDress',
  'teamField',
] as const;

// biome-ignore lint/suspicious/noExplicitAny: each tip has a form of its own
type Step = (user: User, tip: any, tips: Tips) => void;

const announce =
  (event: EventName): Step =>
  () =>
    core.message.dispatchEvent(event);

/** What is done about single tips, in this order. */
export const tipSteps: readonly [key: string, step: Step][] = [
  ['mainTask', refreshMainTask],
  ['greatCardShop', announce(Events.Event_Activity_UpdateTip)],
  ['kfPvp', returnToLadderMatch],
  ['date', (user, { time }) => user.handleLogDay(time)],
  ['collectMember', announce(Events.Event_TopAround_BuildTeam)],
  ['playerCup', announce(Events.Event_TopAround_updateSpmatch)],
  ['playerCupMatch', announce(Events.Event_TopAround_updateSpmatchBubble)],
  ['playerCupGuess', announce(Events.Event_TopAround_updateSpGuess)],
  ['worldCup', announce(Events.Event_TopAround_updateWorldCup)],
  ['worldCupMatch', announce(Events.Event_TopAround_updateWorldCupBubble)],
  ['worldCupGuess', announce(Events.Event_TopAround_updateWorldGuess)],
  ['clubLeague', announce(Events.Event_TopAround_updateKfmatch)],
  ['clubLeagueMatch', announce(Events.Event_TopAround_updateKfmatchBubble)],
  [
    'vipLv',
    (user, { oLdVipLv, newVipLv }) => {
      user.vipLv = newVipLv;
      queueVipLevelUp(oLdVipLv, newVipLv);
    },
  ],
  ['memberBattlePoint', showMemberRise],
  ['groupMember', (user, { groupMemberList }) => user.updateMemberTipsMap(groupMemberList)],
  ['coach', (user, coach) => user.updateCoachTipsMap(coach)],
  ['greatMember', (user, greatMember) => user.updateMingRenTangTipsMap(greatMember)],
  [
    'memberLimitLv',
    (user, change) => {
      user.recordMatchUpInfo = change;
    },
  ],
  ['advert', (user, _advert, tips) => user.updateAdvertTipsMap(tips)],
  ['groundChest', dropStreetBox],
  ['appointLv', (_user, level) => queueAppointLevelUp(level)],
  ['structureEffect', showStructureEffect],
  ['structureUp', user => hasFinishGuide(user) && core.message.dispatchEvent(Events.Event_FreshStructureInfo)],
  ['fansReward', announce(Events.Event_FreshStructureInfo)],
  ['cid', endReview],
];

function refreshMainTask(user: User): void {
  if (hasFinishGuide(user)) refreshTaskWhenFree(user);
}

function returnToLadderMatch(user: User, { hasMatch }: { hasMatch?: boolean }): void {
  if (!hasMatch) return;
  user.inPipeiBattle = true;
  core.message.dispatchEvent(Events.Event_Reconnect_Pipei);
}

function showMemberRise(
  user: User,
  { oldBattlePoint, battlePoint, memberId }: { oldBattlePoint: number; battlePoint: number; memberId: number },
): void {
  const gain = battlePoint - oldBattlePoint;
  if (user.inPlayBattleAnim) core.message.dispatchEvent(Events.Event_ManualCloseBattleUpDialog);
  if (gain <= 0) return;
  user.SinbattleUpdateInfo = { oldBattle: oldBattlePoint, addBattle: gain };
  if (!hasFinishGuide(user)) return triggerGuide(Events.Event_Guide_Trigger_BattleUp_update);
  // Behind another player's details it would be misread.
  if (!user.isInRoleDialog() || user.inRoleDialogId === memberId) queuePowerRise(oldBattlePoint, gain);
}

function dropStreetBox(user: User, { type, num }: { type: number; num: number }): void {
  user.recordStreetBoxsArray.push({ type, dropType: DropTypes.streetBox, num });
  if (isIdleInTown(user)) core.message.dispatchEvent(Events.Event_streetBox);
}

function showStructureEffect(user: User, effect: StructureEffect): void {
  if (!effect.effectIntro || !hasFinishGuide(user)) return;
  const open = () => queueStructureLevelUp(effect);
  if (isIdleInTown(user)) open();
  else user.recordStreetDialog.push({ info: effect, open });
}

function endReview(user: User): void {
  user.reviewModel = false;
  core.message.dispatchEvent(Events.Event_Review);
  core.message.dispatchEventDelay(Events.Event_Activity_ManagerRefresh);
}
