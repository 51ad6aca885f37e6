import type { SliceBorder } from '../../assets/Picture';
import type { Texture } from '../../pixi';
import type { MeshPart } from '../batch/MeshPart';

/** Where a picture is drawn, in the node's own units, y upwards. */
export interface Area {
  left: number;
  bottom: number;
  width: number;
  height: number;
}

/** An upright piece of the area with the piece of the picture it shows; u and v run from 0 to 1, from the lower left corner. */
export interface Piece {
  x0: number;
  y0: number;
  x1: number;
  y1: number;
  u0: number;
  v0: number;
  u1: number;
  v1: number;
}

/** More tiles than this along one side are made larger instead: nobody could tell them apart. */
const MOST_TILES = 100;

/** The nine pieces of a stretched frame. Borders that do not fit shrink together. */
export function slicedPieces(area: Area, picture: { width: number; height: number }, border: SliceBorder): Piece[] {
  const xs = cuts(area.left, area.width, picture.width, border.left, border.right);
  const ys = cuts(area.bottom, area.height, picture.height, border.bottom, border.top);
  return ys.flatMap(([y0, y1, v0, v1]) => xs.map(([x0, x1, u0, u1]) => ({ x0, y0, x1, y1, u0, v0, u1, v1 })));
}

type Cut = [from: number, to: number, textureFrom: number, textureTo: number];

function cuts(start: number, length: number, pictureLength: number, before: number, after: number): Cut[] {
  const shrink = Math.min(1, length / (before + after || 1));
  const end = start + length;
  const first = start + before * shrink;
  const last = end - after * shrink;
  const textureFirst = before / pictureLength;
  const textureLast = 1 - after / pictureLength;
  return [
    [start, first, 0, textureFirst],
    [first, last, textureFirst, textureLast],
    [last, end, textureLast, 1],
  ];
}

/** Whole pictures from the lower left corner on, the last ones cut off. */
export function tiledPieces(area: Area, picture: { width: number; height: number }): Piece[] {
  const columns = tiles(area.left, area.width, picture.width);
  const rows = tiles(area.bottom, area.height, picture.height);
  return rows.flatMap(([y0, y1, v0, v1]) => columns.map(([x0, x1, u0, u1]) => ({ x0, y0, x1, y1, u0, v0, u1, v1 })));
}

function tiles(start: number, length: number, pictureLength: number): Cut[] {
  const size = Math.max(pictureLength, length / MOST_TILES);
  const cut: Cut[] = [];
  for (let at = 0; at < length && size > 0; at += size) {
    const part = Math.min(size, length - at);
    cut.push([start + at, start + at + part, 0, part / size]);
  }
  return cut;
}

/** The filled stretch of a bar from 0 to 1. A negative range runs backwards, from the far end unless a start is given. */
export function filledSpan(start: number, range: number): [from: number, to: number] {
  const from = range < 0 && start === 0 ? 1 : start;
  const ends = [from, from + (range || 0)].map(end => Math.max(0, Math.min(1, end)));
  return [Math.min(...ends), Math.max(...ends)];
}

export function barPiece(area: Area, direction: 'horizontal' | 'vertical', from: number, to: number): Piece {
  const { left, bottom, width, height } = area;
  return direction === 'horizontal'
    ? {
        x0: left + width * from,
        x1: left + width * to,
        y0: bottom,
        y1: bottom + height,
        u0: from,
        u1: to,
        v0: 0,
        v1: 1,
      }
    : {
        x0: left,
        x1: left + width,
        y0: bottom + height * from,
        y1: bottom + height * to,
        u0: 0,
        u1: 1,
        v0: from,
        v1: to,
      };
}

/**
 * A slice of a clock face that reaches to the area's edges, as a fan around the middle: points from 0 to 1 across the
 * area. Starts at the right and runs counter-clockwise; a negative range runs clockwise.
 */
export function radialFan(start: number, range: number): { u: number; v: number }[] {
  const sweep = Math.max(-1, Math.min(1, range || 0));
  if (sweep === 0) return [];
  const from = Math.min(start, start + sweep);
  const to = from + Math.abs(sweep);
  // The corners lie at odd eighths of a turn.
  const turns = [from];
  for (let corner = Math.ceil(from * 4 - 0.5) / 4 + 0.125; corner < to; corner += 0.25)
    if (corner > from) turns.push(corner);
  turns.push(to);
  return [{ u: 0.5, v: 0.5 }, ...turns.map(edgePoint)];
}

function edgePoint(turn: number): { u: number; v: number } {
  const x = Math.cos(turn * Math.PI * 2);
  const y = Math.sin(turn * Math.PI * 2);
  const reach = 0.5 / Math.max(Math.abs(x), Math.abs(y));
  return { u: 0.5 + x * reach, v: 0.5 + y * reach };
}

/** From a place in the picture to the place in its texture, which may hold more than this picture or hold it turned. */
function texturePoint(texture: Texture, u: number, v: number): [number, number] {
  const { x0, y0, x2, y2, x3, y3 } = texture.uvs;
  return [x3 + u * (x2 - x3) + v * (x0 - x3), y3 + u * (y2 - y3) + v * (y0 - y3)];
}

export function fillWithPieces(part: MeshPart, pieces: Piece[]): void {
  part.setQuadCount(pieces.length);
  pieces.forEach((piece, at) => {
    const { x0, y0, x1, y1, u0, v0, u1, v1 } = piece;
    const uv = (u: number, v: number) => texturePoint(part.texture, u, v);
    part.setQuad(at, [x0, y1, ...uv(u0, v1), x1, y1, ...uv(u1, v1), x1, y0, ...uv(u1, v0), x0, y0, ...uv(u0, v0)]);
  });
}

export function fillWithFan(part: MeshPart, area: Area, fan: { u: number; v: number }[]): void {
  const positions = fan.flatMap(({ u, v }) => [area.left + area.width * u, area.bottom + area.height * v]);
  const uvs = fan.flatMap(({ u, v }) => texturePoint(part.texture, u, v));
  const indices: number[] = [];
  for (let at = 1; at + 1 < fan.length; at++) indices.push(0, at, at + 1);
  part.setTriangles(new Float32Array(positions), new Float32Array(uvs), new Uint16Array(indices));
}
