/*
 * Turns marked-up text into lines of runs, sizes the node to them and draws them as text meshes,
 * underlines and pictures. `measure` parses and lays out, and stores the result in `layout`;
 * `redraw` and `click` both walk that layout through `eachRun`, so what is hit is where it was
 * drawn. Pictures are asked for by name during the layout, and one that arrives later starts a new
 * measurement.
 */
import type { Picture } from '../../assets/Picture';
import { observeClick } from '../../input/clicks';
import { pointOn } from '../../input/touchTargets';
import { Texture } from '../../pixi';
import type { RichTextSettings } from '../../prefab/ComponentSettings';
import { registerComponent } from '../../scene/registry';
import type { MeshPart } from '../batch/MeshPart';
import type { Part } from '../batch/Part';
import { QuadPart } from '../batch/QuadPart';
import { watchTexture } from '../sprite/textures';
import { TextDrawing } from '../text/TextDrawing';
import { type TextLook, TextPainter } from '../text/TextPainter';
import { parseRichText, type RichStyle } from './parseRichText';
import { layOut, type RichLayout, type Run } from './richLayout';
import { richTextPictures } from './richTextPictures';

const ALIGN = { left: 0, center: 0.5, right: 1 };

/**
 * Shared by all rich texts: `redraw` adds its runs and collects them with `finish` in one go.
 */
const painter = new TextPainter();

/** A text with markup. */
export class RichText extends TextDrawing {
  /** Called for a click on text inside <on click="name" param="...">. */
  onTagClick: ((name: string, param: string) => void) | null = null;

  /** One line at size 32 is 50.4 high, and bubbles are cut to that. */
  protected readonly lineRatio = 1.575;
  private _align: NonNullable<RichTextSettings['align']> = 'left';
  private _maxWidth = 0;

  private layout: RichLayout = { lines: [], width: 0, height: 0 };
  /**
   * Null marks a name that was asked for but has no picture, either not yet or not at all. Each
   * picture in here holds one reference until `onDestroy`, even if the text no longer names it.
   */
  private readonly pictures = new Map<string, Picture | null>();
  /**
   * Kept apart from `parts` because the painter gets its own meshes back at the next redraw, while
   * underlines and pictures are made anew.
   */
  private textParts: MeshPart[] = [];
  private stopClicks: (() => void) | null = null;

  get align(): NonNullable<RichTextSettings['align']> {
    return this._align;
  }

  set align(value: NonNullable<RichTextSettings['align']>) {
    this._align = value;
    // Alignment shifts finished lines and changes no break or size, so drawing again is enough;
    // `maxWidth` has to measure again.
    this.invalidate();
  }

  /** 0: lines break only where the text says so. */
  get maxWidth(): number {
    return this._maxWidth;
  }

  set maxWidth(value: number) {
    this._maxWidth = value;
    this.remeasure();
  }

  /** Width of the longest line. */
  get textWidth(): number {
    return this.layout.width;
  }

  override onDestroy(): void {
    this.stopClicks?.();
    super.onDestroy();
    // Pictures still on their way are not in the map; the callback in `picture` gives those back.
    for (const picture of this.pictures.values()) picture?.decRef();
  }

  protected measure(): void {
    const pieces = parseRichText(this.text, this.fontSize);
    this.layout = layOut(pieces, this.lineHeight, this._maxWidth, name => this.picture(name));
    // With a maximum width the node is that wide even if all lines are shorter, and `align` places
    // them within it.
    this.node.setSize(this._maxWidth || this.layout.width, this.layout.height);
    this.watchClicks(pieces.some(piece => piece.style.click));
  }

  /** The picture of a name, as far as it has come. The text is laid out again when it arrives. */
  private picture(name: string): Picture | null {
    if (!this.pictures.has(name)) {
      // Must come before `find`, which may answer at once: set afterwards, it would overwrite the
      // answer.
      this.pictures.set(name, null);
      let isLate = false;
      richTextPictures.find(name, picture => {
        picture?.addRef();
        if (!this.isValid) return picture?.decRef();
        this.pictures.set(name, picture);
        // An answer during the call to `find` is returned below to the layout that asked for it;
        // only a later one finds that layout finished without it.
        if (isLate) this.remeasure();
      });
      isLate = true;
    }
    return this.pictures.get(name) ?? null;
  }

  protected redraw(): void {
    const lines: Part[] = [];
    const images: Part[] = [];
    this.eachRun((run, x, middle, baseLine) => {
      const { style, image } = run;
      if (image) images.push(...this.drawImage(image, x, middle));
      else painter.add(run.chars, run.widths, 0, run.chars.length, x, baseLine, this.lookOf(style));
      if (style.underline && !image) lines.push(this.drawLine(x, baseLine, run.width, style));
    });
    this.textParts = painter.finish(this.node.view, this.textParts, null);
    this.parts = [...this.textParts, ...lines, ...images];
  }

  private lookOf(style: RichStyle): TextLook {
    return { ...style, color: style.color ?? this.color, alpha: this.alpha };
  }

  /** Places are in the node's own units. */
  private eachRun(visit: (run: Run, x: number, middle: number, baseLine: number) => void): void {
    const { width, height, anchorX, anchorY } = this.node;
    // Units grow upwards from the anchor: a height of 100 with `anchorY` 0.5 starts at 50 and goes
    // down line by line.
    let top = (1 - anchorY) * height;
    for (const line of this.layout.lines) {
      // For a width of 200, `anchorX` 0.5 and a centred line of 120, this is -100 + 80 * 0.5 =
      // -60.
      let x = -anchorX * width + (width - line.width) * ALIGN[this._align];
      const middle = top - line.height / 2;
      for (const run of line.runs) {
        visit(run, x, middle, middle - line.baseLine);
        x += run.width;
      }
      top -= line.height;
    }
  }

  private drawImage({ src, width, height }: NonNullable<Run['image']>, x: number, middle: number): Part[] {
    const picture = this.picture(src);
    // Nothing is drawn, but the run keeps its width, so the text around it stays in place.
    if (!picture?.isValid) return [];
    watchTexture(picture.texture);
    const part = new QuadPart(this.node.view, picture.texture);
    part.setRect(x, middle - height / 2, width, height);
    part.setColor(0xffffff, this.alpha);
    return [part];
  }

  private drawLine(x: number, baseLine: number, width: number, { size, color }: RichStyle): Part {
    const part = new QuadPart(this.node.view, Texture.WHITE);
    // At size 20 the line is 1.2 thick with its lower edge 2.8 below the base line; small sizes
    // still get a full unit.
    part.setRect(x, baseLine - size * 0.14, width, Math.max(1, size * 0.06));
    part.setColor(color ?? this.color, this.alpha);
    return part;
  }

  private watchClicks(wanted: boolean): void {
    // Every measurement comes through here, so a text that keeps its clickable parts must not add
    // a second observer.
    if (wanted === !!this.stopClicks) return;
    this.stopClicks?.();
    this.stopClicks = wanted ? observeClick(this.node, touch => this.click(pointOn(this.node, touch.point))) : null;
  }

  private click(point: { x: number; y: number } | null): void {
    if (!point) return;
    this.eachRun((run, x, middle) => {
      const { click, size } = run.style;
      // The height that reacts follows the run's text size, not the line: 24 units up and down at
      // size 32. A link broken over two lines is two runs, and either one reacts.
      const isHit = point.x >= x && point.x <= x + run.width && Math.abs(point.y - middle) <= size * 0.75;
      if (click && isHit) this.onTagClick?.(click.name, click.param);
    });
  }
}

registerComponent('RichText', RichText);
