import { font } from '../text/Font';
import { BASE_LINE } from '../text/Label';
import { breakLines, charactersOf } from '../text/lines';
import type { RichImage, RichPiece, RichStyle } from './parseRichText';

/** What stands together on a line in one style, or one picture with its final size. */
export interface Run {
  style: RichStyle;
  chars: string[];
  widths: number[];
  width: number;
  image?: RichImage;
}

export interface RichLine {
  runs: Run[];
  width: number;
  height: number;
  /** How far the base line lies below the middle. */
  baseLine: number;
}

export interface RichLayout {
  lines: RichLine[];
  width: number;
  height: number;
}

type Size = { width: number; height: number };

const IMAGE = '\ufffc';

/** Breaks the pieces into lines. `pictureSize` knows the sizes of the pictures that have come. */
export function layOut(
  pieces: RichPiece[],
  lineHeight: number,
  maxWidth: number,
  pictureSize: (name: string) => Size | null,
): RichLayout {
  const chars: string[] = [];
  const widths: number[] = [];
  /** The piece that each character belongs to. */
  const owners: RichPiece[] = [];
  for (const piece of pieces.map(each => withImageSize(each, lineHeight, pictureSize))) {
    for (const char of piece.image ? [IMAGE] : charactersOf(piece.text)) {
      chars.push(char);
      widths.push(piece.image ? piece.image.width : font.charWidth(char) * piece.style.size);
      owners.push(piece);
    }
  }
  const lines = breakLines(chars, widths, maxWidth).map(({ from, to, width }) => {
    const runs = runsOf(chars, widths, owners, from, to);
    const largest = Math.max(0, ...runs.map(run => run.style.size));
    const height = Math.max(lineHeight, largest, ...runs.map(run => run.image?.height ?? 0));
    return { runs, width, height, baseLine: BASE_LINE * largest };
  });
  return {
    lines,
    width: Math.max(0, ...lines.map(line => line.width)),
    height: lines.reduce((sum, line) => sum + line.height, 0),
  };
}

function runsOf(chars: string[], widths: number[], owners: RichPiece[], from: number, to: number): Run[] {
  const runs: Run[] = [];
  for (let start = from; start < to; ) {
    const { style, image } = owners[start]!;
    let end = start + 1;
    while (end < to && owners[end] === owners[start]) end++;
    const own = widths.slice(start, end);
    const width = own.reduce((sum, each) => sum + each, 0);
    runs.push({ style, chars: chars.slice(start, end), widths: own, width, ...(image && { image }) });
    start = end;
  }
  return runs;
}

/**
 * Sides that the text leaves open follow the picture's shape, no higher than a line; until it has come, it is a square
 * as high as the text.
 */
function withImageSize(piece: RichPiece, lineHeight: number, pictureSize: (name: string) => Size | null): RichPiece {
  const { image, style } = piece;
  if (!image) return piece;
  const natural = pictureSize(image.src) ?? { width: style.size, height: style.size };
  const ratio = natural.width / (natural.height || 1);
  const height = image.height || (image.width ? image.width / ratio : Math.min(natural.height, lineHeight));
  const width = image.width || height * ratio;
  return { ...piece, image: { ...image, width, height } };
}
