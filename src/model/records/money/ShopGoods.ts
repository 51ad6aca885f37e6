import type { RewardRecord } from '../RewardRecord';

/** An article of any shop. */
export interface ShopGoods {
  id: number;
  /** Its place in the list. */
  index: number;
  /** How often it may be bought, and how often it has been. */
  max: number;
  buyTimes: number;
  /** The price of one; `currNum` is what the player has of that currency. */
  cost: RewardRecord[];
  reward: RewardRecord[];
  /** Percent of the full price; -1 for what nobody should miss, 0 for none. */
  discount?: number;
}
