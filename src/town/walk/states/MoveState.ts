import type { Walker } from '../figure/Walker';
import { WalkerState, WalkState } from './WalkerState';

/** Walks or rides where the joystick points, until it is let go. */
export class MoveState<Figure extends Walker = Walker> extends WalkerState<Figure> {
  override readonly isSteered = true;

  override onEnter(): void {
    this.player.playMove(this.animOnFoot);
  }

  override onLateUpdate(_dt: number): void {
    if (this.player.blackBoard.move_dir) this.player.steer(this.speedFactor);
    else this.player.changeState(WalkState.idle);
  }

  override onExit(): void {
    this.player.halt();
  }

  protected get animOnFoot(): string {
    return this.player.blackBoard.move_anim;
  }

  protected get speedFactor(): number {
    return 1;
  }
}
