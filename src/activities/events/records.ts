import type { ScoreInfo, Timed } from '../../model/records/activities/ActivityRows';
import type { PassDetail } from '../../model/records/activities/PassDetail';
import type { PackRecord } from '../../model/records/money/PackRecord';
import type { PayInfo } from '../../model/records/money/PayInfo';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';

export interface RoundReward {
  round: number;
  reward: RewardRecord[];
}

export interface DroprushInfo extends Timed {
  round: number;
  maxRound: number;
  /** 0 until the present round's reward is taken. */
  rewardState: number;
  roundReward: RoundReward[];
  taskList: TaskRecord[];
  packList: PackRecord[];
}

type MoneyPack = Pick<PackRecord, 'max' | 'buyTimes' | 'cost'> & { payInfo: PayInfo };

/** The letters in the picture of its first reward are the code of the nation. */
export type KitPack = MoneyPack & Pick<PackRecord, 'id' | 'reward'>;

export interface KitsInfo extends Timed {
  /** 0 while one pack can be picked for free. */
  state: number;
  processTaskList: TaskRecord[];
  packList: KitPack[];
}

export interface StarRung extends MoneyPack {
  star: number;
  /** 1 locked, 2 claimable, 3 claimed. */
  lock: number;
  baseReward: RewardRecord[];
  packReward: RewardRecord[];
}

export interface StarLadderInfo extends Timed {
  totalStar: number;
  orderList: StarRung[];
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.CQZX]: ScoreInfo;
    [ActivityId.EquipGo]: ScoreInfo;
    [ActivityId.droprush]: DroprushInfo;
    [ActivityId.Empress]: PassDetail;
    [ActivityId.BaQiangRongYao]: KitsInfo;
    [ActivityId.QiuDuiChongXin]: StarLadderInfo;
  }
}
