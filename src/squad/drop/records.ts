import type { DrawHistory, DrawKind, DrawnRecord, DrawTerms, OddsEntry } from '../../model/records/DrawRecord';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { ActivityId } from '../../names/activities/ActivityId';
import type { EventPoolId } from '../../names/squad/draws';
import type { Lacking } from '../../net/Replies';

/** A pool of the draw screen. Times are milliseconds. */
export interface PoolRecord extends Omit<DrawTerms, 'redLeftTimes'> {
  freeLeftTime: number;
  /** The way to the next draw by position, and whether the player may have one. */
  currMemberTypeCall: number;
  targetMemberTypeCall: number;
  openMemberType: boolean;
  /** The looks of the players that it features. */
  superCards: string[];
  leftTime: number;
}

export interface DrawResult {
  reward: DrawnRecord[];
}

export interface Odds {
  normalCall: { members: OddsEntry[] };
}

/** A player who can be wished for. */
export interface Candidate {
  choose: boolean;
  reward: (DrawnRecord & { id: number })[];
}

export interface WishRecord extends Lacking<DrawTerms, 'drawTimes'> {
  leftTime: number;
  memberList: Candidate[];
  /** The candidates for the super wish, under the one name or the other. */
  baxiMemberList?: Candidate[];
  xdMemberList?: Candidate[];
}

/** Its counts are single draws, though only ten are drawn at a time. */
export interface OverlordRecord
  extends Omit<DrawTerms, 'drawTypes' | 'freeTimes' | 'yellowLeftTimes' | 'dayDrawTimes' | 'maxDayDrawTimes'> {
  /** Of the single draw, only the price counts: that of a ticket which the ten lack. */
  drawTypes: [single: { resCost: Pick<RewardRecord, 'num'> }, ten: DrawKind];
  /** The first so many are free. */
  freeDraw: number;
  maxDraw: number;
  callType: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'cardShop@getInfo': PoolRecord;
    'cardShop@call': DrawResult;
    'cardShop@callMemberType': DrawResult;
    'cardShop@getProb': Odds;
    'cardShop@getMemberTypeProb': { memberTypeCall: { members: OddsEntry[] } };
    'cardShop@getExploreRecord': DrawHistory;
  }
  interface ActivityInfos extends Record<EventPoolId, PoolRecord> {
    [ActivityId.BrazilPreActivity]: WishRecord;
    [ActivityId.JustarPreActivity]: WishRecord;
    [ActivityId.BazhuDrop]: OverlordRecord;
  }
}
