import type { PayInfo } from '../../../src/model/records/money/PayInfo';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import type { ActivityId } from '../../../src/names/activities/ActivityId';
import type { AdType } from '../../../src/names/hosts/AdType';
import { defineAdvert } from '../money/adverts';
import { defineProduct, payInfo } from '../money/orders';
import type { Run } from './Run';
import { listedRun, runOf } from './registry';

/** What a purchase gives, and a grand prize that comes with it. */
export type Bought = RewardRecord[] | { reward: RewardRecord[]; bigPackReward: RewardRecord[] };

interface Sale {
  name: string;
  price: number;
  /** Refuses what can't be bought now. */
  check(run: Run): void;
  grant(run: Run): Bought;
}

/** Puts something on sale for money while an activity runs. `key` differs among its products. Answers its `payInfo`. */
export function sell(id: ActivityId, key: string | number, { name, price, check, grant }: Sale): PayInfo {
  const goodsId = `activity_${id}_${key}`;
  defineProduct(goodsId, price, ({ account }) => grant(listedRun(account, id)), {
    name,
    check: ({ account }) => check(listedRun(account, id)),
  });
  return payInfo(goodsId);
}

/** The packs' own limits decide. */
const VIEWS_A_DAY = 99;

/** Gives packs for adverts of a kind while an activity runs. */
export function giveForAdverts(
  id: ActivityId,
  adType: AdType,
  isOffered: (run: Run, packId: number) => boolean,
  grant: (run: Run, packId: number) => RewardRecord[],
): void {
  defineAdvert(adType, {
    perDay: VIEWS_A_DAY,
    isOffered({ account, id: packId }) {
      const run = runOf(account, id);
      return !!run && isOffered(run, packId);
    },
    grant: ({ account, id: packId }) => grant(listedRun(account, id), packId),
  });
}
