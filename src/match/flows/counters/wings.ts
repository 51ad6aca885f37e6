import type { PlayerActor } from '../../actors/PlayerActor';
import type { Vector } from '../../clock/BattleTween';

/** A full-back's way up his wing, in pixels: where he gets the ball, where he crosses it, and where his slide ends. */
interface Wing {
  start: Vector;
  cross: Vector;
  slide: Vector;
}

const FIRST_UPPER_ROW = 7;
const START_X = -263.6;
const SLIDE = 50;
const LOWER = { startY: -300, x: 650, y: -320 };
const UPPER = { startY: 240, x: 570, y: 280 };

/** The wing that is nearer to his place in the formation. */
export function wingOf({ data, forward }: PlayerActor): Wing {
  const { startY, x, y } = data.x < FIRST_UPPER_ROW ? LOWER : UPPER;
  return {
    start: { x: START_X * forward, y: startY },
    cross: { x: x * forward, y },
    slide: { x: (x + SLIDE) * forward, y },
  };
}
