import { SEVERAL } from '../../../common/stage/sweep';
import type { StageRecord } from '../../../model/records/competitions/campaign';

/** How many sweeps the second button makes: the free ones, up to ten; once they are used, all attempts that are left. */
export function severalSweeps({
  freeQuickAttTimes,
  attTimes,
}: Pick<StageRecord, 'freeQuickAttTimes' | 'attTimes'>): number {
  if (freeQuickAttTimes === 0 && attTimes > 1) return attTimes;
  const count = Math.min(freeQuickAttTimes, attTimes, SEVERAL);
  return count < 0 ? SEVERAL : count;
}
