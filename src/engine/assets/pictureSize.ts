import type { SliceBorder } from './Picture';

export interface PictureFacts {
  width: number;
  height: number;
  border: SliceBorder | null;
}

/** Reads what an SVG says of itself: its size in design units and, as `data-slice="left top right bottom"`, its fixed borders. */
export function readSvgFacts(svg: string): PictureFacts {
  const root = /<svg\b[^>]*>/.exec(svg)?.[0];
  if (!root) throw new Error('The picture is no SVG.');
  const attribute = (name: string) => new RegExp(`\\s${name}="([^"]*)"`).exec(root)?.[1];
  const box = attribute('viewBox')
    ?.trim()
    .split(/[\s,]+/)
    .map(Number);
  const width = Number.parseFloat(attribute('width') ?? '') || box?.[2] || 0;
  const height = Number.parseFloat(attribute('height') ?? '') || box?.[3] || 0;
  if (!(width > 0 && height > 0)) throw new Error('The picture has no size.');
  const slice = attribute('data-slice')
    ?.trim()
    .split(/[\s,]+/)
    .map(Number);
  const border = slice?.length === 4 ? { left: slice[0]!, top: slice[1]!, right: slice[2]!, bottom: slice[3]! } : null;
  return { width, height, border };
}

export function isSvg(bytes: Uint8Array): boolean {
  // '<' or white space at the start: no encoded image begins like this.
  return bytes[0] === 0x3c || bytes[0] === 0x20 || bytes[0] === 0x0a;
}
