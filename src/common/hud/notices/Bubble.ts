import type { BaseView } from '../../../core/view/BaseView';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';

const REST = { x: 0, y: -3 };
const SWING = 15;
const SHAKE_SECONDS = 0.18;

/** A button above the chat that shakes once a second while something waits for the player. */
export class Bubble {
  readonly button: Node;
  private readonly node: Node;
  private shaking?: Tween;

  constructor(
    private readonly root: BaseView,
    name: string,
  ) {
    this.node = root.getNode(`mid_bot/top/${name}`)!;
    this.button = this.node.find('btn')!;
  }

  show(onTap: () => void): void {
    this.hide();
    this.node.active = true;
    this.button.position = REST;
    this.root.onClickNode(this.button, onTap);
    const shake = tween(this.button)
      .to(0.03, { x: SWING })
      .to(0.06, { x: -SWING })
      .to(0.06, { x: SWING })
      .to(0.03, { x: REST.x })
      .delay(1 - SHAKE_SECONDS)
      .repeat();
    this.shaking = tween(this.button).delay(1).sequence(shake).start();
  }

  /** Shows with the number on its badge, unless that is 0. */
  showCount(count: number, onTap: () => void): void {
    if (!(count > 0)) return this.hide();
    this.root.setLabel(this.button.find('tip/txtNum'), count);
    this.show(onTap);
  }

  hide(): void {
    this.shaking?.stop();
    this.node.active = false;
  }
}
