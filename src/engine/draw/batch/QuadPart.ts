import type { DefaultBatchableQuadElement } from '../../pixi';
import { Part } from './Part';

/** A whole picture on an upright rectangle. Its top stands in `minY`: pictures are stored from the top, nodes grow upwards. */
export class QuadPart extends Part implements DefaultBatchableQuadElement {
  readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };

  setRect(left: number, bottom: number, width: number, height: number): void {
    const bounds = this.bounds;
    bounds.minX = left;
    bounds.maxX = left + width;
    bounds.minY = bottom + height;
    bounds.maxY = bottom;
  }

  get packAsQuad(): true {
    return true;
  }

  get attributeSize(): 4 {
    return 4;
  }

  get indexSize(): 6 {
    return 6;
  }

  get fits(): boolean {
    return true;
  }

  placed(): void {}
}
