import { Emitter } from './Emitter';

/** The size that screens are designed for. */
export const DESIGN = { width: 750, height: 1334 };

export type FitPolicy = 'fixedWidth' | 'fixedHeight';

/** The window seen in design units. One side is as designed, the other follows the window's shape. */
export class Screen extends Emitter<{ resized: [] }> {
  design = { ...DESIGN };
  policy: FitPolicy = 'fixedWidth';
  /** The window in CSS pixels. */
  window = { width: 750, height: 1334 };
  /** Device pixels for one CSS pixel, as far as they are used. */
  pixelRatio = 1;

  /** What is visible, in design units. */
  get width(): number {
    return this.policy === 'fixedWidth'
      ? this.design.width
      : (this.design.height * this.window.width) / this.window.height;
  }

  get height(): number {
    return this.policy === 'fixedHeight'
      ? this.design.height
      : (this.design.width * this.window.height) / this.window.width;
  }

  /** CSS pixels for one design unit. */
  get scale(): number {
    return this.window.height / this.height;
  }

  /** Device pixels for one design unit: what texts and pictures are drawn for. */
  get sharpness(): number {
    return this.scale * this.pixelRatio;
  }

  setDesign(width: number, height: number, policy: FitPolicy): void {
    this.design = { width, height };
    this.policy = policy;
    this.emit('resized');
  }

  setWindow(width: number, height: number): void {
    if (width <= 0 || height <= 0 || (width === this.window.width && height === this.window.height)) return;
    this.window = { width, height };
    this.emit('resized');
  }
}

export const screen = new Screen();
