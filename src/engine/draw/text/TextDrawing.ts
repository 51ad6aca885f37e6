import { TintedDrawing } from '../TintedDrawing';

/** A drawn text. Its node has the right size as soon as the text is set, in the scene or not. */
export abstract class TextDrawing extends TintedDrawing {
  /** Height of a line for font size 1, where none is set. */
  protected abstract readonly lineRatio: number;
  /** Measuring waits while this is set. */
  protected measuring = false;
  private _text = '';
  private _fontSize = 32;
  private _lineHeight = 0;

  /** Breaks the text into lines and settles the node's size. */
  protected abstract measure(): void;

  get text(): string {
    return this._text;
  }

  set text(value: string) {
    const text = String(value ?? '');
    if (text === this._text) return;
    this._text = text;
    this.textChanged();
  }

  get fontSize(): number {
    return this._fontSize;
  }

  set fontSize(value: number) {
    if (value === this._fontSize) return;
    this._fontSize = value;
    this.remeasure();
  }

  get lineHeight(): number {
    return this._lineHeight || this._fontSize * this.lineRatio;
  }

  /** 0 follows the font size. */
  set lineHeight(value: number) {
    this._lineHeight = value;
    this.remeasure();
  }

  /** Measures once, when all is known: the order of the settings does not matter. */
  override configure(settings: object): void {
    this.measuring = true;
    super.configure(settings);
    this.measuring = false;
    this.remeasure();
  }

  protected textChanged(): void {
    this.remeasure();
  }

  protected remeasure(): void {
    if (this.measuring) return;
    this.measuring = true;
    this.measure();
    this.measuring = false;
    this.invalidate();
  }
}
