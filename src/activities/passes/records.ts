import type { PassDetail } from '../../model/records/activities/PassDetail';
import type { Price } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';

export interface SummerPassDetail extends PassDetail {
  maxLv: number;
  /** The price of one level, with what the player holds. */
  resourceCost: Omit<Price, 'pic'>[];
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.WarOrder]: PassDetail;
    [ActivityId.ChallengePass]: PassDetail;
    [ActivityId.RankPass]: PassDetail;
    [ActivityId.RankPassMix]: PassDetail;
    [ActivityId.TiliPass]: PassDetail;
    [ActivityId.ZiYuanPass]: PassDetail;
    [ActivityId.WorldCupOrder]: PassDetail;
    [ActivityId.DLS_Pass]: SummerPassDetail;
  }
}
