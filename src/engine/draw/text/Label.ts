import type { ColorValue, LabelSettings } from '../../prefab/ComponentSettings';
import { registerComponent } from '../../scene/registry';
import type { MeshPart } from '../batch/MeshPart';
import { grayOf, parseColor } from '../color';
import { font } from './Font';
import { glyphAtlas } from './GlyphAtlas';
import { breakLines, charactersOf, type Line } from './lines';
import { TextDrawing } from './TextDrawing';
import { type TextLook, TextPainter } from './TextPainter';

type Overflow = NonNullable<LabelSettings['overflow']>;
type Align = NonNullable<LabelSettings['align']>;
type VerticalAlign = NonNullable<LabelSettings['valign']>;

/** How far the base line lies below the middle of its line, for font size 1: capitals and Chinese characters then stand centred. */
export const BASE_LINE = 0.36;
const SMALLEST_SHRINK = 0.3;
const ALIGN = { left: 0, center: 0.5, right: 1, top: 1, bottom: 0 };

const painter = new TextPainter();

/** A text in one style. */
export class Label extends TextDrawing {
  declare parts: readonly MeshPart[];
  protected readonly lineRatio = 1.26;
  private _symbols: Record<string, string> = {};
  private _align: Align = 'center';
  private _valign: VerticalAlign = 'center';
  private _overflow: Overflow = 'none';
  private _gray = false;
  private _bold = false;
  private _outlineWidth = 0;
  private _outlineColor = 0;

  private chars: string[] = [];
  private widths: number[] = [];
  private lines: Line[] = [];
  /** The size that the text is drawn at, against `fontSize`. */
  private shrink = 1;

  /** Characters shown in place of others: texts for a font of numbers write its point and units as other signs. */
  get symbols(): Record<string, string> {
    return this._symbols;
  }

  set symbols(value: Record<string, string>) {
    this._symbols = value;
    this.textChanged();
  }

  get bold(): boolean {
    return this._bold;
  }

  set bold(value: boolean) {
    this._bold = value;
    this.invalidate();
  }

  /** Width of the seam around each character; 0 is none. */
  get outlineWidth(): number {
    return this._outlineWidth;
  }

  set outlineWidth(value: number) {
    this._outlineWidth = value;
    this.invalidate();
  }

  get outlineColor(): number {
    return this._outlineColor;
  }

  set outlineColor(value: ColorValue) {
    this._outlineColor = parseColor(value);
    this.invalidate();
  }

  get align(): Align {
    return this._align;
  }

  set align(value: Align) {
    this._align = value;
    this.invalidate();
  }

  get valign(): VerticalAlign {
    return this._valign;
  }

  set valign(value: VerticalAlign) {
    this._valign = value;
    this.invalidate();
  }

  get overflow(): Overflow {
    return this._overflow;
  }

  set overflow(value: Overflow) {
    if (value === this._overflow) return;
    this._overflow = value;
    this.remeasure();
  }

  get gray(): boolean {
    return this._gray;
  }

  set gray(value: boolean) {
    this._gray = value;
    this.invalidate();
  }

  /** Width of the longest line, as it is drawn. */
  get textWidth(): number {
    return Math.max(0, ...this.lines.map(line => line.width));
  }

  /** Whether a part of the text has no room in the node. */
  get isCutOff(): boolean {
    return !this.fits(this.node.width, this.node.height);
  }

  /**
   * For a hidden label that will show in the middle of a motion: its new characters are drawn a few in each frame until then,
   * and not all in that one.
   */
  prepare(): void {
    const { size, bold, outlineWidth } = this.shownLook();
    for (const outline of new Set([0, outlineWidth]))
      glyphAtlas.expect(glyphAtlas.set(size, bold, outline), this.chars);
  }

  override nodeResized(): void {
    if (this.measuring) return;
    if (this._overflow === 'none') this.invalidate();
    else this.remeasure();
  }

  protected override textChanged(): void {
    this.chars = charactersOf(this.text).map(char => this._symbols[char] ?? char);
    super.textChanged();
  }

  /** Gives the node the text's size, or finds the size at which the text fits into the node. */
  protected measure(): void {
    this.shrink = 1;
    const node = this.node;
    if (this._overflow === 'none') {
      this.breakAt(0);
      node.setSize(this.textWidth, this.lines.length * this.lineHeight);
    } else if (this._overflow === 'grow') {
      this.breakAt(node.width);
      node.setSize(node.width, this.lines.length * this.lineHeight);
    } else {
      const oneLine = node.height < this.lineHeight * 2;
      this.breakAt(this._overflow === 'clamp' && oneLine ? 0 : node.width);
      if (this._overflow === 'shrink') this.shrinkToFit();
    }
  }

  private breakAt(width: number): void {
    const size = this.fontSize * this.shrink;
    this.widths = this.chars.map(char => font.charWidth(char) * size);
    this.lines = breakLines(this.chars, this.widths, width);
  }

  private shrinkToFit(): void {
    const { width, height } = this.node;
    while (this.shrink > SMALLEST_SHRINK && !this.fits(width, height)) {
      this.shrink *= 0.95;
      this.breakAt(width);
    }
  }

  /** A node lower than a line still has room for one. */
  private fits(width: number, height: number): boolean {
    const line = this.lineHeight * this.shrink;
    return (
      this.lines.length * line <= Math.max(height, line) + 0.01 && this.lines.every(each => each.width <= width + 0.01)
    );
  }

  protected redraw(): void {
    const { width, height, anchorX, anchorY } = this.node;
    const left = -anchorX * width;
    const bottom = -anchorY * height;
    const lineHeight = this.lineHeight * this.shrink;
    const look = this.shownLook();
    const textHeight = this.lines.length * lineHeight;
    let y = bottom + textHeight + (height - textHeight) * ALIGN[this._valign] - lineHeight / 2 - BASE_LINE * look.size;
    for (const line of this.lines) {
      const x = left + (width - line.width) * ALIGN[this._align];
      painter.add(this.chars, this.widths, line.from, line.to, x, y, look);
      y -= lineHeight;
    }
    const clip = this._overflow === 'clamp' ? { left, bottom, right: left + width, top: bottom + height } : null;
    this.parts = painter.finish(this.node.view, this.parts, clip);
  }

  private shownLook(): TextLook {
    const shown = this._gray ? grayOf : (color: number) => color;
    return {
      size: this.fontSize * this.shrink,
      color: shown(this.color),
      alpha: this.alpha,
      bold: this._bold,
      italic: false,
      outlineWidth: this._outlineWidth,
      outlineColor: shown(this._outlineColor),
    };
  }
}

registerComponent('Label', Label);
