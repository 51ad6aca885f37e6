import { reportError } from '../../errors';
import { download, FEW_PAUSES } from '../../platform/download';

/** Widths of the printable ASCII characters, from the blank on, in thousandths of the font size. */
const ASCII_WIDTHS = [
  200, 286, 376, 703, 555, 793, 664, 200, 293, 293, 339, 546, 219, 362, 215, 334, 600, 384, 519, 515, 589, 526, 556,
  476, 562, 557, 241, 251, 486, 511, 484, 489, 1052, 619, 614, 575, 663, 544, 528, 658, 668, 295, 406, 603, 510, 793,
  674, 700, 578, 701, 604, 544, 548, 660, 622, 849, 599, 568, 559, 295, 355, 305, 482, 498, 302, 533, 580, 486, 577,
  542, 423, 558, 577, 272, 276, 539, 275, 840, 575, 578, 576, 577, 404, 481, 391, 574, 533, 776, 513, 536, 478, 324,
  274, 324, 490,
];
const OTHER_WIDTH = 920;
const MEASURED_SIZE = 200;

async function loadAgain(name: string, url: string): Promise<FontFace> {
  const { bytes } = await download(url, undefined, FEW_PAUSES);
  return new FontFace(name, bytes as BufferSource).load();
}

/** Answers its name, unless it can't be had. */
async function loadFace(name: string, url: string): Promise<string[]> {
  try {
    const face = new FontFace(name, `url(${JSON.stringify(url)})`).load();
    document.fonts.add(await face.catch(() => loadAgain(name, url)));
    return [name];
  } catch (error) {
    reportError(`The font ${url} is missing; another one stands in for it`, error);
    return [];
  }
}

/** The one font of the game. Until it is loaded, and where there is no page, a table of widths stands in for it. */
class Font {
  family = 'sans-serif';
  private widths = new Map<string, number>();
  private context: CanvasRenderingContext2D | null = null;

  /** Loads the faces and measures with them from now on. Each character comes from the first that has it, or from the page's own. */
  async load(urls: readonly string[] = []): Promise<void> {
    const faces = await Promise.all(urls.map((url, at) => loadFace(`game${at}`, url)));
    this.family = [...faces.flat(), 'sans-serif'].join(', ');
    this.context = document.createElement('canvas').getContext('2d');
    if (this.context) this.context.font = `${MEASURED_SIZE}px ${this.family}`;
    this.widths.clear();
  }

  /** The advance of a character at font size 1. */
  charWidth(char: string): number {
    let width = this.widths.get(char);
    if (width === undefined) {
      width = this.measure(char);
      this.widths.set(char, width);
    }
    return width;
  }

  private measure(char: string): number {
    if (char < ' ') return 0;
    if (this.context) return this.context.measureText(char).width / MEASURED_SIZE;
    return (ASCII_WIDTHS[char.charCodeAt(0) - 32] ?? OTHER_WIDTH) / 1000;
  }
}

export const font = new Font();
