import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

/** Moves its node on and on, in the world's directions. */
export class MoveTranslate extends Component {
  velocity = { x: 0, y: 0 };
  /** Units a second for a velocity of length 1. */
  speed = 0;

  override update(dt: number): void {
    if (this.speed <= 0) return;
    const { x, y } = this.node.worldPosition;
    const way = this.speed * dt;
    this.node.worldPosition = { x: x + this.velocity.x * way, y: y + this.velocity.y * way };
  }
}

registerComponent('MoveTranslate', MoveTranslate);
