import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';

/** From one mark of a track to the next. */
export const TRACK_PITCH = 145;
/** The pieces of the line above and below a mark. */
export const ABOVE = 70;
export const BELOW = 75;
/** Between two marks that are reached, the pieces overlap. */
export const JOINED = 77;

/** How far the player is on a track: the marks reached, and the share of the way to the next one. */
export interface TrackPlace {
  reached: number;
  fraction: number;
}

/** The same for a track whose marks are rising scores. */
export function placeByPoints(targets: readonly number[], points: number): TrackPlace {
  const reached = targets.filter(target => target <= points).length;
  const [from = 0, to] = [targets[reached - 1], targets[reached]];
  return { reached, fraction: to === undefined ? 1 : (points - from) / (to - from) };
}

/** The lengths of the line above and below a mark, counted from 1. */
export function lineLengths(mark: number, { reached, fraction }: TrackPlace): [cur: number, next: number] {
  const way = TRACK_PITCH * Math.min(1, fraction);
  if (mark === 1) return reached === 0 ? [Math.max(0, way - BELOW), 0] : [ABOVE, BELOW];
  if (mark < reached) return [ABOVE, JOINED];
  if (mark === reached) return [ABOVE, Math.min(way, BELOW)];
  return [mark === reached + 1 && way > BELOW ? way - ABOVE : 0, 0];
}

/** Draws a row's piece of the line through `count` marks, in the "slider" of a `trackRow`. */
export function showTrackLine(row: Node, mark: number, count: number, place: TrackPlace): void {
  showLineLengths(row, lineLengths(mark, place), mark < count);
}

/** The same with lengths by another rule. */
export function showLineLengths(row: Node, [cur, next]: [number, number], hasNext: boolean): void {
  for (const [name, length] of Object.entries({ cur, next })) {
    const bar = row.find(`slider/${name}/progress`)!;
    bar.active = length > 0;
    bar.height = length;
  }
  setShown(row.find('slider/next'), hasNext);
}
