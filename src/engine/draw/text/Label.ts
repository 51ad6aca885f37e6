import type { ColorValue, LabelSettings } from '../../prefab/ComponentSettings';
import { registerComponent } from '../../scene/registry';
import type { MeshPart } from '../batch/MeshPart';
import { clampAlpha, grayOf, parseColor } from '../color';
import { Drawing } from '../Drawing';
import { font } from './Font';
import { breakLines, charactersOf, type Line } from './lines';
import { type TextLook, TextPainter } from './TextPainter';

type Overflow = NonNullable<LabelSettings['overflow']>;
type Align = NonNullable<LabelSettings['align']>;
type VerticalAlign = NonNullable<LabelSettings['valign']>;

/** Height of a line for font size 1. */
const LINE_HEIGHT = 1.26;
/** How far the base line lies below the middle of its line, for font size 1: capitals and Chinese characters then stand centred. */
export const BASE_LINE = 0.36;
const SMALLEST_SHRINK = 0.3;
const ALIGN = { left: 0, center: 0.5, right: 1, top: 1, bottom: 0 };

const painter = new TextPainter();

/** A text in one style. Its node has the right size as soon as the text is set, in the scene or not. */
export class Label extends Drawing {
  declare parts: readonly MeshPart[];
  private _text = '';
  private _symbols: Record<string, string> = {};
  private _fontSize = 32;
  private _lineHeight = 0;
  private _align: Align = 'center';
  private _valign: VerticalAlign = 'center';
  private _overflow: Overflow = 'none';
  private _gray = false;
  private readonly look: TextLook = {
    size: 32,
    color: 0xffffff,
    alpha: 255,
    bold: false,
    italic: false,
    outlineWidth: 0,
    outlineColor: 0,
  };

  private chars: string[] = [];
  private widths: number[] = [];
  private lines: Line[] = [];
  /** The size that the text is drawn at, against `fontSize`. */
  private shrink = 1;
  private fitting = false;

  get text(): string {
    return this._text;
  }

  set text(value: string) {
    const text = String(value ?? '');
    if (text === this._text) return;
    this._text = text;
    this.takeCharacters();
  }

  /** Characters shown in place of others: texts for a font of numbers write its point and units as other signs. */
  get symbols(): Record<string, string> {
    return this._symbols;
  }

  set symbols(value: Record<string, string>) {
    this._symbols = value;
    this.takeCharacters();
  }

  get fontSize(): number {
    return this._fontSize;
  }

  set fontSize(value: number) {
    if (value === this._fontSize) return;
    this._fontSize = value;
    this.fit();
  }

  get lineHeight(): number {
    return this._lineHeight || this._fontSize * LINE_HEIGHT;
  }

  /** 0 follows the font size. */
  set lineHeight(value: number) {
    this._lineHeight = value;
    this.fit();
  }

  get color(): number {
    return this.look.color;
  }

  set color(value: ColorValue) {
    this.look.color = parseColor(value);
    this.invalidate();
  }

  /** 0 to 255, of this text only. */
  get alpha(): number {
    return this.look.alpha;
  }

  set alpha(value: number) {
    this.look.alpha = clampAlpha(value);
    this.invalidate();
  }

  get bold(): boolean {
    return this.look.bold;
  }

  set bold(value: boolean) {
    this.look.bold = value;
    this.invalidate();
  }

  /** Width of the seam around each character; 0 is none. */
  get outlineWidth(): number {
    return this.look.outlineWidth;
  }

  set outlineWidth(value: number) {
    this.look.outlineWidth = value;
    this.invalidate();
  }

  get outlineColor(): number {
    return this.look.outlineColor;
  }

  set outlineColor(value: ColorValue) {
    this.look.outlineColor = parseColor(value);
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
    this.fit();
  }

  get gray(): boolean {
    return this._gray;
  }

  set gray(value: boolean) {
    this._gray = value;
    this.invalidate();
  }

  /** Measures once, when all is known: the order of the settings does not matter. */
  override configure(settings: object): void {
    this.fitting = true;
    super.configure(settings);
    this.fitting = false;
    this.fit();
  }

  override nodeResized(): void {
    if (this.fitting) return;
    if (this._overflow === 'none') this.invalidate();
    else this.fit();
  }

  private takeCharacters(): void {
    this.chars = charactersOf(this._text).map(char => this._symbols[char] ?? char);
    this.fit();
  }

  /** Breaks the text into lines and gives the node its size, or finds the size at which the text fits into the node. */
  private fit(): void {
    if (this.fitting) return;
    this.fitting = true;
    this.shrink = 1;
    const node = this.node;
    if (this._overflow === 'none') {
      this.breakAt(0);
      node.setSize(Math.max(0, ...this.lines.map(line => line.width)), this.lines.length * this.lineHeight);
    } else if (this._overflow === 'grow') {
      this.breakAt(node.width);
      node.setSize(node.width, this.lines.length * this.lineHeight);
    } else {
      const oneLine = node.height < this.lineHeight * 2;
      this.breakAt(this._overflow === 'clamp' && oneLine ? 0 : node.width);
      if (this._overflow === 'shrink') this.shrinkToFit();
    }
    this.fitting = false;
    this.invalidate();
  }

  private breakAt(width: number): void {
    const size = this._fontSize * this.shrink;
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
    const { color, outlineColor } = this.look;
    this.look.size = this._fontSize * this.shrink;
    return this._gray ? { ...this.look, color: grayOf(color), outlineColor: grayOf(outlineColor) } : this.look;
  }
}

registerComponent('Label', Label);
