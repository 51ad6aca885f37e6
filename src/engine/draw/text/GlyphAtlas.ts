import type { Texture } from '../../pixi';
import { screen } from '../../scene/Screen';
import { font } from './Font';
import { GlyphPage, PAGE_SIZE } from './GlyphPage';

/** 4 MB each. What a game shows at one time fits into a few; the rest are characters of texts long gone. */
const MOST_PAGES = 12;
/** Characters may be enlarged so much before anyone minds. */
const MOST_BLUR = 1.2;
/** Characters are drawn at the next of these sizes, in device pixels, and scaled down a little. */
const SIZES = [20, 28, 40, 56, 80, 112, 160];
const GAP = 2;
/** Characters that are drawn ahead in one frame. */
const AHEAD = 2;
/** How much thicker bold strokes are, for font size 1. What browsers make up for a font without them fills dense characters. */
const BOLD = 0.02;

const EMOJI = /\p{Emoji_Presentation}|\ufe0f/u;

/** Whether anything but white was drawn. Some fonts draw emojis as plainly as letters. */
function hasColors({ data }: ImageData): boolean {
  for (let i = 0; i < data.length; i += 4)
    if (data[i + 3] > 127 && Math.min(data[i], data[i + 1], data[i + 2]) < 200) return true;
  return false;
}

/** A drawn character: its place on a page (0 to 1) and around the pen, at font size 1, y upwards. */
export interface Glyph {
  texture: Texture;
  u0: number;
  v0: number;
  u1: number;
  v1: number;
  left: number;
  right: number;
  top: number;
  bottom: number;
  /** Brings its own colours, as emojis do. */
  colored: boolean;
}

/** The characters of one size, weight and outline that have been drawn so far. Blanks are null. */
export type GlyphSet = { size: number; bold: boolean; stroke: number; glyphs: Map<string, Glyph | null> };

/** Draws each character once, white, onto pages that all texts share. Colours come with the text. */
class GlyphAtlas {
  private readonly pages: GlyphPage[] = [];
  private readonly sets = new Map<string, GlyphSet>();
  /** Characters that will be wanted soon. */
  private readonly expected = new Map<GlyphSet, Set<string>>();
  /** That of the screen when the first of the characters were drawn. */
  private sharpness = 0;

  /** For a font size in design units; `outline` is the width of the seam around the character, 0 for the character itself. */
  set(fontSize: number, bold: boolean, outline: number): GlyphSet {
    const wanted = fontSize * screen.sharpness;
    const size = SIZES.find(each => each >= wanted) ?? SIZES.at(-1)!;
    // Quarter pixels are finer than anyone can see, and keep the number of sets small.
    const stroke = Math.round((outline * 2 * size * 4) / fontSize) / 4;
    const key = `${size} ${bold} ${stroke}`;
    let set = this.sets.get(key);
    if (!set) {
      set = { size, bold, stroke, glyphs: new Map() };
      this.sets.set(key, set);
    }
    return set;
  }

  glyph(set: GlyphSet, char: string): Glyph | null {
    let glyph = set.glyphs.get(char);
    if (glyph === undefined) {
      glyph = char.trim() === '' ? null : this.draw(set, char);
      set.glyphs.set(char, glyph);
    }
    return glyph;
  }

  /** Has these characters drawn over the next frames. */
  expect(set: GlyphSet, chars: readonly string[]): void {
    const missing = chars.filter(char => !set.glyphs.has(char));
    if (missing.length) this.expected.set(set, new Set([...(this.expected.get(set) ?? []), ...missing]));
  }

  /** Starts over when too many characters have come together or the window has grown. True when every text has to be drawn anew. */
  renew(): boolean {
    const isBlurred = screen.sharpness > this.sharpness * MOST_BLUR;
    if (this.pages.length <= MOST_PAGES && !isBlurred) return false;
    this.sharpness = screen.sharpness;
    for (const page of this.pages) page.texture.destroy(true);
    this.pages.length = 0;
    this.sets.clear();
    this.expected.clear();
    return true;
  }

  /** Hands new characters to the graphics card, once a frame. */
  upload(): void {
    this.drawAhead();
    for (const page of this.pages) page.upload();
  }

  private drawAhead(): void {
    let left = AHEAD;
    for (const [set, chars] of this.expected) {
      for (const char of chars) {
        if (left-- === 0) return;
        chars.delete(char);
        this.glyph(set, char);
      }
      this.expected.delete(set);
    }
  }

  private draw({ size, bold, stroke }: GlyphSet, char: string): Glyph {
    const style = `${size}px ${font.family}`;
    const line = stroke + (bold ? size * BOLD : 0);
    const measuring = this.lastPage().context;
    measuring.font = style;
    const box = measuring.measureText(char);
    // Half the stroke lies outside; one pixel more keeps soft edges whole.
    const seam = Math.ceil(line / 2) + 1;
    const left = Math.ceil(box.actualBoundingBoxLeft) + seam;
    const top = Math.ceil(box.actualBoundingBoxAscent) + seam;
    const width = left + Math.ceil(box.actualBoundingBoxRight) + seam;
    const height = top + Math.ceil(box.actualBoundingBoxDescent) + seam;
    const { page, x, y } = this.place(width, height);
    const context = page.context;
    context.font = style;
    context.fillStyle = context.strokeStyle = '#fff';
    if (line > 0) {
      context.lineWidth = line;
      context.lineJoin = 'round';
      context.strokeText(char, x + left, y + top);
    }
    context.fillText(char, x + left, y + top);
    return {
      texture: page.texture,
      u0: x / PAGE_SIZE,
      v0: y / PAGE_SIZE,
      u1: (x + width) / PAGE_SIZE,
      v1: (y + height) / PAGE_SIZE,
      left: -left / size,
      right: (width - left) / size,
      top: top / size,
      bottom: (top - height) / size,
      colored: stroke === 0 && EMOJI.test(char) && hasColors(context.getImageData(x, y, width, height)),
    };
  }

  private place(width: number, height: number): { page: GlyphPage; x: number; y: number } {
    const page = this.lastPage();
    const free = page.take(width + GAP, height + GAP);
    if (free) return { page, ...free };
    this.pages.push(new GlyphPage());
    return this.place(width, height);
  }

  private lastPage(): GlyphPage {
    if (!this.pages.length) this.pages.push(new GlyphPage());
    return this.pages.at(-1)!;
  }
}

export const glyphAtlas = new GlyphAtlas();
