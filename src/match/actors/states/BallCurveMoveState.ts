/*
 * Carries the ball between two given points on a curve that a third point bends. The tween moves
 * it and also reports the arrival, so the report comes even if the state has been left by then.
 */
import { Tool } from '../../../core/util/Tool';
import type { FootBallActor } from '../FootBallActor';
import type { Action, Bow } from '../orders';
import { CurvedFlight } from './CurvedFlight';

/** The ball flies on a bow between two points. */
export class BallCurveMoveState extends CurvedFlight {
  constructor(
    ball: FootBallActor,
    private readonly bow: Bow,
    private readonly onArrive: Action,
  ) {
    super(ball);
  }

  override enter(): void {
    const ball = this.actor;
    // Without a `past` point, the bend lies halfway in x and `above` is counted from the target's
    // y: from (0, 0) to (100, 20) with `above` 50 it is (50, 70).
    const { from, to, seconds, above = 0, past = { x: (from.x + to.x) / 2, y: to.y + above } } = this.bow;
    const place = { x: 0, y: 0 };
    const onUpdate = (ratio: number) => {
      Tool.curve(ratio, from, past, to, place);
      ball.setPosition(place);
    };
    ball.resetParent2();
    this.fly(seconds, { onUpdate }, this.onArrive);
  }
}
