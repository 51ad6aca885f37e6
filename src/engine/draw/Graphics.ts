/*
 * Draws a list of shape settings with the pen kept by the base class. Setting the list only marks
 * the drawing as changed; the next redraw clears the pen and goes through the list in order, so
 * later shapes cover earlier ones.
 */
import type { Graphics as Pen } from '../pixi';
import type { Shape } from '../prefab/ComponentSettings';
import { registerComponent } from '../scene/registry';
import { clampAlpha, parseColor } from './color';
import { PenDrawing } from './PenDrawing';

/** Draws plain shapes in the node's own units, from its anchor. */
export class Graphics extends PenDrawing {
  private _shapes: readonly Shape[] = [];

  get shapes(): readonly Shape[] {
    return this._shapes;
  }

  /** Always a new list: changes inside an old one are not seen. */
  set shapes(value: readonly Shape[]) {
    this._shapes = value;
    this.invalidate();
  }

  /**
   * Shapes are given in node units from the anchor, so a new size changes nothing in them.
   */
  override nodeResized(): void {}

  override onEnable(): void {
    super.onEnable();
    // The pen is not among `parts`, so it is switched here. It is null until the first redraw.
    if (this.pen) this.pen.visible = true;
  }

  override onDisable(): void {
    super.onDisable();
    if (this.pen) this.pen.visible = false;
  }

  protected drawWith(pen: Pen): void {
    for (const shape of this._shapes) drawShape(pen, shape);
  }
}

function drawShape(pen: Pen, shape: Shape): void {
  if ('rect' in shape) pen.roundRect(...shape.rect, shape.radius ?? 0);
  else if ('circle' in shape) pen.circle(...shape.circle);
  else pen.poly(shape.lines, !!shape.close);
  // From 0 to 255 down to 0 to 1: 51 gives 0.2.
  const fillAlpha = 'fillAlpha' in shape ? clampAlpha(shape.fillAlpha ?? 255) / 255 : 1;
  if (shape.fill !== undefined) pen.fill({ color: parseColor(shape.fill), alpha: fillAlpha });
  if (shape.line !== undefined) pen.stroke({ color: parseColor(shape.line), width: shape.lineWidth ?? 1 });
}

registerComponent('Graphics', Graphics);
