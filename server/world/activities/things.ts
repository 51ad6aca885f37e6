import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { showRewards } from '../rewards';
import type { Run } from './Run';

/** Amounts of items by their pictures: `things({ icon_diam: 50, box_gold: 1 })`. */
export const things = (amounts: Record<string, number>): Reward[] =>
  Object.entries(amounts).map(([pic, num]) => itemReward(pic, num));

/** Rewards as windows show them. */
export const shown = (run: Run, rewards: readonly Reward[]): RewardRecord[] => showRewards(run.account, rewards);

/** The odds of a pool's groups of prizes, as its window reads them. */
export const oddsOf = (percents: readonly number[]) => percents.map((prob, index) => ({ collection: index + 1, prob }));
