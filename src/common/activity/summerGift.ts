import { core } from '../../core/core';
import { Tool } from '../../core/util/Tool';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { ActivityManager } from './ActivityManager';

const dayKey = () => `Meiri_${ActivityId.DLS_SummerGift}_${User.Instance.playerId}`;

const hasGiftsLeft = () => ActivityManager.Instance.getActivity(ActivityId.DLS_SummerGift)?.data.bigRewardState === 0;

/** While it has gifts left, the summer's gift asks for a look each day. */
export const isSummerGiftDue = (): boolean => hasGiftsLeft() && core.storage.get(dayKey(), '') !== Tool.getCurrDay();

export function markSummerGiftSeen(): void {
  if (hasGiftsLeft()) core.storage.set(dayKey(), Tool.getCurrDay());
}
