import type { RewardRecord } from '../../model/records/RewardRecord';
import type { ShopGoods } from '../../model/records/ShopGoods';

/** The daily shop's bargain: the player is asked before a refresh passes it over. */
export const BARGAIN_ID = 1003;
/** The `type` of a shop in commands. */
export const ShopKind = { daily: 1, crossServer: 2 } as const;

export interface DailyShop {
  shopInfo: ShopGoods[];
  refreshNum: number;
  maxRefreshNum: number;
  /** Empty while the next refresh is free. */
  refreshCost: RewardRecord[];
}

export enum TransportState {
  bought = 0,
  current = 1,
  onSale = 2,
  locked = 3,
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
