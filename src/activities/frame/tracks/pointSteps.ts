import { MathUtil } from '../../../core/util/MathUtil';
import type { PointStep } from '../../../model/records/activities/ActivityRows';
import { TaskState } from '../../../names/TaskState';
import { openLineOf } from '../rows';
import { ABOVE, BELOW, JOINED, TRACK_PITCH } from './trackLine';

const STEPS_IN_SIGHT = 4;

/** The last step tells the score. */
export const pointsOf = (steps: readonly PointStep[]): number => steps.at(-1)?.request.curr ?? 0;

/** The step that a track scrolls to; nothing where it stays at its start. */
export const firstOpenStep = (steps: readonly Pick<PointStep, 'state'>[]): number | undefined =>
  openLineOf(steps, ({ state }) => state !== TaskState.claimed, STEPS_IN_SIGHT);

/** The lengths of the line above and below the mark of a step. */
export function pointLine(targets: readonly number[], index: number, points: number): [cur: number, next: number] {
  const [from = 0, target = 0, next] = [targets[index - 1], targets[index], targets[index + 1]];
  const way = TRACK_PITCH * MathUtil.shareOfWay(points, from, target);
  if (index === 0) return points >= target ? [ABOVE, BELOW] : [Math.max(0, way - BELOW), 0];
  if (next === undefined && points >= target) return [ABOVE, 0];
  if (points > target) return [ABOVE, points >= next! ? JOINED : BELOW];
  return [way > BELOW ? way - ABOVE : 0, 0];
}
