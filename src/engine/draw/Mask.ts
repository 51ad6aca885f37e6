import { Graphics as Pen } from '../pixi';
import type { MaskSettings } from '../prefab/ComponentSettings';
import { registerComponent } from '../scene/registry';
import { Drawing } from './Drawing';

/** Shows what its node and the nodes below it draw only inside the node's area, or only outside. */
export class Mask extends Drawing {
  private _shape: NonNullable<MaskSettings['shape']> = 'rect';
  private _inverted = false;
  private pen: Pen | null = null;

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
    if (this.pen) this.node.view.mask = this.pen;
  }

  override onDisable(): void {
    super.onDisable();
    if (this.pen) this.node.view.mask = null;
  }

  override onDestroy(): void {
    super.onDestroy();
    if (this.pen) this.node.detachDrawing(this.pen);
    this.pen?.destroy();
  }

  protected redraw(): void {
    if (!this.pen) {
      this.pen = new Pen();
      this.node.attachDrawing(this.pen);
    }
    const { width, height, anchorX, anchorY } = this.node;
    const left = -anchorX * width;
    const bottom = -anchorY * height;
    this.pen.clear();
    if (this._shape === 'rect') this.pen.rect(left, bottom, width, height);
    else this.pen.ellipse(left + width / 2, bottom + height / 2, width / 2, height / 2);
    this.pen.fill(0xffffff);
    this.node.view.setMask({ mask: this.pen, inverse: this._inverted });
  }
}

registerComponent('Mask', Mask);
