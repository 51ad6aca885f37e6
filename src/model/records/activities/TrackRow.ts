import type { TrackLock } from '../../../names/shop';
import type { RewardRecord } from '../RewardRecord';

/** A step of a fund or a week card: a reward for everybody, and one for those who have paid. */
export interface TrackRow {
  lowReward: RewardRecord[];
  highReward: RewardRecord[];
  lowLock: TrackLock;
  highLock: TrackLock;
}
