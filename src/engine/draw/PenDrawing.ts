import { Graphics as Pen } from '../pixi';
import { Drawing } from './Drawing';

/** A drawing of plain shapes, which stay with the library's own object for them. */
export abstract class PenDrawing extends Drawing {
  protected pen: Pen | null = null;

  /** Draws with a clean pen in the node's own units. */
  protected abstract drawWith(pen: Pen): void;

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
    this.pen.clear();
    this.drawWith(this.pen);
  }
}
