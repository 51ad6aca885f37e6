import type { ColorValue } from '../prefab/ComponentSettings';
import { clampAlpha, parseColor } from './color';
import { Drawing } from './Drawing';

/** A drawing with a colour and an alpha of its own, which the node's children do not feel. */
export abstract class TintedDrawing extends Drawing {
  private _color = 0xffffff;
  private _alpha = 255;

  get color(): number {
    return this._color;
  }

  set color(value: ColorValue) {
    this._color = parseColor(value);
    this.invalidate();
  }

  /** 0 to 255. */
  get alpha(): number {
    return this._alpha;
  }

  set alpha(value: number) {
    this._alpha = clampAlpha(value);
    this.invalidate();
  }
}
