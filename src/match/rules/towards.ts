import type { Vector } from '../clock/BattleTween';

/** The point so many pixels from one place on the way to another. */
export function towards(from: Vector, to: Vector, pixels: number): Vector {
  const share = pixels / (Math.hypot(to.x - from.x, to.y - from.y) || 1);
  return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
}
