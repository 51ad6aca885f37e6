import { ImageSource, Texture } from '../pixi';
import { screen } from '../scene/Screen';
import { decodeImage } from './decodeImage';

/** Larger textures are more than some phones can hold. */
const LONGEST_SIDE = 4096;
/** Pictures may be enlarged so much before they are drawn anew. */
const MOST_BLUR = 1.2;

/** An SVG picture at the sharpness of the screen. It can be drawn anew in place, for all that show it. */
export class SvgTexture {
  readonly texture: Texture;
  private readonly canvas = document.createElement('canvas');
  /** Picture pixels for one design unit. */
  private sharpness = 0;

  private constructor(
    private readonly bytes: Uint8Array,
    private readonly width: number,
    private readonly height: number,
  ) {
    this.texture = new Texture({ source: new ImageSource({ resource: this.canvas }) });
  }

  static async draw(bytes: Uint8Array, width: number, height: number): Promise<SvgTexture> {
    const drawn = new SvgTexture(bytes, width, height);
    await drawn.sharpen();
    return drawn;
  }

  /** Draws it anew when the window has grown much since the last time. */
  async sharpen(): Promise<void> {
    const { canvas, width, height, texture } = this;
    const wanted = Math.min(screen.sharpness, LONGEST_SIDE / Math.max(width, height));
    if (wanted <= this.sharpness * MOST_BLUR) return;
    this.sharpness = wanted;
    // An address made from a blob would take three times as long, and a match needs two hundred pictures.
    const image = await decodeImage(`data:image/svg+xml,${encodeURIComponent(new TextDecoder().decode(this.bytes))}`);
    if (texture.destroyed) return;
    canvas.width = Math.max(1, Math.ceil(width * wanted));
    canvas.height = Math.max(1, Math.ceil(height * wanted));
    // Its picture goes into a texture at once. Without the hint it would be drawn by the graphics processor and read back, which
    // takes software drawing seconds for one screen.
    const context = canvas.getContext('2d', { willReadFrequently: true })!;
    context.drawImage(image, 0, 0, canvas.width, canvas.height);
    texture.source.resize(canvas.width / wanted, canvas.height / wanted, wanted);
    texture.update();
  }
}
