import { worldOf } from '../draw/cameras';
import { Component } from '../scene/Component';
import { Emitter } from '../scene/Emitter';
import { registerComponent } from '../scene/registry';
import type { Area } from './Area';
import { boxWorld } from './BoxWorld';

/**
 * An upright box around its node. A `moving` one walks by its velocity and is stopped by solid ones; all others stand
 * where their nodes are put. Whoever listens learns which boxes its own touches, after the step of each frame.
 */
export class Box extends Component {
  readonly events = new Emitter<{ contactBegin: [other: Box]; contactEnd: [other: Box] }>();
  /** A size of its own has its middle at the node's anchor. Without one the box is the node's area. */
  width = 0;
  height = 0;
  offsetX = 0;
  offsetY = 0;
  /** Reports contacts but stops nobody. */
  sensor = false;
  moving = false;
  group = 1;
  /** In units of 20 design pixels a second. */
  velocity = { x: 0, y: 0 };
  /** The layer of its world: it meets only boxes of the same. */
  layer = 0;
  private lastOwner = '';

  /** The name of the node above this one's, also after both have gone. */
  get ownerName(): string {
    return this.node.parent?.name ?? this.lastOwner;
  }

  get solid(): boolean {
    return !this.sensor && !this.moving;
  }

  area(matrix = this.node.worldMatrix()): Area {
    const { node } = this;
    const width = this.width || node.width;
    const height = this.height || node.height;
    const x = this.offsetX + (this.width ? 0 : (0.5 - node.anchorX) * width);
    const y = this.offsetY + (this.height ? 0 : (0.5 - node.anchorY) * height);
    const middle = matrix.apply({ x, y });
    const halfWidth = (Math.abs(matrix.a) * width + Math.abs(matrix.c) * height) / 2;
    const halfHeight = (Math.abs(matrix.b) * width + Math.abs(matrix.d) * height) / 2;
    return {
      left: middle.x - halfWidth,
      right: middle.x + halfWidth,
      bottom: middle.y - halfHeight,
      top: middle.y + halfHeight,
    };
  }

  override onEnable(): void {
    this.layer = worldOf(this.node)?.layer ?? 0;
    boxWorld.add(this);
  }

  override onDisable(): void {
    this.lastOwner = this.node.parent?.name ?? '';
    boxWorld.remove(this);
  }
}

registerComponent('Box', Box);
