/*
 * Moves the figure by elapsed time between its place on entry and the ordered one, then calls the
 * order's onEnd.
 */
import { MathUtil } from '../../../core/util/MathUtil';
import { WalkerState } from '../../walk/states/WalkerState';
import type { CityPlayer } from '../CityPlayer';

/** Goes a straight way in a given time, through whatever stands there. */
export class CityAutoMoveState extends WalkerState<CityPlayer> {
  private readonly order = this.player.blackBoard.autoMove;
  private readonly from = this.player.node.position;
  private elapsed = 0;

  override onEnter(): void {
    this.player.blackBoard.move_dir = null;
    this.player.playAnim(this.order.anim, true);
  }

  override onLateUpdate(dt: number): void {
    const { from, order } = this;
    const { pos, seconds, onEnd } = order;
    this.elapsed += dt;
    // From x 0 to x 300 in 2 seconds, an elapsed 0.5 gives a share of 0.25 and x 75.
    if (this.elapsed <= seconds) {
      const share = this.elapsed / seconds;
      return this.player.node.setPosition(MathUtil.lerp(from.x, pos.x, share), MathUtil.lerp(from.y, pos.y, share));
    }
    // Cleared before the call, so that later updates cannot call it again and handleMove lets the
    // joystick through once more.
    order.onEnd = null;
    onEnd?.();
  }
}
