import type { PlayerFigure } from '../PlayerFigure';
import { BaseState } from './BaseState';

/** A player stands, and plays one animation again and again. */
export class IdleState extends BaseState<PlayerFigure> {
  constructor(
    player: PlayerFigure,
    private readonly anim: string,
  ) {
    super(player);
  }

  override enter(): void {
    this.actor.playAnim(this.anim, true);
  }
}
