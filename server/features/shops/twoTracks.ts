import type { Reward } from '../../../content/catalogue/rewards';
import type { TrackRow } from '../../../src/model/records/activities/TrackRow';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { TrackLock } from '../../../src/names/shop';
import { demand } from '../../net/Refusal';
import type { Owner } from '../../world/Owner';
import { give, heaped, showReward } from '../../world/rewards';

/** What is saved of two tracks: whether the high one is paid for, and how many steps of each are claimed. */
export interface Claims {
  isBought: boolean;
  low: number;
  high: number;
}

export const noClaims = (): Claims => ({ isBought: false, low: 0, high: 0 });

/** A free track and a paid one, as one player stands on them. */
export class TwoTracks {
  constructor(
    private readonly owner: Owner,
    private readonly steps: readonly { low: Reward; high: Reward }[],
    private readonly reached: number,
    readonly claims: Claims,
  ) {}

  get rows(): TrackRow[] {
    const { owner, claims } = this;
    const lockOf = (step: number, claimed: number) =>
      step < claimed ? TrackLock.claimed : step < this.reached ? TrackLock.claimable : TrackLock.waiting;
    return this.steps.map(({ low, high }, step) => ({
      lowReward: [showReward(owner, low)],
      highReward: [showReward(owner, high)],
      lowLock: lockOf(step, claims.low),
      highLock: claims.isBought ? lockOf(step, claims.high) : TrackLock.locked,
    }));
  }

  get due(): Reward[] {
    const { steps, claims, reached } = this;
    return [...steps.slice(claims.low, reached).map(({ low }) => low), ...this.paidDue];
  }

  private get paidDue(): Reward[] {
    const { steps, claims, reached } = this;
    return claims.isBought ? steps.slice(claims.high, reached).map(({ high }) => high) : [];
  }

  /** What was paid for and not claimed; it counts as claimed from here on. */
  settlePaid(): Reward[] {
    const due = this.paidDue;
    if (due.length > 0) this.claims.high = this.reached;
    return due;
  }

  /** Gives all that is due on both. */
  claim(): RewardRecord[] {
    const { due, claims, reached } = this;
    demand(due.length > 0, '没有可领取的奖励');
    claims.low = reached;
    if (claims.isBought) claims.high = reached;
    return give(this.owner, heaped(due));
  }
}
