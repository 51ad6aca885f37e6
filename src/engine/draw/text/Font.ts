import { reportError } from '../../errors';

/** Widths of the printable ASCII characters, from the blank on, in thousandths of the font size. */
const ASCII_WIDTHS = [
  250, 225, 231, 631, 555, 628, 680, 121, 349, 349, 413, 620, 228, 653, 223, 316, 666, 364, 625, 659, 718, 690, 694,
  506, 706, 580, 223, 232, 460, 630, 468, 457, 748, 793, 726, 774, 769, 713, 663, 769, 759, 239, 475, 629, 604, 854,
  765, 724, 759, 758, 761, 753, 636, 721, 638, 766, 739, 599, 753, 262, 316, 262, 455, 489, 224, 680, 541, 524, 608,
  574, 476, 539, 568, 236, 251, 563, 249, 709, 563, 580, 561, 559, 405, 530, 601, 588, 554, 731, 631, 500, 548, 331,
  239, 251, 666,
];
const OTHER_WIDTH = 920;
const MEASURED_SIZE = 200;

/** The one font of the game. Until it is loaded, and where there is no page, a table of widths stands in for it. */
class Font {
  family = 'sans-serif';
  private widths = new Map<string, number>();
  private context: CanvasRenderingContext2D | null = null;

  /** Loads the font file and measures with it from now on. Without one the page's own font is used. */
  async load(url?: string): Promise<void> {
    if (url) await this.loadFile(url);
    this.context = document.createElement('canvas').getContext('2d');
    if (this.context) this.context.font = `${MEASURED_SIZE}px ${this.family}`;
    this.widths.clear();
  }

  private async loadFile(url: string): Promise<void> {
    try {
      const face = new FontFace('game', `url(${JSON.stringify(url)})`);
      await face.load();
      document.fonts.add(face);
      this.family = 'game, sans-serif';
    } catch (error) {
      reportError(`The font ${url} is missing; another one stands in for it`, error);
    }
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
