/*
 * Kicks the ball along a cubic Bézier curve to a cell. A tween draws the flight, while `update`
 * counts the same seconds down in the match's logic and then reports the arrival. The two run side
 * by side, so leaving the state stops the countdown but not the flight.
 */
import { Directional } from '../../../names/match/BattleConst';
import { BattleUtils } from '../../rules/BattleUtils';
import type { FootBallActor } from '../FootBallActor';
import { type Action, type Bend, SPIN } from '../orders';
import { CurvedFlight } from './CurvedFlight';

const cubic = (a: number, b: number, c: number, d: number, t: number): number =>
  (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t ** 2 * c + t ** 3 * d;

/** The ball is kicked at a cell, and bends on its way. */
export class BallBezierMoveState extends CurvedFlight {
  private timeLeft: number;

  constructor(
    ball: FootBallActor,
    private readonly order: Bend,
    private onArrive: Action,
  ) {
    super(ball);
    this.timeLeft = order.seconds;
  }

  override enter(): void {
    const ball = this.actor;
    const { bend, seconds, dir, to } = this.order;
    const [x1, , y1, y2] = bend;
    ball.placeForKick(dir === Directional.left ? -1 : 1);
    ball.playRotate(SPIN, true, seconds, dir);
    // Read only after `placeForKick`, so that the curve starts where the ball is kicked.
    const { x, y } = ball.node;
    const end = BattleUtils.converLogicPos2WorldPos(to[1], to[0]);
    // The first control point is an offset from the start; the second lies at the target's x, with
    // its y still counted from the start. With x = 0, x1 = 0 and end.x = 80, t = 0.5 gives 30 + 10
    // = 40.
    const onUpdate = (t: number) =>
      ball.node.setPosition(cubic(x, x + x1, end.x, end.x, t), cubic(y, y + y1, y + y2, end.y, t));
    this.fly(seconds, { easing: 'smooth', onUpdate });
  }

  override update(dt: number): void {
    this.timeLeft -= dt;
    if (this.timeLeft >= 0) return;
    const { onArrive } = this;
    // Cleared before the call, as later steps still come through here.
    this.onArrive = null;
    onArrive?.();
  }
}
