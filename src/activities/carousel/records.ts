import type { RewardRow, Timed } from '../../model/records/ActivityRows';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/ActivityId';
import type { TaskState } from '../../names/TaskState';

/** The town's team, in the order of its slots. */
export interface TeamGathering {
  currNum: number;
  memberInfo: { pic: string; name: string }[];
  collectInfo: { state: TaskState; rewardMemberId: number }[];
}

export interface BuildTeamInfo extends Timed {
  tabInfo: TeamGathering[];
  bigReward: RewardRecord[];
  bigState: TaskState;
}

export interface LeagueOpenInfo extends Timed {
  /** All give the same. */
  taskInfo: (RewardRow & { intro: string })[];
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.BuildTeam]: BuildTeamInfo;
    [ActivityId.LeagueOpen]: LeagueOpenInfo;
  }
}
