import { PayType } from '../../../names/hosts/PayType';
import type { RewardRecord } from '../RewardRecord';
import type { PayInfo } from './PayInfo';

export { PayType };

/** Several rewards that are sold together. */
export interface PackRecord {
  id: number;
  name: string;
  payType: PayType;
  cost: number;
  /** Kind of its limit: 1 a day, 2 ever, 3 none, 4 while its activity runs. */
  type: number;
  max: number;
  buyTimes: number;
  /** Percent of the full price. */
  discount: number;
  reward: RewardRecord[];
  payInfo?: PayInfo | null;
  /** 1: it is had for an advert. */
  advertType?: number;
  canBuy?: boolean;
}

/** A pack of a festival: only its `payInfo` says that it costs money, and any other is free. */
export type FestivalPack = Omit<PackRecord, 'payType'>;
