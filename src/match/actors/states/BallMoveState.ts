import type { PointData } from '../../../engine/pixi';
import { BattleUtils } from '../../rules/BattleUtils';
import type { FootBallActor } from '../FootBallActor';
import { StraightMove } from './StraightMove';

/** The ball goes on to a cell, and loses its spin on the way. */
export class BallMoveState extends StraightMove<FootBallActor> {
  override enter(): void {
    const ball = this.actor;
    const order = ball.blackBoard;
    ball.playRotate(order.ballMovePower, true, order.ballMoveDuration, order.ballMoveDir);
    if (order.ballFlyRiseTime != null || order.ballFlyFallTime != null)
      ball.flyCom.play(order.ballFlyRiseTime, order.ballFlyRiseY, order.ballFlyFallTime, order.ballFlyFallY);
    this.setOut(this.target(), order.ballMoveDuration, order.ballMoveEndAction);
  }

  protected target(): PointData {
    const { ballMoveTargetX, ballMoveTargetY } = this.actor.blackBoard;
    return BattleUtils.converLogicPos2WorldPos(ballMoveTargetY, ballMoveTargetX);
  }
}
