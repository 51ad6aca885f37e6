import type { Reward } from '../../../content/catalogue/rewards';
import type { LinkedPacks } from '../../../src/model/records/activities/ActivityRows';
import type { PackRecord } from '../../../src/model/records/money/PackRecord';
import type { PayInfo } from '../../../src/model/records/money/PayInfo';
import type { ActivityId } from '../../../src/names/activities/ActivityId';
import type { AdType } from '../../../src/names/hosts/AdType';
import { PayType } from '../../../src/names/hosts/PayType';
import { demand, refuse } from '../../net/Refusal';
import { pay } from '../player';
import { type Limit, left, use, used } from '../progress/limits';
import { give } from '../rewards';
import { defineRunState, type Run } from './Run';
import { type Bought, giveForAdverts, sell } from './sales';
import { shown } from './things';

/** A pack as an activity keeps it. */
export interface Pack {
  id: number;
  name: string;
  price: 'free' | 'advert' | { diam: number } | { brick: number } | { money: number };
  reward: readonly Reward[];
  /** Purchases of a run, or of a day; 1 when absent. */
  max?: number;
  per?: 'day';
  /** Percent of the full price. */
  discount?: number;
  /** Until this holds, it is shown and not sold. */
  opens?(run: Run): boolean;
}

interface ShelfOptions {
  /** Of its packs that are had for an advert. Such an advert may name no pack: it is then the first one's. */
  adType?: AdType;
  /** Comes with so many purchases for money: after one of those, every window shows it. */
  grandPrize?: { purchases: number; reward: readonly Reward[] };
}

const SOLD_OUT = '剩余购买次数不足';
const LimitKind = { day: 1, run: 2 };

const purchases = defineRunState('purchases', () => ({ paid: 0 }));

function costOf({ price }: Pack): [PayType, number] {
  if (typeof price === 'string') return [PayType.diamonds, 0];
  if ('money' in price) return [PayType.money, price.money];
  return 'diam' in price ? [PayType.diamonds, price.diam] : [PayType.bricks, price.brick];
}

/** The packs of an activity, each with its limit. Those for money and adverts go on sale by themselves. */
export class PackShelf {
  private readonly offers = new Map<number, PayInfo>();

  constructor(
    id: ActivityId,
    readonly packs: readonly Pack[],
    private readonly options: ShelfOptions = {},
  ) {
    for (const pack of packs) {
      const [payType, price] = costOf(pack);
      if (payType !== PayType.money) continue;
      const check = (run: Run) => this.check(run, pack);
      this.offers.set(
        pack.id,
        sell(id, pack.id, { name: pack.name, price, check, grant: run => this.paid(run, pack) }),
      );
    }
    if (options.adType === undefined) return;
    const forAdvert = (run: Run, packId: number) =>
      packs.find(pack => pack.price === 'advert' && [0, pack.id].includes(packId) && this.isLeft(run, pack));
    giveForAdverts(
      id,
      options.adType,
      (run, packId) => !!forAdvert(run, packId),
      (run, packId) => this.take(run, forAdvert(run, packId)!),
    );
  }

  readonly list = (run: Run): (PackRecord & { canBuy: boolean })[] =>
    this.packs.map(pack => {
      const { id, name, max = 1, discount = 100 } = pack;
      const [payType, cost] = costOf(pack);
      return {
        id,
        name,
        payType,
        cost,
        max,
        discount,
        type: LimitKind[pack.per ?? 'run'],
        buyTimes: used(run.account, this.limitOf(run, pack)),
        canBuy: this.isLeft(run, pack),
        reward: shown(run, pack.reward),
        payInfo: this.offers.get(id),
        advertType: pack.price === 'advert' ? 1 : 0,
      };
    });

  /** An activity's `buyDiamGift`: a pack that is free, or costs a currency. */
  readonly buy = (run: Run, packId: number) => {
    const pack = this.packs.find(({ id }) => id === packId) ?? refuse('该礼包不存在');
    const { price } = pack;
    demand(price === 'free' || (price !== 'advert' && !('money' in price)), '该礼包不能这样购买');
    this.check(run, pack);
    if (price !== 'free') pay(run.account, price);
    return this.take(run, pack);
  };

  /** For red dots. */
  readonly hasFree = (run: Run): boolean => this.packs.some(pack => pack.price === 'free' && this.isLeft(run, pack));

  /** The way to the grand prize, under the names that windows read. */
  readonly progress = (run: Run): { process: number; maxProcess: number } => {
    const maxProcess = this.options.grandPrize?.purchases ?? 0;
    return { process: Math.min(purchases(run).paid, maxProcess), maxProcess };
  };

  /** A whole activity's details, where the packs lead to a grand prize. */
  readonly linked = (run: Run): Omit<LinkedPacks, 'leftTime'> => ({
    packList: this.list(run),
    grandPrize: shown(run, this.options.grandPrize?.reward ?? []),
    ...this.progress(run),
  });

  /** Purchases of a pack within its limit's period. */
  bought(run: Run, packId: number): number {
    return used(run.account, this.limitOf(run, this.packs.find(({ id }) => id === packId)!));
  }

  private check(run: Run, pack: Pack): void {
    demand(pack.opens?.(run) ?? true, '该礼包尚未解锁');
    demand(this.isLeft(run, pack), SOLD_OUT);
  }

  private limitOf(run: Run, { id, max = 1, per }: Pack): Limit {
    return { key: run.key(`pack ${id}`), period: per ? run.daily : run.period, max, refusal: SOLD_OUT };
  }

  private isLeft(run: Run, pack: Pack): boolean {
    return left(run.account, this.limitOf(run, pack)) > 0;
  }

  private take(run: Run, pack: Pack) {
    use(run.account, this.limitOf(run, pack));
    return give(run.account, pack.reward);
  }

  private paid(run: Run, pack: Pack): Bought {
    const { grandPrize } = this.options;
    const reward = this.take(run, pack);
    const isWon = ++purchases(run).paid === grandPrize?.purchases;
    return isWon ? { reward, bigPackReward: give(run.account, grandPrize.reward) } : reward;
  }
}
