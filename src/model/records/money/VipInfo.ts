import type { RewardRecord } from '../RewardRecord';
import type { TaskRecord, TaskState } from '../TaskRecord';

export interface VipLevel {
  lv: number;
  /** What the level brings: texts that each end in ";". */
  intro: string;
  reward: RewardRecord[];
  rewardState: TaskState;
}

/** The player's VIP level, and what each level brings. */
export interface VipInfo {
  vipInfo: { lv: number; currVipPoint: number; nextLvVipPoint: number; isMaxLv: boolean };
  /** By level. */
  vips: VipLevel[];
  vipTaskList: TaskRecord[];
}

declare module '../../../net/Replies' {
  interface Replies {
    'vip@getVipInfo': VipInfo;
    'vip@receiveVipReward': { reward?: RewardRecord[] | null };
  }
}
