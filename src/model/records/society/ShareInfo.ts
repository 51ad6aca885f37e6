import type { RewardRecord } from '../RewardRecord';

/** How many of today's shares have earned something, and what the next one earns. */
export interface ShareInfo {
  shareNum: number;
  maxShareNum: number;
  reward?: RewardRecord[] | null;
}

declare module '../../../net/Replies' {
  interface Replies {
    'player@getShareInfo': ShareInfo;
    'player@getShareReward': { reward?: RewardRecord[] | null };
  }
}
