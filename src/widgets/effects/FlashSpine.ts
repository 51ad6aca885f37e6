import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../engine/scene/registry';
import { Flash, flashTint } from './Flash';

/** Lets a skeleton flash up. */
export class FlashSpine extends Flash {
  protected show(rate: number): void {
    const skeleton = this.node.get(Skeleton);
    if (skeleton) skeleton.color = flashTint(rate);
  }
}

registerComponent('FlashSpine', FlashSpine);
