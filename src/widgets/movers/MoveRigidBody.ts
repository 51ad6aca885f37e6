import { type Vec3, Vec3Util } from '../../core/util/Vec3Util';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

const AT_REST = 1e-6;
/** Degrees between two frames at top speed from which a turn halves it. */
const SHARP_TURN = 10;

/** Drives its node over the ground, which is seen from above: the ground's z is the node's y. The ground bears its weight. */
export class MoveRigidBody extends Component {
  /** The share of its speed that it loses in a second. */
  damping = 0.5;
  speed = 5;
  /** Multiplies the top speed. */
  ratio = 1;
  readonly grounded = true;
  private input = Vec3Util.zero;
  private motion = Vec3Util.zero;
  private prevAngle = 0;

  /** The direction that it is steered in. Turning about on an axis stops it first. */
  get velocity(): Vec3 {
    return this.input;
  }

  set velocity(value: Vec3) {
    if (value.x * this.input.x < 0 || value.z * this.input.z < 0) this.motion = Vec3Util.zero;
    this.input = value;
  }

  stop(): void {
    this.input = this.motion = Vec3Util.zero;
  }

  override update(dt: number): void {
    if (Vec3Util.length(this.motion) > AT_REST) this.motion = Vec3Util.mul(this.motion, (1 - this.damping) ** dt);
    this.drive();
    this.node.setPosition(this.node.x + this.motion.x * dt, this.node.y + this.motion.z * dt);
  }

  /** One unit a frame, whatever the frame's length. */
  private drive(): void {
    const direction = { ...this.input, y: 0 };
    const length = Vec3Util.length(direction);
    if (length === 0) return;
    this.motion = Vec3Util.add(this.motion, Vec3Util.mul(direction, 1 / length));
    const excess = Vec3Util.length(this.motion) / (this.speed * this.ratio);
    if (excess <= 1) return;
    const brake = Math.abs(this.node.angle - this.prevAngle) >= SHARP_TURN ? 2 : 1;
    this.prevAngle = this.node.angle;
    this.motion = Vec3Util.mul(this.motion, 1 / (excess * brake));
  }
}

registerComponent('MoveRigidBody', MoveRigidBody);
