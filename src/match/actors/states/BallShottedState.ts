/*
 * Kicks the ball in a straight line at a cell, either from where it lies or from the place that
 * `placeForKick` gives it. The spin and an optional arc are started here, and the inherited move
 * does the rest and reports the arrival.
 */
import { Directional } from '../../../names/match/BattleConst';
import { BattleUtils } from '../../rules/BattleUtils';
import type { FootBallActor } from '../FootBallActor';
import { type Action, type Kick, SPIN } from '../orders';
import { StraightMove } from './StraightMove';

/** The ball is kicked straight at a cell. */
export class BallShottedState extends StraightMove<FootBallActor> {
  constructor(
    ball: FootBallActor,
    private readonly kick: Kick,
    onArrive: Action,
  ) {
    super(ball, onArrive);
  }

  override enter(): void {
    const ball = this.actor;
    const { to, seconds, dir, spin = SPIN, arc = [], fromHere } = this.kick;
    if (fromHere) ball.resetParent2();
    else ball.placeForKick(dir === Directional.left ? -1 : 1);
    ball.playRotate(spin, false, seconds, dir);
    if (arc[0] != null) ball.flyCom.play(...arc);
    // Comes after the ball has been placed, since `setOut` takes the node's position as the start.
    // The cell holds its column first, but the conversion wants the row first.
    this.setOut(BattleUtils.converLogicPos2WorldPos(to[1], to[0]), seconds);
  }
}
