import { BaseSubView } from '../../core/view/BaseSubView';
import { ClipPlayer } from '../../engine/motion/clip/ClipPlayer';

/** Seconds in which the tap that has earned a reward can't also close it. */
const LOCKED_SECONDS = 0.5;
const LIGHT_SPEED = 0.2;

/** A view of rewards, which a tap closes once it has been seen. */
export abstract class RewardView extends BaseSubView {
  enableClose = false;

  protected closeOnTap(path: string, onSeen?: () => void): void {
    this.onClickNode(path, () => this.enableClose && this.leave(), false);
    this.delayTask(() => {
      this.enableClose = true;
      onSeen?.();
    }, LOCKED_SECONDS);
  }

  /** For the views of one thing: the light behind it turns slowly. */
  protected turnLight(): void {
    const clip = this.node.get(ClipPlayer)?.state();
    if (clip) Object.assign(clip, { loop: true, speed: LIGHT_SPEED });
  }

  protected leave(): void {
    this.close();
  }
}
