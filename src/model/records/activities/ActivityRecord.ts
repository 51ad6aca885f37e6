import type { ActivityId } from '../../../names/activities/ActivityId';
import type { RewardRecord } from '../RewardRecord';

/** An entry of the server's list of activities. */
export interface ActivityRecord {
  id: ActivityId;
  /** It is over for this player. */
  isFinish: boolean;
  hasTip: boolean;
  /** The server's time at the time of the list; milliseconds, as `leftTime`. */
  currentTime: number;
  /** Runs on once the list has arrived. */
  leftTime: number;
  /** It runs, but has no button. */
  isHide?: boolean;
  /** The rest belongs to single activities. */
  currNum?: number;
  targetNum?: number;
  bigRewardState?: number;
  pack1State?: number;
  style?: number;
  isOpenRank?: boolean;
  /** The path of the publisher's page of activities. */
  wxAddress?: string;
}

declare module '../../../net/Replies' {
  interface Replies {
    'push@activities': {
      activities?: { hasTip?: ActivityId[]; update?: boolean };
      /** What a tier of the first recharge has given. */
      payReward?: { reward: RewardRecord[] };
    };
    'activity@getList': { activities: ActivityRecord[] };
  }
}
