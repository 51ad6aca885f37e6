/*
 * Keeps a row of packs in which a player's whole progress is one number, `taken`. Free packs are
 * claimed directly, while priced and advert packs are registered with the sales helpers on
 * construction. All three ways use `isOpen` as their test and end in `takeNext`, which hands out
 * the reward and moves the chain on by one.
 */
import type { Reward } from '../../../content/catalogue/rewards';
import type { StepPack } from '../../../src/model/records/activities/ActivityRows';
import type { PayInfo } from '../../../src/model/records/money/PayInfo';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import type { ActivityId } from '../../../src/names/activities/ActivityId';
import { StepKind } from '../../../src/names/activities/activity';
import type { AdType } from '../../../src/names/hosts/AdType';
import { TaskState } from '../../../src/names/TaskState';
import { demand } from '../../net/Refusal';
import { give } from '../rewards';
import { defineRunState, type Run } from './Run';
import { giveForAdverts, sell } from './sales';
import { shown } from './things';

/** A pack of a chain; its id is its place, from 1. A number is a price in money. */
export interface Link {
  price: 'free' | 'advert' | number;
  reward: readonly Reward[];
  /** It opens no sooner than on this day of the run. */
  day?: number;
}

const LOCKED = '该礼包尚未解锁或已领取';

const chainState = defineRunState('chain', () => ({ taken: 0 }));

const kindOf = ({ price }: Link): StepKind => (typeof price === 'number' ? StepKind.money : StepKind[price]);

/** Packs that are taken one after the other. Those for money and adverts go on sale by themselves. */
export class PackChain {
  private readonly offers: (PayInfo | undefined)[];

  constructor(
    id: ActivityId,
    private readonly links: readonly Link[],
    adType?: AdType,
  ) {
    // Stays parallel to `links`, with undefined for packs without a price, so that `list` can look
    // offers up by the same index.
    this.offers = links.map(({ price }, index) => {
      if (typeof price !== 'number') return undefined;
      const check = (run: Run) => demand(this.isOpen(run, index + 1, StepKind.money), LOCKED);
      return sell(id, index + 1, { name: `${price}元礼包`, price, check, grant: run => this.takeNext(run) });
    });
    const isOffered = (run: Run, packId: number) => this.isOpen(run, packId, StepKind.advert);
    if (adType !== undefined) giveForAdverts(id, adType, isOffered, run => this.takeNext(run));
  }

  readonly list = (run: Run): StepPack[] =>
    this.links.map((link, index) => {
      const [id, type] = [index + 1, kindOf(link)];
      // With two packs taken, 1 and 2 are claimed, 3 is done once its day has come, and 4 is still
      // running.
      const waiting = this.isOpen(run, id, type) ? TaskState.done : TaskState.running;
      return {
        id,
        type,
        state: id <= chainState(run).taken ? TaskState.claimed : waiting,
        reward: shown(run, link.reward),
        cost: this.offers[index]?.costNum ?? 0,
        payInfo: this.offers[index],
        remainDay: Math.max(0, (link.day ?? 1) - run.day),
      };
    });

  /** An activity's `getReward`: the free pack whose turn it is. */
  readonly claim = (run: Run, packId: string): RewardRecord[] => {
    // The kind is checked too, so a priced or advert pack can't be claimed for free. An id that is
    // no number finds no link and is refused.
    demand(this.isOpen(run, Number(packId), StepKind.free), LOCKED);
    return this.takeNext(run);
  };

  readonly hasFree = (run: Run): boolean => this.isOpen(run, chainState(run).taken + 1, StepKind.free);

  private isOpen(run: Run, id: number, kind: StepKind): boolean {
    const link = this.links[id - 1];
    // Only the pack right after the last one taken can be open; once the chain is used up there is
    // no link, so nothing is.
    return !!link && id === chainState(run).taken + 1 && kindOf(link) === kind && run.day >= (link.day ?? 1);
  }

  private takeNext(run: Run): RewardRecord[] {
    // Checks nothing itself, so callers must test `isOpen` first. With `taken` at 0 it gives the
    // pack with id 1 and leaves 1 behind.
    return give(run.account, this.links[chainState(run).taken++]!.reward);
  }
}
