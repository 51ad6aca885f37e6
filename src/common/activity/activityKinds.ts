import { ActivityId } from '../../names/activities/ActivityId';
import { AutoOpenActivity } from './AutoOpenActivity';
import { DailyDotActivity } from './DailyDotActivity';
import type { NormalActivity } from './NormalActivity';
import { SignActivity } from './SignActivity';

/** Opening any of the linked purchases counts for all. */
const liangou = () => new DailyDotActivity('Activity_Liangou_Daily_');

/** The activities that remember being opened, with the keys under which they do. */
export const activityKinds: Partial<Record<ActivityId, () => NormalActivity>> = {
  [ActivityId.Sign]: () => new SignActivity(),
  [ActivityId.FirstCharge]: () => new AutoOpenActivity('Activity_FirstCharge_Daily_', 'Activity_FirstCharge_Life_'),
  [ActivityId.WeekCharge]: () => new AutoOpenActivity('Activity_WeekCharge_Daily_', 'Activity_WeekCharge_Life_'),
  [ActivityId.EquipGo]: () => new AutoOpenActivity('Activity_EquipGo_Daily_'),
  [ActivityId.Yuanxiao]: () => new AutoOpenActivity('Activity_Yuanxiao_Daily_'),
  [ActivityId.LianGou]: liangou,
  [ActivityId.BrazilLianGouGift]: liangou,
  [ActivityId.JustarLianGouGift]: liangou,
  [ActivityId.ValentineSendGift]: () => new DailyDotActivity('Activity_ValentineGift_'),
  [ActivityId.yuandan_gift]: () => new DailyDotActivity('Activity_YuandanGift_'),
};
