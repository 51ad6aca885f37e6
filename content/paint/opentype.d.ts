declare module 'opentype.js/dist/opentype.mjs' {
  type Command = Partial<Record<'x1' | 'y1' | 'x2' | 'y2' | 'x' | 'y', number>> & { type: string };
  interface Font {
    getPath(text: string, x: number, y: number, size: number): { commands: Command[] };
    getAdvanceWidth(text: string, size: number): number;
  }
  export function parse(file: ArrayBuffer): Font;
}
