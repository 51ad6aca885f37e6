import { Texture, TextureSource } from '../pixi';
import { Picture } from './Picture';
import { isSvg, readSvgFacts } from './pictureSize';

/** Turns the bytes of an image file into a picture. */
export interface PictureMaker {
  make(bundle: string, path: string, bytes: Uint8Array): Promise<Picture>;
}

/** For runs without a screen: sizes are right, nothing is drawn. */
export class UndrawnPictureMaker implements PictureMaker {
  async make(bundle: string, path: string, bytes: Uint8Array): Promise<Picture> {
    const facts = isSvg(bytes)
      ? readSvgFacts(new TextDecoder().decode(bytes))
      : { width: 100, height: 100, border: null };
    const texture = new Texture({ source: new TextureSource({ width: facts.width, height: facts.height }) });
    return new Picture(bundle, path, facts.width, facts.height, texture, facts.border);
  }
}
