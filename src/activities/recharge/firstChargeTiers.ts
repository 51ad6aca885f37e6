import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { TaskState } from '../../names/TaskState';
import { UI } from '../../names/UI';
import type { ChargeTier, FirstChargeInfo } from './records';

/** The four tiers; the first is at index 0. */
export const tiersOf = (info: FirstChargeInfo): ChargeTier[] => [
  info,
  info.secondCharge,
  info.threeCharge,
  info.fourCharge,
];

export const highestOffered = (info: FirstChargeInfo): number =>
  Math.max(
    0,
    tiersOf(info)
      .map(({ canShow }) => canShow === 1)
      .lastIndexOf(true),
  );

/** The tier on which the window opens: a second or third that is still to be bought, or else the highest. */
export function openingTier(info: FirstChargeInfo): number {
  const isNew = ({ canShow, today, dayReward }: ChargeTier) =>
    canShow === 1 && today === 0 && dayReward[0]?.state === TaskState.running;
  return [1, 2].find(index => isNew(tiersOf(info)[index]!)) ?? highestOffered(info);
}

/** After its last day, a tier stays on that one. */
export const todayOf = ({ today, dayReward }: ChargeTier) => dayReward[Math.min(today, dayReward.length) - 1];

const ART_NODES = ['sprite_bg1', 'sprite_role', 'sprite_bg2', 'sprite_title1', 'sprite_name', 'sprite_title2'];

const tierArt = (nameText: string, ...pictures: string[]) => ({
  nameText,
  pictures: pictures.map((picture, index) => [ART_NODES[index]!, `sprite_firstcharge_${picture}`] as const),
});

/** For each tier, the pictures of the window's nodes and the words on its name plate. */
export const TIER_ART = [
  tierArt('text00292', 'bg1', 'role', 'bg2', 'title', 'bg_name', 'title2'),
  tierArt('text00292', 'bg1', 'role2', 'bg3', 'title3', 'bg_name2', 'title4'),
  tierArt('text00293', 'bg0', 'role3', 'bg4', 'title5', 'bg_name', 'title6'),
  tierArt('text00293', 'bg0', 'role4', 'bg5', 'title7', 'bg_name2', 'title8'),
];

/** Lets the window wait for its turn. */
export function queueFirstCharge(): void {
  const open = () => gcore.uiMgr.openUI(UI.activity_firstcharge, GameModule.Activity_FirstCharge, null, 'dialog');
  popMgr.Instance.addPopup(popType.ActivityFirstCharge, popWeight.ActivityFirstCharge, open);
}
