import { ImageSource, Texture } from '../pixi';
import { Picture } from './Picture';
import type { PictureMaker } from './PictureMaker';
import { isSvg, readSvgFacts } from './pictureSize';

/** Larger textures are more than some phones can hold. */
const LONGEST_SIDE = 4096;

/** Draws pictures in a page, SVG ones at the sharpness of the screen. */
export class PagePictureMaker implements PictureMaker {
  /** `sharpness`: picture pixels for one design unit. */
  constructor(private readonly sharpness: () => number) {}

  async make(bundle: string, path: string, bytes: Uint8Array): Promise<Picture> {
    return isSvg(bytes) ? this.fromSvg(bundle, path, bytes) : this.fromImage(bundle, path, bytes);
  }

  private async fromSvg(bundle: string, path: string, bytes: Uint8Array): Promise<Picture> {
    const text = new TextDecoder().decode(bytes);
    const { width, height, border } = readSvgFacts(text);
    const sharpness = Math.min(this.sharpness(), LONGEST_SIDE / Math.max(width, height));
    // An address made from a blob would take three times as long, and a match needs two hundred pictures.
    const image = await decode(`data:image/svg+xml,${encodeURIComponent(text)}`);
    const canvas = document.createElement('canvas');
    canvas.width = Math.max(1, Math.ceil(width * sharpness));
    canvas.height = Math.max(1, Math.ceil(height * sharpness));
    // Its picture goes into a texture at once. Without the hint it would be drawn by the graphics processor and read back, which
    // takes software drawing seconds for one screen.
    const context = canvas.getContext('2d', { willReadFrequently: true })!;
    context.drawImage(image, 0, 0, canvas.width, canvas.height);
    const texture = new Texture({ source: new ImageSource({ resource: canvas, resolution: sharpness }) });
    return new Picture(bundle, path, width, height, texture, border);
  }

  private async fromImage(bundle: string, path: string, bytes: Uint8Array): Promise<Picture> {
    const url = URL.createObjectURL(new Blob([bytes as BlobPart]));
    const image = await decode(url).finally(() => URL.revokeObjectURL(url));
    const texture = new Texture({ source: new ImageSource({ resource: image }) });
    return new Picture(bundle, path, image.naturalWidth, image.naturalHeight, texture);
  }
}

async function decode(url: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = url;
  await image.decode();
  return image;
}
