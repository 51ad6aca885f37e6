import type { Price, RewardRecord } from '../RewardRecord';

/** What a shop shows of an article. */
export interface Article {
  id: number;
  /** How often it may be bought, and how often it has been. */
  max: number;
  buyTimes: number;
  /** The price of one. */
  cost: Price[];
  reward: RewardRecord[];
  /** Percent of the full price; -1 for what nobody should miss, 0 for none. */
  discount?: number;
}

/** An article that has its place in the list. */
export interface ShopGoods extends Article {
  index: number;
  cost: RewardRecord[];
}
