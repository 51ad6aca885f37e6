import type { PointData } from '../../engine/pixi';
import { Component } from '../../engine/scene/Component';
import { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';

/** Moves its node to a place, or after another node until that is reached; then it goes. */
export class MoveTo extends Component {
  target: Node | PointData | null = null;
  /** Units a second. */
  speed = 0;
  /** False: to the target's point on the ground, where y is 0. */
  hasYAxis = true;
  /** Whose coordinates count. */
  ns: 'local' | 'world' = 'local';
  /** It stops this far before the end. */
  offset = 0;
  offsetVector: PointData | null = null;
  /** A leg begins: with the first frame, and whenever the target has moved. `onStart` only when there is a way to go. */
  onChange: (() => void) | null = null;
  onStart: (() => void) | null = null;
  onComplete: (() => void) | null = null;
  velocity: PointData = { x: 0, y: 0 };
  private end: PointData | null = null;
  private destination: PointData = { x: 0, y: 0 };
  private timeLeft = 0;

  override update(dt: number): void {
    console.assert(this.speed > 0, '移动速度必须要大于零');
    const target = this.targetPosition();
    if (!target) return this.exit();
    const isNew = target.x !== this.end?.x || target.y !== this.end.y;
    if (isNew && !this.startLeg(target)) return this.exit();
    if (!(this.speed > 0)) return;
    const { x, y } = this.position;
    this.position = { x: x + this.velocity.x * this.speed * dt, y: y + this.velocity.y * this.speed * dt };
    this.timeLeft -= dt;
    if (this.timeLeft > 0) return;
    if (!this.offset) this.position = this.destination;
    this.exit();
  }

  exit(): void {
    this.onComplete?.();
    this.destroy();
  }

  /** False when the node is there already. */
  private startLeg(target: PointData): boolean {
    const { offsetVector, position } = this;
    const y = this.hasYAxis ? target.y + (offsetVector?.y ?? 0) : 0;
    this.end = target;
    this.destination = { x: target.x + (offsetVector?.x ?? 0), y };
    const way = { x: this.destination.x - position.x, y: y - position.y };
    const length = Math.hypot(way.x, way.y);
    this.velocity = length ? { x: way.x / length, y: way.y / length } : way;
    this.timeLeft = (length - this.offset) / this.speed;
    this.onChange?.();
    if (length <= this.offset) return false;
    this.onStart?.();
    return true;
  }

  private targetPosition(): PointData | null {
    const { target } = this;
    if (!(target instanceof Node)) return target && { x: target.x, y: target.y };
    if (!target.isValid) return null;
    return this.ns === 'world' ? target.worldPosition : target.position;
  }

  private get position(): PointData {
    return this.ns === 'world' ? this.node.worldPosition : this.node.position;
  }

  private set position(value: PointData) {
    if (this.ns === 'world') this.node.worldPosition = value;
    else this.node.position = value;
  }
}

registerComponent('MoveTo', MoveTo);
