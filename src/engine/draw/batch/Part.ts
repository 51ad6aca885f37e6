import type { Batch, Batcher, DefaultBatchElements, Matrix, Texture } from '../../pixi';
import type { NodeView } from './NodeView';
import { MULT_TEXTURES, MultBatch2D } from './TextureSlots';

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
    return MultBatch2D.enable ? MULT_TEXTURES : 'default';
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
