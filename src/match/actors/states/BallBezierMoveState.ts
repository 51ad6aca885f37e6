import { Directional } from '../../../names/match/BattleConst';
import { BattleUtils } from '../../rules/BattleUtils';
import type { Action } from '../ActorBlackBoard';
import { CurvedFlight } from './CurvedFlight';

/** Degrees a second. */
const SPIN = 1000;

const cubic = (a: number, b: number, c: number, d: number, t: number): number =>
  (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t ** 2 * c + t ** 3 * d;

/** The ball is kicked at a cell, and bends on its way. */
export class BallBezierMoveState extends CurvedFlight {
  private timeLeft = 0;
  private onArrive: Action;

  override enter(): void {
    const ball = this.actor;
    const order = ball.blackBoard;
    const { bezier_x1, bezier_y1, bezier_y2, shoottedDuration, shooteedDir } = order;
    ball.placeForKick(shooteedDir === Directional.left ? -1 : 1);
    ball.playRotate(SPIN, true, shoottedDuration, shooteedDir);
    const { x, y } = ball.node;
    const to = BattleUtils.converLogicPos2WorldPos(order.shoottedTargetY, order.shoottedTargetX);
    const onUpdate = (t: number) =>
      ball.node.setPosition(cubic(x, x + bezier_x1, to.x, to.x, t), cubic(y, y + bezier_y1, y + bezier_y2, to.y, t));
    this.timeLeft = shoottedDuration;
    this.onArrive = order.shoottedEndAction;
    this.fly(shoottedDuration, { easing: 'smooth', onUpdate });
  }

  override update(dt: number): void {
    this.timeLeft -= dt;
    if (this.timeLeft >= 0) return;
    const { onArrive } = this;
    this.onArrive = null;
    onArrive?.();
  }
}
