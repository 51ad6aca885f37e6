import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { showReward } from '../rewards';
import type { Run } from './Run';

/** Amounts of items by their pictures: `things({ icon_diam: 50, box_gold: 1 })`. */
export const things = (amounts: Record<string, number>): Reward[] =>
  Object.entries(amounts).map(([pic, num]) => itemReward(pic, num));

/** Rewards as windows show them. */
export const shown = (run: Run, rewards: readonly Reward[]): RewardRecord[] =>
  rewards.map(thing => showReward(run.account, thing));
