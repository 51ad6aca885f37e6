import type { RewardRow, Timed } from '../../model/records/activities/ActivityRows';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { ActivityId } from '../../names/activities/ActivityId';

/** One or two players to own, each with the quality and the stars that are asked for; `state` 1 where they are met. */
export interface StarGoal extends RewardRow {
  condition: (PlayerRecord & { state?: number })[];
  conditionIntro?: string;
}

export interface StarGoalsInfo extends Timed {
  starList: StarGoal[];
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.chongxing_jiji]: StarGoalsInfo;
    [ActivityId.chongxing_dama]: StarGoalsInfo;
    [ActivityId.chongxing_wangzi]: StarGoalsInfo;
    [ActivityId.ValentineCollect]: StarGoalsInfo;
    [ActivityId.WomenMember]: StarGoalsInfo;
  }
}
