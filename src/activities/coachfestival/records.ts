import type { ScoreInfo, Timed } from '../../model/records/activities/ActivityRows';
import type { ItemRecord } from '../../model/records/ItemRecord';
import type { Price } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';

/** Somebody whom the player may mark; only the marked ones can be drawn. */
export interface Candidate {
  choose: boolean;
  reward: [ItemRecord & { id: number; name: string; pic: string }];
}

export interface FestivalDrawInfo extends Timed {
  /** The tickets of one draw, and those held. */
  itemOneCost: Omit<Price, 'pic'>;
  coachList: Candidate[];
  seniorCoachList?: Candidate[] | null;
  /** Draws until a coach is certain. */
  redLeftTimes: number;
}

export interface FestivalOdds {
  coachProbInfo: { collections: { collection: number; prob: number }[] };
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.WuYi]: ScoreInfo;
    [ActivityId.Yuanxiao]: ScoreInfo;
    [ActivityId.WuYiCoach]: FestivalDrawInfo;
    [ActivityId.YuanxiaoDrop]: FestivalDrawInfo;
  }
}
