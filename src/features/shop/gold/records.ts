import type { TrackRow } from '../../../model/records/activities/TrackRow';
import type { PayInfo } from '../../../model/records/money/PayInfo';
import type { ShopGoods } from '../../../model/records/money/ShopGoods';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import type { ActivityId } from '../../../names/activities/ActivityId';

/** Bricks for money. */
export interface BrickProduct extends PayInfo {
  num: number;
  /** Lottery tickets that come with them. */
  quizPoints?: number | null;
}

export interface BrickShop {
  goods: BrickProduct[];
  shopInfo: ShopGoods[];
  /** Until the stock comes back. */
  leftTime?: number | null;
}

export interface FundPeriod {
  /** 1 when it is bought. */
  open: number;
  /** 1 when nothing of it is left to claim. */
  receiveState: number;
  payNum: number;
  payInfo: PayInfo;
  highAllReward: RewardRecord[];
  /** `needExp` counts won stages of the campaign. */
  orderList: (TrackRow & { needExp: number })[];
}

declare module '../../../net/Replies' {
  interface Replies {
    'brickShop@getInfo': BrickShop;
    'brickShop@buy': { reward: RewardRecord[] };
  }
  interface ActivityInfos {
    [ActivityId.jinzhuanjijin]: { roundInfo: FundPeriod[] };
  }
}
