import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { PointData } from '../../engine/pixi';
import type { ColorValue } from '../../engine/prefab/ComponentSettings';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';

/** A strip of arrows that run from a figure to a place. The node masks the strip, and both begin at their left edges. */
export class NavLine extends Component {
  player: Node | null = null;
  /** A tiled picture of one arrow that points to the right. */
  mesh: Node | null = null;
  color: ColorValue = 0xff0000;
  /** Frames from one look at the figure to the next. */
  interval = 5;
  /** Arrows that pass in a second. */
  speed = 2;
  /** Arrows in the width of the picture. */
  density = 1;
  private target?: PointData;
  private frame = 0;
  private passed = 0;

  override start(): void {
    if (!this.target) this.hide();
  }

  /** `target` is a place of the world. */
  show(target: PointData): void {
    this.target = target;
    this.frame = 0;
    if (this.mesh) this.mesh.active = true;
    this.mesh?.get(Sprite)?.configure({ color: this.color });
    this.setDistance();
  }

  hide(): void {
    this.target = undefined;
    if (this.mesh) this.mesh.active = false;
  }

  /** Lays the strip from where the figure is now. */
  setDistance(): void {
    if (!this.target || !this.player) return;
    const from = this.player.worldPosition;
    this.node.worldPosition = from;
    this.node.width = Math.hypot(this.target.x - from.x, this.target.y - from.y);
    this.rotation(from, this.target);
  }

  rotation(from: PointData, to: PointData): void {
    this.node.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  }

  override update(dt: number): void {
    if (!this.target || !this.mesh) return;
    this.frame = (this.frame + 1) % this.interval;
    if (this.frame === 0) this.setDistance();
    const arrow = (this.mesh.get(Sprite)?.picture?.width ?? 0) / this.density;
    this.passed = (this.passed + this.speed * dt) % 1;
    this.mesh.x = (this.passed - 1) * arrow;
    this.mesh.scaleX = 1 / this.density;
    this.mesh.width = (this.node.width + arrow) * this.density;
  }
}

registerComponent('NavLine - 导航钱组件', NavLine);
