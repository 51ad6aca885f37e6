import { MathUtil } from '../../core/util/MathUtil';
import type { TaskRecord } from '../../model/records/TaskRecord';

const MILESTONE = { share: 0.2, partial: 0.18 };

/** How full the bar along five milestones is. */
export function milestoneFill(requests: readonly TaskRecord['request'][]): number {
  const ahead = requests.findIndex(({ curr, target }) => curr < target);
  const index = ahead < 0 ? requests.length - 1 : ahead;
  const [before, next] = [requests[index - 1], requests[index]];
  if (!before || !next) return 0;
  const way = (next.curr - before.target) / (next.target - before.target);
  return Math.min(1, MILESTONE.share * index + MILESTONE.partial * (way || 0));
}

const [ABOVE, BELOW] = [70, 80];

/** The line above and below a rung of the star ladder: each of two rungs has one half of the way between them. */
export function starLine(rungs: readonly number[], index: number, stars: number): [cur: number, next: number] {
  const [before, own = 0, after] = [rungs[index - 1], rungs[index], rungs[index + 1]];
  return [
    ABOVE * MathUtil.shareOfWay(stars, before === undefined ? 0 : (before + own) / 2, own),
    after === undefined ? 0 : BELOW * MathUtil.shareOfWay(stars, own, (own + after) / 2),
  ];
}
