import { ImageSource, Texture } from '../pixi';
import { screen } from '../scene/Screen';
import { decodeImage } from './decodeImage';
import { Picture } from './Picture';
import type { PictureMaker } from './PictureMaker';
import { isSvg, readSvgFacts } from './pictureSize';
import { SvgTexture } from './SvgTexture';

/** Milliseconds for which a window must keep its size before pictures are drawn anew. */
const RESIZE_PAUSE = 300;

/** Draws pictures in a page, SVG ones at the sharpness of the screen, again when the window has grown. */
export class PagePictureMaker implements PictureMaker {
  private readonly drawn = new Set<SvgTexture>();
  private timer = 0;

  constructor() {
    screen.on('resized', () => {
      clearTimeout(this.timer);
      this.timer = window.setTimeout(() => this.sharpen(), RESIZE_PAUSE);
    });
  }

  async make(bundle: string, path: string, bytes: Uint8Array): Promise<Picture> {
    return isSvg(bytes) ? this.fromSvg(bundle, path, bytes) : this.fromImage(bundle, path, bytes);
  }

  private async fromSvg(bundle: string, path: string, bytes: Uint8Array): Promise<Picture> {
    const { width, height, border } = readSvgFacts(new TextDecoder().decode(bytes));
    const drawn = await SvgTexture.draw(bytes, width, height);
    this.drawn.add(drawn);
    drawn.texture.once('destroy', () => this.drawn.delete(drawn));
    return new Picture(bundle, path, width, height, drawn.texture, border);
  }

  private async fromImage(bundle: string, path: string, bytes: Uint8Array): Promise<Picture> {
    const url = URL.createObjectURL(new Blob([bytes as BlobPart]));
    const image = await decodeImage(url).finally(() => URL.revokeObjectURL(url));
    const texture = new Texture({ source: new ImageSource({ resource: image }) });
    return new Picture(bundle, path, image.naturalWidth, image.naturalHeight, texture);
  }

  /** One after another, so that the game goes on meanwhile. */
  private async sharpen(): Promise<void> {
    for (const drawn of [...this.drawn]) await drawn.sharpen();
  }
}
