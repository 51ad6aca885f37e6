import type { RewardRow, Timed } from '../../model/records/activities/ActivityRows';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import type { TaskState } from '../../names/TaskState';

/** A reward for something that is done in the host. */
export interface HostReward extends RewardRow, Timed {
  /** Where adding a shortcut comes before entering by it: that first stage. */
  favoriteState?: TaskState | null;
  favoriteReward?: RewardRecord[] | null;
}

export interface GameClubInfo extends Timed {
  taskList: TaskRecord[];
}

export interface WelfareInfo extends Timed {
  desktop: RewardRow;
  miniprogram: RewardRow;
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.WxGameClubDayTask]: GameClubInfo;
    [ActivityId.AlipayClubDayTask]: GameClubInfo;
    [ActivityId.WxFuliActivity]: WelfareInfo;
  }
}
