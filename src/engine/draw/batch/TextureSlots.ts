/** The name of the batcher that uses these slots. */
export const MULT_TEXTURES = 'multTextures';

/** Textures in one draw call. Every device has room for them, and more make each pixel dearer. */
export const SLOTS = 8;

/** A texture with the number it got when it last took a slot. */
export interface SlotHolder {
  texID?: number;
}

/**
 * Gives textures their slots in the open batch. The numbers run on from batch to batch: a slot is found by a subtraction,
 * and closing a batch takes all its slots back at once.
 */
export class TextureSlots {
  /**
   * Whether nodes are drawn by the batcher that uses these slots; otherwise the library's own draws them. On, because
   * `npm run bench -- batching` finds it no slower: the pictures are the same, software drawing takes a third less time.
   */
  enable = true;
  /** Slots of all closed batches. */
  incID = 0;
  /** Slots taken in the open batch. */
  count = 0;

  /** The slot that the texture holds or now takes; -1 when all are taken. */
  slotFor(texture: SlotHolder): number {
    const slot = (texture.texID ?? -1) - this.incID;
    if (slot >= 0) return slot;
    if (this.count === SLOTS) return -1;
    texture.texID = this.incID + this.count;
    return this.count++;
  }

  /** Closes the batch. */
  reset(): void {
    this.incID += this.count;
    this.count = 0;
  }
}

/** One for all batchers, as a texture remembers one number only. */
export const MultBatch2D = new TextureSlots();
