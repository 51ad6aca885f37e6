import { AvatarFactory } from '../../common/avatar/AvatarFactory';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../engine/scene/registry';
import { TIANMA_AVATAR } from './SpringTianMa';

const SECOND_EFFECT_AFTER = 1;

/** Shows the festival's costume with its effects. */
export class SpringTianMaPreview extends WindowDialog {
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    AvatarFactory.Instance.setAvatar(this.findComponent('window/stage/player', Skeleton)!, TIANMA_AVATAR);
  }

  protected override onGrown(): void {
    for (const name of ['player', 'effect1']) this.play(name, 'skill_tianma1', 'skill_tianma2');
    this.delayTask(() => this.play('effect2', 'idle', 'idle2'), SECOND_EFFECT_AFTER);
  }

  private play(name: string, once: string, then: string): void {
    const skeleton = this.findComponent(`window/stage/${name}`, Skeleton)!;
    skeleton.node.active = true;
    skeleton.play(once);
    skeleton.queue(then, true);
  }
}

registerComponent('SpringTianMaPreview', SpringTianMaPreview);
