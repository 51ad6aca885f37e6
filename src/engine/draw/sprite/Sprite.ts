/*
 * Draws one picture over the node's rectangle as a single part: a quad in simple mode, a mesh in
 * the others. Setters store their value and mostly just invalidate; `redraw` then reads everything
 * at once, picks the texture, shapes the part and colours it last. The part is kept between
 * redraws while its kind fits, so a change of picture, colour or fill only updates it.
 */
import type { Picture } from '../../assets/Picture';
import type { Texture } from '../../pixi';
import type { SpriteSettings } from '../../prefab/ComponentSettings';
import { registerComponent } from '../../scene/registry';
import { MeshPart } from '../batch/MeshPart';
import type { Part } from '../batch/Part';
import { QuadPart } from '../batch/QuadPart';
import { TintedDrawing } from '../TintedDrawing';
import {
  type Area,
  barPiece,
  filledSpan,
  fillWithFan,
  fillWithPieces,
  radialFan,
  slicedPieces,
  tiledPieces,
} from './shapes';
import { grayTexture, watchTexture } from './textures';

/** Draws a picture over its node's area. */
export class Sprite extends TintedDrawing {
  /**
   * This class takes no reference on it; a picture that is no longer valid is drawn as nothing.
   */
  private _picture: Picture | null = null;
  private _mode: NonNullable<SpriteSettings['mode']> = 'simple';
  private _sizeFrom: NonNullable<SpriteSettings['sizeFrom']> = 'node';
  private _gray = false;
  private _fill: NonNullable<SpriteSettings['fill']> = 'horizontal';
  private _fillRange = 1;
  private _fillStart = 0;

  get picture(): Picture | null {
    return this._picture;
  }

  set picture(value: Picture | null) {
    // Setting the same picture again must not undo a size that the node was given since.
    if (value === this._picture) return;
    this._picture = value;
    this.takeSize();
    this.invalidate();
  }

  get mode(): NonNullable<SpriteSettings['mode']> {
    return this._mode;
  }

  set mode(value: NonNullable<SpriteSettings['mode']>) {
    this._mode = value;
    this.invalidate();
  }

  /** 'picture': the node takes the picture's size whenever the picture changes. */
  get sizeFrom(): NonNullable<SpriteSettings['sizeFrom']> {
    return this._sizeFrom;
  }

  set sizeFrom(value: NonNullable<SpriteSettings['sizeFrom']>) {
    this._sizeFrom = value;
    // Applies to a picture that is already set. Going back to 'node' leaves the size as it is.
    this.takeSize();
  }

  get gray(): boolean {
    return this._gray;
  }

  set gray(value: boolean) {
    this._gray = value;
    this.invalidate();
  }

  get fill(): NonNullable<SpriteSettings['fill']> {
    return this._fill;
  }

  set fill(value: NonNullable<SpriteSettings['fill']>) {
    this._fill = value;
    this.invalidate();
  }

  /** 0 to 1; a negative value fills from the other end. Kept as it was set, drawn within these bounds. */
  get fillRange(): number {
    return this._fillRange;
  }

  set fillRange(value: number) {
    this._fillRange = value;
    this.invalidate();
  }

  get fillStart(): number {
    return this._fillStart;
  }

  set fillStart(value: number) {
    this._fillStart = value;
    this.invalidate();
  }

  private takeSize(): void {
    if (this._sizeFrom === 'picture' && this._picture) this.node.setSize(this._picture.width, this._picture.height);
  }

  protected redraw(): void {
    const picture = this._picture;
    if (!picture?.isValid) {
      // Dropping the part also means that the next valid picture starts with a new one.
      this.parts = [];
      return;
    }
    // The picture's own texture is watched, even when the grey one is drawn.
    watchTexture(picture.texture);
    const texture = this._gray ? grayTexture(picture.texture) : picture.texture;
    const part = this._mode === 'simple' ? this.drawSimple(texture) : this.drawShaped(texture, picture);
    // Done for every redraw, as a new part starts out white and a kept one still has its former
    // colour.
    part.setColor(this.color, this.alpha);
  }

  private drawSimple(texture: Texture): Part {
    const part = this.part(QuadPart, texture);
    const { left, bottom, width, height } = this.area();
    part.setRect(left, bottom, width, height);
    return part;
  }

  private drawShaped(texture: Texture, picture: Picture): Part {
    const part = this.part(MeshPart, texture);
    const area = this.area();
    // Any mode other than tiled or sliced ends in the fill branches, where `fill` chooses between
    // a fan and a straight bar.
    if (this._mode === 'tiled') fillWithPieces(part, tiledPieces(area, picture));
    else if (this._mode === 'sliced') fillWithPieces(part, slicedPieces(area, picture, picture.border ?? NO_BORDER));
    else if (this._fill === 'radial') fillWithFan(part, area, radialFan(this._fillStart, this._fillRange));
    else fillWithPieces(part, [barPiece(area, this._fill, ...filledSpan(this._fillStart, this._fillRange))]);
    return part;
  }

  private area(): Area {
    const { width, height, anchorX, anchorY } = this.node;
    // The node's origin is its anchor: 100 by 40 with anchors 0.5 and 0.25 gives left -50 and
    // bottom -10.
    return { left: -anchorX * width, bottom: -anchorY * height, width, height };
  }

  /** The one part, kept as long as its kind stays the same. */
  private part<T extends Part>(kind: new (view: typeof this.node.view, texture: Texture) => T, texture: Texture): T {
    const old = this.parts[0];
    // Tiled, sliced and filled share the mesh kind and keep the part; a change to or from simple
    // replaces it. Without a part yet, `old` is undefined and fails the test as well.
    if (old instanceof kind) {
      old.texture = texture;
      return old;
    }
    const part = new kind(this.node.view, texture);
    this.parts = [part];
    return part;
  }
}

/**
 * For sliced pictures without a border. It may stand below the class because it is read only when
 * a sprite is drawn, after the module has run.
 */
const NO_BORDER = { left: 0, top: 0, right: 0, bottom: 0 };

registerComponent('Sprite', Sprite);
