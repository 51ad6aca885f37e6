import {
  Batch,
  type BatcherOptions,
  DefaultBatcher,
  DefaultShader,
  getAdjustedBlendModeBlend,
  type InstructionSet,
  Texture,
  type TextureSource,
} from '../../pixi';
import type { MeshPart } from './MeshPart';
import type { Part } from './Part';
import { MULT_TEXTURES, MultBatch2D, SLOTS, type SlotHolder } from './TextureSlots';

let sharedShader: DefaultShader | null = null;

/** Draws the parts of nodes, up to eight textures in one call. Plain shapes and masks stay with the library's own batcher. */
export class MultTexturesBatcher extends DefaultBatcher {
  /** Parts added since the last batch was closed. */
  private readonly waiting: Part[] = [];

  constructor(options: BatcherOptions) {
    super(options);
    (this as { name: string }).name = MULT_TEXTURES;
    sharedShader ??= new DefaultShader(SLOTS);
    this.shader = sharedShader;
  }

  /** The batches stay here, to be filled again in the same order. Those that the last picture had no use for go, with their textures. */
  override begin(): void {
    this.batches.length = this.batchIndex;
    this.batchIndex = 0;
    super.begin();
  }

  /** The library would keep the batches for others, and with them the pictures of every scene that has ended. */
  override destroy(): void {
    this.batchIndex = 0;
    super.destroy();
  }

  override add(part: Part): void {
    this.waiting.push(part);
    part._batcher = this;
    part._attributeStart = this.attributeSize;
    part._indexStart = this.indexSize;
    this.attributeSize += part.attributeSize * this.vertexSize;
    this.indexSize += part.indexSize;
  }

  /** Makes batches of all waiting parts, in their order. */
  override break(set: InstructionSet): void {
    this.ensureAttributeBuffer(this.attributeSize);
    this.ensureIndexBuffer(this.indexSize);
    let batch: Batch | null = null;
    for (const part of this.waiting) {
      const source: TextureSource & SlotHolder = part.texture.source;
      const blendMode = getAdjustedBlendModeBlend(part.blendMode, source);
      let slot = batch?.blendMode === blendMode ? MultBatch2D.slotFor(source) : -1;
      if (!batch || slot < 0) {
        MultBatch2D.reset();
        slot = MultBatch2D.slotFor(source);
        batch = this.open(part, blendMode, batch ? 'renderBatch' : 'startBatch');
        set.add(batch);
      }
      batch.textures.textures[slot] = source;
      batch.size += part.indexSize;
      part._batch = batch;
      part._textureId = slot;
      this.pack(part);
    }
    MultBatch2D.reset();
    this.waiting.length = 0;
  }

  /** A part with a new texture keeps its place when its batch holds that texture too. */
  override checkAndUpdateTexture(part: Part, texture: Texture): boolean {
    const slot = part._batch.textures.textures.indexOf(texture.source);
    if (slot < 0) return false;
    part.texture = texture;
    part._textureId = slot;
    return true;
  }

  private open(first: Part, blendMode: Batch['blendMode'], action: Batch['action']): Batch {
    this.batches[this.batchIndex] ??= new Batch();
    const batch = this.batches[this.batchIndex++]!;
    batch.batcher = this;
    batch.action = action;
    batch.blendMode = blendMode;
    batch.topology = first.topology;
    batch.start = first._indexStart;
    batch.size = 0;
    // Free slots hold nothing to be seen, and let go of what they held before.
    for (let slot = 0; slot < SLOTS; slot++) batch.textures.textures[slot] = Texture.EMPTY.source;
    batch.textures.count = SLOTS;
    return batch;
  }

  private pack(part: Part): void {
    this.updateElement(part);
    const firstPoint = part._attributeStart / this.vertexSize;
    if (part.packAsQuad) this.packQuadIndex(this.indexBuffer, part._indexStart, firstPoint);
    else this.packIndex(part as MeshPart, this.indexBuffer, part._indexStart, firstPoint);
  }
}
