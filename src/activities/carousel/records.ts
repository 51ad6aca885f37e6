import type { RewardRow, Timed } from '../../model/records/activities/ActivityRows';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';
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

/** A tier to reach or to win. Its `intro` is the tier and the kind of goal, joined by ":". */
export interface LeagueGoal extends Omit<TaskRecord, 'request'> {
  request: { leagueLv: number };
}

export interface LeagueRushInfo extends Timed {
  taskInfo: LeagueGoal[];
  /** The goal that the page presents. */
  showTaskId: number;
  /** Players who join clubs of that goal's tier. */
  memberList?: PlayerRecord[] | null;
}

export interface RushMatchInfo extends Timed {
  fansLv: number;
  fansNum: number;
  nextFansNum: number;
  taskInfo: Omit<TaskRecord, 'request'>[];
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.BuildTeam]: BuildTeamInfo;
    [ActivityId.LeagueOpen]: LeagueOpenInfo;
    [ActivityId.LeagueRush]: LeagueRushInfo;
    [ActivityId.LeagueRush2]: LeagueRushInfo;
    [ActivityId.RushMatch]: RushMatchInfo;
  }
}
