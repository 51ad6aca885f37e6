import { ExtensionType, type GLTextureUploader, ImageSource, Texture } from '../../pixi';
import { watchTexture } from '../sprite/textures';

export const PAGE_SIZE = 1024;

const UPLOAD_METHOD = 'glyphs';

interface Strip {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A canvas that goes to the graphics card strip by strip. Sending all of it for one character takes longer than a frame. */
class GlyphSource extends ImageSource {
  override uploadMethodId = UPLOAD_METHOD;
  /** What the card has yet to get. */
  readonly fresh: Strip[] = [];

  constructor(readonly context: CanvasRenderingContext2D) {
    super({ resource: context.canvas });
  }
}

const uploader: GLTextureUploader = {
  id: UPLOAD_METHOD,
  upload({ context, fresh }: GlyphSource, texture, gl) {
    const { target, internalFormat, format, type } = texture;
    const strips = fresh.splice(0);
    if (texture.width === PAGE_SIZE) {
      for (const { x, y, width, height } of strips)
        gl.texSubImage2D(target, 0, x, y, format, type, context.getImageData(x, y, width, height));
    } else {
      // The card has nothing of it yet, or has lost it.
      gl.texImage2D(target, 0, internalFormat, format, type, context.canvas);
      texture.width = texture.height = PAGE_SIZE;
    }
  },
};

/** The renderer's extension for these pages. */
export const glyphUploader = { type: ExtensionType.TextureUploaderWebGL, name: UPLOAD_METHOD, ref: uploader };

/** One texture of characters, filled row by row. */
export class GlyphPage {
  readonly context: CanvasRenderingContext2D;
  readonly texture: Texture;
  private readonly source: GlyphSource;
  private x = 0;
  private y = 0;
  private rowHeight = 0;

  constructor() {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = PAGE_SIZE;
    // Uploading it reads it: see SvgTexture.
    this.context = canvas.getContext('2d', { willReadFrequently: true })!;
    this.source = new GlyphSource(this.context);
    this.texture = new Texture({ source: this.source });
    watchTexture(this.texture);
  }

  /** A free place, to be drawn on before the next upload; nothing when the page is full. */
  take(width: number, height: number): { x: number; y: number } | null {
    if (this.x + width > PAGE_SIZE) {
      this.x = 0;
      this.y += this.rowHeight;
      this.rowHeight = 0;
    }
    if (this.y + height > PAGE_SIZE) return null;
    const { x, y } = this;
    this.x += width;
    this.rowHeight = Math.max(this.rowHeight, height);
    const { fresh } = this.source;
    const strip = fresh.at(-1);
    if (strip?.y === y) Object.assign(strip, { width: this.x - strip.x, height: this.rowHeight });
    else fresh.push({ x, y, width, height });
    return { x, y };
  }

  upload(): void {
    if (this.source.fresh.length) this.source.update();
  }
}
