import type { Batch, Batcher, DefaultBatchableQuadElement, DefaultBatchElements, Matrix, Texture } from '../../pixi';
import { MULT_TEXTURES, multBatch2D } from '../batching/MultBatch2D';
import type { NodeView } from './NodeView';

/**
 * One textured piece of a node's drawing, in the form that the renderer's shared batch takes. Its colour and alpha are
 * its own: the node's children do not feel them.
 */
export abstract class Part implements DefaultBatchElements {
  /** Filled by the batcher. */
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher: Batcher = null!;
  _batch: Batch = null!;

  private tint = 0xffffff;
  private alpha = 1;

  constructor(
    private readonly view: NodeView,
    public texture: Texture,
  ) {}

  /** `rgb` as 0xrrggbb, `alpha` from 0 to 255. */
  setColor(rgb: number, alpha: number): void {
    this.tint = ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16);
    this.alpha = alpha / 255;
  }

  get color(): number {
    return this.tint + (((this.view.groupAlpha * this.alpha * 255) | 0) << 24);
  }

  get transform(): Matrix {
    return this.view.groupTransform;
  }

  get batcherName(): string {
    return multBatch2D.enable ? MULT_TEXTURES : 'default';
  }

  get topology(): 'triangle-list' {
    return 'triangle-list';
  }

  get blendMode(): 'normal' {
    return 'normal';
  }

  get roundPixels(): 0 {
    return 0;
  }

  abstract readonly packAsQuad: boolean;
  abstract readonly attributeSize: number;
  abstract readonly indexSize: number;
  /** Whether it still fits into the place that it has in the batch. */
  abstract readonly fits: boolean;
  /** Called when it gets a new place in the batch. */
  abstract placed(): void;
}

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
