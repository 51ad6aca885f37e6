import type { TrackRow } from '../../model/records/activities/TrackRow';
import type { PayInfo } from '../../model/records/money/PayInfo';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { ActivityId } from '../../names/activities/ActivityId';
import type { MonthCard, MonthCardState, PackTab } from '../../names/shop';

/** Diamonds or pay points for money; with `type` 1, a list of rewards. */
export interface RechargeGoods extends PayInfo {
  num: number;
  /** It gives twice as much. */
  bonus?: boolean | null;
  quizPoints?: number | null;
  reward?: RewardRecord[];
}

export interface SpecialPack {
  id: number;
  index: number;
  tab: PackTab;
  name: string;
  /** The period of its limit, as `payConst` names it. */
  type: number;
  max: number;
  buyTimes: number;
  cost: number;
  canBuyPack: boolean;
  /** Absent on a free one. */
  payInfo?: PayInfo | null;
  reward: RewardRecord[];
  discount: number;
}

export interface MonthCardRecord {
  type: MonthCard;
  state: MonthCardState;
  leftTime: number;
  dayReward: RewardRecord[];
  buyReward: RewardRecord[];
  /** Its privileges, joined by ";". */
  intro: string;
  /** Recharged so far, and what has to be; the luxury card's price. */
  process: number;
  payNum: number;
  payInfo?: PayInfo | null;
  /** How long it lasts; not every card tells. */
  monthCardDays?: number | null;
}

export interface WeekCardRecord {
  /** 1 when it is bought. */
  open: number;
  payNum: number;
  payInfo: PayInfo;
  intro: string;
  leftTime: number;
  orderList: (TrackRow & { day: number })[];
}

declare module '../../net/Replies' {
  interface Replies {
    /** `arraignmentGoods` are shown to a store's reviewers only. */
    'pay@info': { goods: RechargeGoods[]; arraignmentGoods?: RechargeGoods[] | null };
    'pay@payPointInfo': { goods: RechargeGoods[] };
    'shop@getPackInfo': { packShopInfo: SpecialPack[] };
    'shop@buyPackShop': { reward: RewardRecord[] };
  }
  interface ActivityInfos {
    [ActivityId.Tequan]: { monthCard: MonthCardRecord[] };
    [ActivityId.weekcard]: WeekCardRecord;
  }
}
