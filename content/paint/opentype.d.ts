/**
 * Types the part of opentype.js that is needed to parse a font and ask it for outlines, glyph
 * numbers and text widths.
 */
declare module 'opentype.js/dist/opentype.mjs' {
  type Command = Partial<Record<'x1' | 'y1' | 'x2' | 'y2' | 'x' | 'y', number>> & { type: string };
  interface Font {
    getPath(text: string, x: number, y: number, size: number): { commands: Command[] };
    /** 0 for a character that the font lacks. */
    charToGlyphIndex(char: string): number;
    getAdvanceWidth(text: string, size: number): number;
  }
  export function parse(file: ArrayBuffer): Font;
}
