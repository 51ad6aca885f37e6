import type { PointData } from '../../../engine/pixi';
import { BallMoveState } from './BallMoveState';

/** The ball goes on to a point in pixels. */
export class BallMoveWorldPosState extends BallMoveState {
  protected override target(): PointData {
    return this.actor.blackBoard.ballMoveEndPos;
  }
}
