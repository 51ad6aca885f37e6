import { ActivityId } from '../../names/activities/ActivityId';
import type { Way } from './ActivityEntry';
import { ActivityManager } from './ActivityManager';
import { isSummerGiftDue } from './summerGift';

const CLAIMED = 2;

/** What asks for a look each day, also without a tip of the server's. */
const isDue: Partial<Record<ActivityId, () => boolean | undefined>> = {
  [ActivityId.DLS_SummerGift]: isSummerGiftDue,
  [ActivityId.WeekCharge]: () => {
    const week = ActivityManager.Instance.getActivity(ActivityId.WeekCharge);
    return week?.getDailyOpen() && week.data.bigRewardState !== CLAIMED;
  },
};

/** Whether the way into an activity has a red dot. */
export const isLit = (id: ActivityId, { litBy = [] }: Way): boolean =>
  [id, ...litBy].some(each => ActivityManager.Instance.getActivityTip(each) || isDue[each]?.());
