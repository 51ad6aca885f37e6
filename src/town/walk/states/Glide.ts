import { SmoothUtil } from '../../../core/scheduler/SmoothUtil';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';

const EASE_SPEED = 15;

/** Hides the steps of a scripted walk: logic moves `aim`, and in every frame the node eases after it. */
export class Glide {
  readonly aim: PointData;

  constructor(private readonly node: Node) {
    this.aim = { ...node.position };
  }

  follow(dt: number): void {
    const { node, aim } = this;
    const ease = (from: number, to: number) => SmoothUtil.smoothExp(from, to, dt, EASE_SPEED);
    node.setPosition(ease(node.x, aim.x), ease(node.y, aim.y));
  }
}
