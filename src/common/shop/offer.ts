import { gcore } from '../../core/gcore';
import type { ShopGoods } from '../../model/records/money/ShopGoods';
import type { Price, RewardRecord } from '../../model/records/RewardRecord';
import type { ActionRecord } from '../../net/actions/ActionRecord';

export type { Price };

/** What the buy dialog sells: an article of a shop, or something that its opener has put together. */
export interface Offer extends Partial<Pick<ShopGoods, 'id' | 'max' | 'buyTimes'>> {
  cost: Price[];
  reward: RewardRecord[];
  /** Where each further one costs more: asks the server for the price of so many. */
  previewCost?: (count: number, done: (reply: { data: { reward: Price[] } }) => void) => void;
  /** The server alone decides whether the player can pay. */
  dontCheckPayNum?: boolean;
}

export const affordableCount = ({ num, currNum }: Price): number =>
  num > 0 ? Math.floor(currNum / num) : Number.POSITIVE_INFINITY;

/** The player holds less than a price asks; never of what costs nothing. */
export const isShort = (price: Pick<Price, 'num' | 'currNum'> | null | undefined): boolean =>
  !!price && (price.currNum ?? 0) < price.num;

export const isSoldOut = ({ max, buyTimes }: Pick<Offer, 'max' | 'buyTimes'>): boolean =>
  !!max && max > 0 && (buyTimes ?? 0) >= max;

/** How many can be chosen: what the limit leaves or, where there is none, one at a time. */
export const highestCount = ({ max, buyTimes }: Offer): number =>
  max && max > 0 ? Math.max(0, max - (buyTimes ?? 0)) : 1;

/** Opens the buy dialog, which sends the action with the offer's id and the count. `refetch` runs after a purchase. */
export function openBuyDialog(offer: Offer, action: ActionRecord, refetch: () => void): void {
  void gcore.uiMgr.openCommUI('buy/prefab_buyDetail', null, offer, action, refetch);
}
