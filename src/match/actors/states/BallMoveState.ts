import type { FootBallActor } from '../FootBallActor';
import { type Action, type Roll, SPIN } from '../orders';
import { StraightMove } from './StraightMove';

/** The ball goes on to a cell, and loses its spin on the way. */
export class BallMoveState extends StraightMove<FootBallActor> {
  constructor(
    ball: FootBallActor,
    private readonly roll: Roll,
    onArrive: Action,
  ) {
    super(ball, onArrive);
  }

  override enter(): void {
    const ball = this.actor;
    const { to, seconds, dir, spin = SPIN, arc = [] } = this.roll;
    ball.playRotate(spin, true, seconds, dir);
    if (arc[0] != null || arc[2] != null) ball.flyCom.play(...arc);
    this.setOut(to, seconds);
  }
}
