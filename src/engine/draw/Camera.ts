import type { PointData } from '../pixi';
import { Component } from '../scene/Component';
import { registerComponent } from '../scene/registry';
import { screen } from '../scene/Screen';
import { addCamera, removeCamera, type View, viewToScreen, viewToWorld } from './cameras';

/** Draws the worlds whose layer is in its mask, with its node's place in the middle of the screen. */
export class Camera extends Component implements View {
  mask = 1;
  order = 0;
  private _viewHeight = 0;

  get center(): PointData {
    return this.node.worldPosition;
  }

  /** How much of the world's height is seen. Until it is set, and after a 0, that is the screen's own height. */
  get viewHeight(): number {
    return this._viewHeight || screen.height;
  }

  set viewHeight(value: number) {
    this._viewHeight = Math.max(0, value);
  }

  get zoom(): number {
    return screen.height / this.viewHeight;
  }

  /** From the screen, in design units, to the world this camera sees. */
  screenToWorld(point: PointData): PointData {
    return viewToWorld(this, point);
  }

  worldToScreen(point: PointData): PointData {
    return viewToScreen(this, point);
  }

  override onEnable(): void {
    addCamera(this);
  }

  override onDisable(): void {
    removeCamera(this);
  }
}

registerComponent('Camera', Camera);
