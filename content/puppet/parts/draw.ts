import { color } from '../../paint/palette';
import { path } from '../../paint/svg';

/** Width of the dark line around every piece. */
export const INK = 2.6;
export const ink = color.ink;

/**
 * A limb from its joint at 0, 0 down to the next one. Its line is open at the lower end: it is drawn over the next
 * piece, whose own line closes the outside of the joint at any bend.
 */
export function limb(length: number, upper: number, lower: number, fill: string): string {
  const shape = (grow: number, end: string) => {
    const [top, bottom] = [upper + grow, lower + grow];
    return `M${-bottom} ${length}L${-top} 0A${top} ${top} 0 0 1 ${top} 0L${bottom} ${length}${end}Z`;
  };
  return path(shape(INK, ''), { fill: ink }) + path(shape(0, `A${lower} ${lower} 0 0 1 ${-lower} ${length}`), { fill });
}

/** A closed shape with the dark line around it. */
export const shape = (d: string, fill: string, width = INK): string =>
  path(d, { fill: ink, line: ink, width: width * 2 }) + path(d, { fill });

/** A darker or lighter shade: below 0 towards black, above 0 towards white. */
export function shade(hex: string, amount: number): string {
  const value = Number.parseInt(hex.slice(1), 16);
  const channel = (shift: number) => {
    const from = (value >> shift) & 255;
    return Math.round(from + (amount < 0 ? -from * -amount : (255 - from) * amount));
  };
  return `#${((channel(16) << 16) | (channel(8) << 8) | channel(0)).toString(16).padStart(6, '0')}`;
}

/** What is drawn is seen only inside a shape. The id has to be one of its own in the picture. */
export const clipped = (id: string, d: string, body: string): string =>
  `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${body}</g>`;
