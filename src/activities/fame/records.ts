import type { LinkedPacks, PointStep, Timed } from '../../model/records/activities/ActivityRows';
import type { PackRecord } from '../../model/records/money/PackRecord';
import type { Price, RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';

export interface SuperCard {
  greatMemberId: number;
  name: string;
  pic: string;
  type: number;
  star: number;
  maxStar: number;
  have: boolean;
  /** Pieces held, and those that his next step takes. */
  bagItemNum: number;
  piece: number;
}

/** A draw for the pieces of one member. */
export interface MemberDraw {
  superCard: SuperCard;
  dayDrawTimes: number;
  maxDayDrawTimes: number;
  /** Draws until the best class is certain. */
  yellowLeftTimes: number;
}

export type DrawStep = PointStep & { id: number };

export interface FeaturedDraw extends MemberDraw, Timed {
  leftTime: number;
  taskList: PointStep[];
  drawTimes: number;
}

export interface GreatCardShop {
  /** The ticket of a draw, with how many the player holds. */
  itemOneCost: Omit<Price, 'num'>;
  typeInfo: (MemberDraw & { choose: boolean })[];
  taskList?: DrawStep[] | null;
  taskLeftTime: number;
}

export interface AssistanceInfo extends LinkedPacks {
  recruitList: PointStep[];
  refinedList: PointStep[];
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.mrt_card]: FeaturedDraw;
    [ActivityId.MingRenTang_zhuli]: AssistanceInfo;
  }
  interface Replies {
    'greatCardShop@getInfo': GreatCardShop;
    'greatCardShop@call': { reward: RewardRecord[] };
    'greatCardShop@doneTask': { reward: RewardRecord[] };
    'greatCardShop@getProp': { collections: { collection: number; prob: number }[] };
    'greatCardShop@getShopInfo': { shopInfo: PackRecord[] };
    'greatCardShop@buy': { reward: RewardRecord[] };
  }
}
