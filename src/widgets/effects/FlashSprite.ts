import { Sprite } from '../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../engine/scene/registry';
import { Flash, flashTint } from './Flash';

/** Lets a picture flash up. */
export class FlashSprite extends Flash {
  protected show(rate: number): void {
    const sprite = this.node.get(Sprite);
    if (sprite) sprite.color = flashTint(rate);
  }
}

registerComponent('FlashSprite', FlashSprite);
