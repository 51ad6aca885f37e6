import type { PayInfo } from '../money/PayInfo';
import type { RewardRecord } from '../RewardRecord';

/** A pack that is offered to the player for a while. */
export interface OfferedPack {
  id: number;
  isRead: boolean;
  leftTime: number;
  [field: string]: unknown;
}

/** What such a pack holds and costs. */
export interface PackDetail {
  id: number;
  name: string;
  /** What it is worth, as a multiple of its price. */
  ratio: number;
  cost: number;
  payInfo: PayInfo;
  leftTime: number;
  reward: RewardRecord[];
}

declare module '../../../net/Replies' {
  interface Replies {
    'popBag@getInfo': { bagsInfo?: OfferedPack[] | null };
    'popBag@getBag': PackDetail;
  }
}
