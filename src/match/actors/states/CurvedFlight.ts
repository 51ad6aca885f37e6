import { type Tween, type TweenOptions, tween } from '../../../engine/motion/tween/Tween';
import type { FootBallActor } from '../FootBallActor';
import type { Action } from '../orders';
import { BaseState } from './BaseState';

/** A flight that a tween carries at the speed of the match. Once begun it goes to its end, though the state is left. */
export abstract class CurvedFlight extends BaseState<FootBallActor> {
  private flight?: Tween;

  protected fly(seconds: number, way: TweenOptions, onEnd?: Action): void {
    this.flight = tween(this.actor.node)
      .to(seconds, {}, way)
      .call(() => onEnd?.())
      .start();
    this.event();
  }

  override event(): void {
    if (this.flight) this.flight.speed = this.actor.battle.currTimeScale;
  }
}
