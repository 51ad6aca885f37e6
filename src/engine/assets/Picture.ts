import type { Texture } from '../pixi';
import { Asset } from './Asset';

/** The parts of a picture that keep their size when it is stretched, in its own pixels. */
export interface SliceBorder {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A drawable picture. Its size is in design units and is known without a screen too. */
export class Picture extends Asset {
  readonly kind = 'picture';

  constructor(
    bundle: string,
    path: string,
    readonly width: number,
    readonly height: number,
    /** Empty where nothing is drawn (in tests). */
    readonly texture: Texture,
    readonly border: SliceBorder | null = null,
  ) {
    super(bundle, path);
  }

  override dispose(): void {
    super.dispose();
    this.destroyTexture();
  }

  protected destroyTexture(): void {
    this.texture.destroy(true);
  }
}
