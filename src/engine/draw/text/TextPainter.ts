import type { Texture } from '../../pixi';
import { MeshPart } from '../batch/MeshPart';
import type { NodeView } from '../batch/NodeView';
import { type Glyph, type GlyphSet, glyphAtlas } from './GlyphAtlas';

/** How a stretch of text looks. */
export interface TextLook {
  size: number;
  color: number;
  alpha: number;
  bold: boolean;
  italic: boolean;
  outlineWidth: number;
  outlineColor: number;
}

interface Rect {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

interface Placed {
  glyph: Glyph;
  x: number;
  y: number;
  size: number;
  italic: boolean;
}

/** Characters that share a texture and a colour, and so a part. */
interface Group {
  texture: Texture;
  color: number;
  alpha: number;
  placed: Placed[];
}

const SLANT = 0.2;
const WHITE = 0xffffff;
const corners = new Float32Array(16);

/** Collects the characters of a text and makes parts of them: all outlines first, so that none covers a neighbour. */
export class TextPainter {
  private outlines: Group[] = [];
  private fills: Group[] = [];

  /** Draws characters from a pen position on the base line on. `widths` are their advances. */
  add(
    chars: readonly string[],
    widths: readonly number[],
    from: number,
    to: number,
    x: number,
    y: number,
    look: TextLook,
  ): void {
    const { size, color, alpha, bold, italic, outlineWidth, outlineColor } = look;
    const fill = glyphAtlas.set(size, bold, 0);
    const seam = outlineWidth > 0 ? glyphAtlas.set(size, bold, outlineWidth) : null;
    let pen = x;
    for (let i = from; i < to; i++) {
      if (seam) this.place(this.outlines, seam, chars[i]!, pen, y, size, italic, outlineColor, alpha);
      this.place(this.fills, fill, chars[i]!, pen, y, size, italic, color, alpha);
      pen += widths[i]!;
    }
  }

  private place(
    groups: Group[],
    set: GlyphSet,
    char: string,
    x: number,
    y: number,
    size: number,
    italic: boolean,
    textColor: number,
    alpha: number,
  ): void {
    const glyph = glyphAtlas.glyph(set, char);
    if (!glyph) return;
    const color = glyph.colored ? WHITE : textColor;
    const { texture } = glyph;
    let group = groups.find(each => each.texture === texture && each.color === color && each.alpha === alpha);
    if (!group) {
      group = { texture, color, alpha, placed: [] };
      groups.push(group);
    }
    group.placed.push({ glyph, x, y, size, italic });
  }

  /** The finished parts. Those of the last time are used again, and nothing is drawn outside of `clip`. */
  finish(view: NodeView, old: readonly MeshPart[], clip: Rect | null): MeshPart[] {
    const parts = [...this.outlines, ...this.fills].map((group, at) => {
      const part = old[at] ?? new MeshPart(view, group.texture);
      part.texture = group.texture;
      part.setColor(group.color, group.alpha);
      part.setQuadCount(group.placed.length);
      for (let quad = 0; quad < group.placed.length; quad++) part.setQuad(quad, cornersOf(group.placed[quad]!, clip));
      return part;
    });
    this.outlines = [];
    this.fills = [];
    return parts;
  }
}

function cornersOf({ glyph, x, y, size, italic }: Placed, clip: Rect | null): Float32Array {
  let left = x + glyph.left * size;
  let right = x + glyph.right * size;
  let top = y + glyph.top * size;
  let bottom = y + glyph.bottom * size;
  let { u0, v0, u1, v1 } = glyph;
  if (clip) {
    const perX = (u1 - u0) / (right - left);
    const perY = (v1 - v0) / (top - bottom);
    const cutLeft = Math.min(Math.max(clip.left - left, 0), right - left);
    const cutRight = Math.min(Math.max(right - clip.right, 0), right - left - cutLeft);
    const cutTop = Math.min(Math.max(top - clip.top, 0), top - bottom);
    const cutBottom = Math.min(Math.max(clip.bottom - bottom, 0), top - bottom - cutTop);
    left += cutLeft;
    right -= cutRight;
    top -= cutTop;
    bottom += cutBottom;
    u0 += cutLeft * perX;
    u1 -= cutRight * perX;
    v0 += cutTop * perY;
    v1 -= cutBottom * perY;
  }
  const topShift = italic ? (top - y) * SLANT : 0;
  const bottomShift = italic ? (bottom - y) * SLANT : 0;
  corners.set([left + topShift, top, u0, v0, right + topShift, top, u1, v0]);
  corners.set([right + bottomShift, bottom, u1, v1, left + bottomShift, bottom, u0, v1], 8);
  return corners;
}
