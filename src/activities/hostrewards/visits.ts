import { ActivityManager } from '../../common/activity/ActivityManager';
import { anyRecord } from '../../common/bars/dots';
import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import { User } from '../../model/User';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';

/** The game club's red dots are out for today. */
export function noteClubVisit(): void {
  core.storage.set(`GameClub_Day_${User.Instance.playerId}`, new Date(platform().clock.now()).getDay());
  core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
}

/** A page has been looked at since the game was started. */
export function noteSeen(key: string): void {
  User.Instance.updateTipsMap({ [key]: {} });
}

export const wantsLook = (id: ActivityId, key: string): boolean =>
  !ActivityManager.Instance.isActivityFinish(id) && (!anyRecord(key) || ActivityManager.Instance.getActivityTip(id));
