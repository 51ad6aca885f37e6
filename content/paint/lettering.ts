import { FACES } from '../font';
import { lazy, perKey } from '../lazy';
import { readPackageFile, readPackageJson } from './packages';
import { color } from './palette';
import { unpackWoff } from './woff';

/** The title font comes in many small files; each holds some ranges of characters. */
const fontFolder = '@fontsource/zcool-kuaile';

const ranges = lazy(async () => {
  const table = await readPackageJson<Record<string, string>>(`${fontFolder}/unicode.json`);
  return Object.entries(table).flatMap(([part, text]) =>
    text.split(',').map(range => {
      const [from, to = from] = range.replace('U+', '').split('-');
      return { part: part.replace(/[[\]]/g, ''), from: Number.parseInt(from!, 16), to: Number.parseInt(to!, 16) };
    }),
  );
});

const fonts = perKey(async face => {
  const { parse } = await import('opentype.js/dist/opentype.mjs');
  const file = await readPackageFile(`${face}.woff`);
  return parse(unpackWoff(file));
});

async function fontFor(char: string) {
  const latin = await fonts(FACES.latin);
  if (latin.charToGlyphIndex(char)) return latin;
  const code = char.codePointAt(0)!;
  const found = (await ranges()).find(({ from, to }) => code >= from && code <= to);
  return found ? fonts(`${fontFolder}/files/zcool-kuaile-${found.part}-400-normal`) : latin;
}

export interface Lettering {
  /** Outlines of the letters, the first one's left end on the base line at 0, 0. */
  d: string;
  width: number;
}

/** Control points come before the end point in path data. */
const order = ['x1', 'y1', 'x2', 'y2', 'x', 'y'] as const;

/** Text as outlines, for pictures may bring no font. */
async function lettering(text: string, size: number, spacing = 0): Promise<Lettering> {
  let d = '';
  let width = 0;
  for (const char of text) {
    const font = await fontFor(char);
    for (const { type, ...points } of font.getPath(char, width, 0, size).commands)
      d += type + order.flatMap(key => points[key]?.toFixed(1) ?? []).join(' ');
    width += font.getAdvanceWidth(char, size) + spacing;
  }
  return { d: closeShapes(d), width: width - spacing };
}

/** The font leaves its shapes open: their outlines would have a notch where they begin. */
const closeShapes = (d: string): string =>
  d
    .split('M')
    .slice(1)
    .map(shape => `M${shape}Z`)
    .join('');

export interface LetterStyle {
  fill?: string;
  line?: string;
  lineWidth?: number;
  spacing?: number;
  /** Makes long texts smaller. */
  maxWidth?: number;
}

/** Text around a middle point, filled and with a thick outline. */
export async function letters(
  text: string,
  x: number,
  y: number,
  size: number,
  style: LetterStyle = {},
): Promise<string> {
  const { fill = color.white, line = color.ink, lineWidth = size * 0.13, spacing = 0, maxWidth = Infinity } = style;
  const { d, width } = await lettering(text, size, spacing);
  const scale = Math.min(1, maxWidth / width);
  const left = x - (width * scale) / 2;
  const outline = lineWidth
    ? `<path d="${d}" fill="${line}" stroke="${line}" stroke-width="${lineWidth * 2}" stroke-linejoin="round"/>`
    : '';
  // Digits and Chinese signs of this font stand about three quarters of the size high.
  return `<g transform="translate(${left.toFixed(1)} ${(y + size * 0.36 * scale).toFixed(1)}) scale(${scale.toFixed(3)})">${outline}<path d="${d}" fill="${fill}"/></g>`;
}
