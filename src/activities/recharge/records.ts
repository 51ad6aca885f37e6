import type {
  DayRowInfo,
  NumberedDay,
  RechargeLadder,
  RewardRow,
  Timed,
} from '../../model/records/activities/ActivityRows';
import type { PayInfo } from '../../model/records/money/PayInfo';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import type { PayType } from '../../names/hosts/PayType';
import type { TaskState } from '../../names/TaskState';

/** A purchase that gives a reward on each of three days. */
export interface ChargeTier {
  /** 0 until it is bought, then the day of its rewards. */
  today: number;
  dayReward: NumberedDay[];
  payInfo: PayInfo;
  /** 1: it is offered. */
  canShow?: number;
}

export interface FirstChargeInfo extends Timed, ChargeTier {
  secondCharge: ChargeTier;
  threeCharge: ChargeTier;
  fourCharge: ChargeTier;
}

export interface LeiChongInfo extends Timed, RewardRow {
  round: number;
  rechargeNum: number;
  needRechargeNum: number;
}

export interface WeekChargeInfo extends DayRowInfo {
  /** 0 until something is paid today. */
  todayChargeState: number;
  bigRewardState: TaskState;
}

/** A pack of the day; its state 0 is "for sale". The bundle has a `BundleState`. */
export interface DailyPack {
  id: number;
  reward: RewardRecord[];
  cost: number;
  state: number;
  payType: PayType;
  payInfo?: PayInfo | null;
  /** Tenths of the full price. */
  discount: number;
  /** Of the bundle: what is left of its time. */
  cd?: number;
}

export interface DailyGiftInfo extends Timed {
  /** Four packs, then the bundle. */
  list: DailyPack[];
}

export interface YiYuanInfo extends Timed {
  packList: { payInfo: PayInfo & { num: number }; reward: RewardRecord[] }[];
  totalLeagueBattleTimes: number;
  buyFirstPack: boolean;
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.FirstCharge]: FirstChargeInfo;
    [ActivityId.FirstChargeGift]: Timed & RewardRow;
    [ActivityId.AccumulateCharge]: RechargeLadder;
    [ActivityId.leichong51]: RechargeLadder;
    [ActivityId.VoridudiLeichong]: RechargeLadder;
    [ActivityId.DLS_Charge]: RechargeLadder;
    [ActivityId.DailyCharge]: RechargeLadder;
    [ActivityId.LeiChong]: LeiChongInfo;
    [ActivityId.WeekCharge]: WeekChargeInfo;
    [ActivityId.DailyGift]: DailyGiftInfo;
    [ActivityId.EquipSupply]: DailyGiftInfo;
    [ActivityId.YiYuanTeHui]: YiYuanInfo;
  }
}
