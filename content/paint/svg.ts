import { color } from './palette';

/** Borders that keep their size when a picture is stretched: left, top, right, bottom. */
export type Slice = [left: number, top: number, right: number, bottom: number];

/** A whole picture of the given size in design units. */
export function svg(width: number, height: number, body: string, slice?: Slice): string {
  const border = slice ? ` data-slice="${slice.join(' ')}"` : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"${border}>${body}</svg>`;
}

export interface Paint {
  fill?: string;
  line?: string;
  width?: number;
  opacity?: number;
}

function paintOf({ fill = 'none', line, width = 4, opacity }: Paint): string {
  const stroke = line ? ` stroke="${line}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"` : '';
  return `fill="${fill}"${stroke}${opacity === undefined ? '' : ` opacity="${opacity}"`}`;
}

export const rect = (x: number, y: number, width: number, height: number, radius: number, paint: Paint): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" ${paintOf(paint)}/>`;

export const circle = (x: number, y: number, radius: number, paint: Paint): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" ${paintOf(paint)}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, paint: Paint): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" ${paintOf(paint)}/>`;

export const path = (d: string, paint: Paint): string => `<path d="${d}" ${paintOf(paint)}/>`;

export const group = (transform: string, ...body: string[]): string =>
  `<g transform="${transform}">${body.join('')}</g>`;

/** A drawing with one outline around all of it: itself in strokes below, itself on top. */
export const outlined = (body: string, width: number, line: string = color.ink): string =>
  `<g fill="${line}" stroke="${line}" stroke-width="${width * 2}" stroke-linejoin="round">${body}</g>${body}`;

/** The points of a star with `count` tips around a middle. */
export function star(x: number, y: number, outer: number, inner = outer * 0.5, count = 5): string {
  const points = Array.from({ length: count * 2 }, (_, i) => {
    const radius = i % 2 ? inner : outer;
    const angle = (Math.PI * i) / count - Math.PI / 2;
    return `${(x + radius * Math.cos(angle)).toFixed(1)} ${(y + radius * Math.sin(angle)).toFixed(1)}`;
  });
  return `M${points.join('L')}Z`;
}

/** Rays from a middle, as behind a prize. */
export function rays(x: number, y: number, radius: number, count: number): string {
  const step = Math.PI / count;
  const at = (angle: number) =>
    `${(x + radius * Math.cos(angle)).toFixed(1)} ${(y + radius * Math.sin(angle)).toFixed(1)}`;
  return Array.from({ length: count }, (_, i) => `M${x} ${y}L${at(i * 2 * step)}L${at((i * 2 + 1) * step)}Z`).join('');
}
