/*
 * Draws a rectangle or an ellipse over the node's area and makes it the mask of the node's view. A
 * new shape, inversion or node size marks the drawing as changed, and the next redraw draws the
 * area and sets the mask again.
 */
import type { Graphics as Pen } from '../pixi';
import type { MaskSettings } from '../prefab/ComponentSettings';
import { registerComponent } from '../scene/registry';
import { PenDrawing } from './PenDrawing';

/** Shows what its node and the nodes below it draw only inside the node's area, or only outside. */
export class Mask extends PenDrawing {
  private _shape: NonNullable<MaskSettings['shape']> = 'rect';
  private _inverted = false;

  get shape(): NonNullable<MaskSettings['shape']> {
    return this._shape;
  }

  set shape(value: NonNullable<MaskSettings['shape']>) {
    this._shape = value;
    this.invalidate();
  }

  get inverted(): boolean {
    return this._inverted;
  }

  set inverted(value: boolean) {
    this._inverted = value;
    this.invalidate();
  }

  override onEnable(): void {
    super.onEnable();
    // Puts back what `onDisable` took off. Before the first redraw there is no pen, and `drawWith`
    // sets the mask.
    if (this.pen) this.node.view.mask = this.pen;
  }

  override onDisable(): void {
    super.onDisable();
    if (this.pen) this.node.view.mask = null;
  }

  protected drawWith(pen: Pen): void {
    const { width, height, anchorX, anchorY } = this.node;
    // With a width of 200 and an anchor of 0.5, the area runs from -100 to 100.
    const left = -anchorX * width;
    const bottom = -anchorY * height;
    if (this._shape === 'rect') pen.rect(left, bottom, width, height);
    else pen.ellipse(left + width / 2, bottom + height / 2, width / 2, height / 2);
    pen.fill(0xffffff);
    this.node.view.setMask({ mask: pen, inverse: this._inverted });
  }
}

registerComponent('Mask', Mask);
