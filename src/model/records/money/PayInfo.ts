import type { RewardRecord } from '../RewardRecord';

/** What can be bought with money, as offers carry it. */
export interface PayInfo {
  /** The server's id of the offer. */
  goodsId: string | number;
  /** The store's id of it. */
  productId: string;
  /** The price. */
  costNum: number;
  /** 1: pay points are not taken. */
  mustRmb?: number | boolean | null;
  /** Kind of the product, for the publisher's reports. */
  type?: number | null;
  name?: string | null;
  item?: { name?: string | null } | null;
}

/** The server has granted a purchase. */
export interface PayConfirmation {
  pay?: { orderId: string } | null;
  reward?: { reward?: RewardRecord[] | null; bigPackReward?: RewardRecord[] | null } | null;
}

/** A product as the overseas store lists it. */
export interface StoreProduct {
  productId: string;
  /** With its currency, as it is shown. */
  price: string;
  priceNumber: number;
  currency: string;
  productName?: string | null;
  productDescription?: string | null;
}

declare module '../../../net/Replies' {
  interface Replies {
    'pay@createPayOrder': { orderId: string };
    'pay@payTest': { orderId: string };
    'pay@getProductIdList': { productIds: string; productList: StoreProduct[] } | undefined;
    /** One command for two matters: the state of an order, and what the tutorial gives away. */
    'guide@drop': { payState?: number; reward?: RewardRecord[] };
    'push@pay': PayConfirmation;
  }
}
