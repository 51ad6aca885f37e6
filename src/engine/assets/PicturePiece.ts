import { Rectangle, Texture } from '../pixi';
import { Picture } from './Picture';

/** A part of a larger picture, which it keeps: many small pictures come as one, and are drawn faster. */
export class PicturePiece extends Picture {
  constructor(
    private readonly whole: Picture,
    name: string,
    [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
  ) {
    const { source } = whole.addRef().texture;
    const texture = new Texture({ source, frame: new Rectangle(x, y, width, height) });
    super(whole.bundle, `${whole.path}#${name}`, width, height, texture);
    this.onUnused = () => this.dispose();
  }

  protected override destroyTexture(): void {
    this.texture.destroy();
    this.whole.decRef();
  }
}
