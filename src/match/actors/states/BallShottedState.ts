import { Directional } from '../../../names/match/BattleConst';
import { BattleUtils } from '../../rules/BattleUtils';
import type { FootBallActor } from '../FootBallActor';
import { StraightMove } from './StraightMove';

/** The ball is kicked straight at a cell. */
export class BallShottedState extends StraightMove<FootBallActor> {
  override enter(): void {
    const ball = this.actor;
    const order = ball.blackBoard;
    if (order.ballDontSetPosition) ball.resetParent2();
    else ball.placeForKick(order.shooteedDir === Directional.left ? -1 : 1);
    ball.playRotate(order.shoottedPower, false, order.shoottedDuration, order.shooteedDir);
    if (order.ballFlyRiseTime != null)
      ball.flyCom.play(order.ballFlyRiseTime, order.ballFlyRiseY, order.ballFlyFallTime, order.ballFlyFallY);
    const target = BattleUtils.converLogicPos2WorldPos(order.shoottedTargetY, order.shoottedTargetX);
    this.setOut(target, order.shoottedDuration, order.shoottedEndAction);
  }
}
