import type { PlayerActor } from '../PlayerActor';
import { BaseState } from './BaseState';

/** A player stands, and plays one animation again and again. */
export class IdleState extends BaseState<PlayerActor> {
  override enter(): void {
    this.actor.playAnim(this.actor.blackBoard.idleAnim, true);
  }
}
