import { expect, it, vi } from 'vitest';
import { ImageSource, Texture } from '../../pixi';
import { grayTexture } from './textures';

/** As in a browser, setting its size clears it. */
class Canvas {
  isPainted = false;
  height = 0;
  private pixels = 0;

  get width() {
    return this.pixels;
  }

  set width(width) {
    this.pixels = Math.trunc(width);
    this.isPainted = false;
  }

  getContext = () => ({
    drawImage() {},
    getImageData: () => ({ data: [] }),
    putImageData: () => {
      this.isPainted = true;
    },
  });
}

it('has a grey picture of every size on a phone with a crooked ratio of pixels', () => {
  vi.stubGlobal('document', { createElement: () => new Canvas() });
  const sharpness = (412 / 750) * 2.625;
  const lost = Array.from({ length: 100 }, (_, i) => i + 1).filter(size => {
    const source = new ImageSource({ resource: { width: size, height: size } as never });
    source.resize(size / sharpness, size / sharpness, sharpness);
    return !(grayTexture(new Texture({ source })).source.resource as Canvas).isPainted;
  });
  expect(lost).toEqual([]);
});
