import type { ShopGoods } from '../../model/records/money/ShopGoods';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TransportState } from '../../names/shop';

export interface DailyShop {
  shopInfo: ShopGoods[];
  refreshNum: number;
  maxRefreshNum: number;
  /** Empty while the next refresh is free. */
  refreshCost: RewardRecord[];
}

/** One vehicle of the ladder. */
export interface TransportCard {
  id: number;
  lv: number;
  name: string;
  intro: string;
  pic: string;
  quality: number;
  state: TransportState;
  cost: RewardRecord[];
  /** The league's tier from which it is sold, and the last one for which it is good enough. */
  buyMatchLv: number;
  criticalLv: number;
}

export interface Transports {
  /** 0 without a vehicle. */
  transportLv: number;
  matchLv: number;
  transportList: TransportCard[];
}

declare module '../../net/Replies' {
  interface Replies {
    'shop@getDailyInfo': DailyShop;
    'shop@getInfo': { shopInfo: ShopGoods[] };
    'shop@buy': { reward: RewardRecord[] };
    'transport@getTransportList': Transports;
  }
}
