import { director } from '../scene/Director';
import type { Node } from '../scene/Node';

const PRESSED = 1.08;
const SECONDS = 0.08;

const moving = new Set<PressScale>();

/** Lets a node grow a little while it is pressed, on top of the scale that its owner gives it. */
export class PressScale {
  private factor = 1;
  private goal = 1;
  private base = { x: 1, y: 1 };
  private written = { x: 1, y: 1 };

  constructor(readonly node: Node) {}

  show(pressed: boolean): void {
    this.goal = pressed ? PRESSED : 1;
    if (this.goal !== this.factor) moving.add(this);
  }

  /** Back to the owner's scale at once. */
  reset(): void {
    this.goal = 1;
    moving.delete(this);
    this.apply(1);
  }

  step(dt: number): void {
    const most = ((PRESSED - 1) * dt) / SECONDS;
    const left = this.goal - this.factor;
    this.apply(Math.abs(left) <= most ? this.goal : this.factor + Math.sign(left) * most);
    if (this.factor === this.goal || !this.node.isValid) moving.delete(this);
  }

  private apply(factor: number): void {
    if (factor === this.factor || !this.node.isValid) return;
    // Whoever has set the scale since the last step has set the new measure.
    const { scaleX, scaleY } = this.node;
    if (this.factor === 1 || scaleX !== this.written.x || scaleY !== this.written.y)
      this.base = { x: scaleX, y: scaleY };
    this.factor = factor;
    this.written = { x: this.base.x * factor, y: this.base.y * factor };
    this.node.setScale(this.written.x, this.written.y);
  }
}

director.onPhase('tween', dt => {
  for (const scale of moving) scale.step(dt);
});
