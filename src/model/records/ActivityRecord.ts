import type { ActivityId } from '../../names/ActivityId';

/** An entry of the server's list of activities. */
export interface ActivityRecord {
  id: ActivityId;
  /** It is over for this player. */
  isFinish: boolean;
  hasTip: boolean;
  /** The server's time at the time of the list; milliseconds, as `leftTime`. */
  currentTime: number;
  leftTime: number;
  /** It runs, but has no button. */
  isHide?: boolean;
  /** The rest belongs to single activities. */
  currNum?: number;
  targetNum?: number;
  bigRewardState?: number;
  pack1State?: number;
  style?: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'activity@getList': { activities: ActivityRecord[] };
  }
}
