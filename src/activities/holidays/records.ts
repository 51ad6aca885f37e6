import type { DayRowInfo, RechargeLadder } from '../../model/records/activities/ActivityRows';
import { ActivityId } from '../../names/activities/ActivityId';

/** The ladder of the new year leads to a player. */
export type NewYearLadder = RechargeLadder & { memberId: number };

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.WomenLogin]: DayRowInfo;
    [ActivityId.yuandan_login]: DayRowInfo;
    [ActivityId.WomenLeiChong]: RechargeLadder;
    [ActivityId.yuandan_charge]: NewYearLadder;
  }
}
