import type { NumberedDay, StepPack, Timed } from '../../model/records/activities/ActivityRows';
import type { PayInfo } from '../../model/records/money/PayInfo';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import type { PayType } from '../../names/hosts/PayType';
import type { TaskState } from '../../names/TaskState';

/** An offer of a channel's server says by itself whether it is for money, and for sale. */
export type WelfarePay = PayInfo & { costType?: PayType | null; payType?: PayType | null; canBuy?: boolean | null };

export interface DailyWelfare extends Timed {
  reward?: RewardRecord[] | null;
  /** 1: it is taken today. */
  received?: number;
}

export interface LimitedWelfare extends Timed {
  leftTime: number;
  activityId?: number;
  /** Claimed once it is bought. */
  state?: TaskState | null;
  reward?: RewardRecord[] | null;
  payInfo?: WelfarePay | null;
}

export interface FirstWelfare extends Timed {
  state?: TaskState | null;
  payInfo?: WelfarePay | null;
  /** The first day comes with the purchase. */
  dayReward?: NumberedDay[] | null;
}

export interface WelfareLadder extends Timed {
  packList?: (StepPack & { payInfo?: WelfarePay | null })[] | null;
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.ChannelServerDaily]: DailyWelfare;
    [ActivityId.ChannelServerLimit]: LimitedWelfare;
    [ActivityId.ChannelServerFirst]: FirstWelfare;
    [ActivityId.ChannelServerBigGift]: WelfareLadder;
  }
}
