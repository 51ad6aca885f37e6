import { path } from './svg';

/** Plain signs for buttons, as strokes in a square of 48. */
const shapes: Record<string, string> = {
  close: 'M13 13 35 35M35 13 13 35',
  back: 'M29 10 15 24 29 38M16 24h22',
  left: 'M29 11 16 24 29 37',
  right: 'M19 11 32 24 19 37',
  up: 'M11 30 24 17 37 30',
  down: 'M11 18 24 31 37 18',
  plus: 'M24 11v26M11 24h26',
  minus: 'M11 24h26',
  check: 'M11 25 20 34 37 14',
  help: 'M17 18a7 7 0 1 1 10 6.5c-2 1-3 2.500-3 5M24 36.500v.1',
  info: 'M24 22v13M24 13v.1',
  refresh: 'M36 20A13 13 0 1 0 37 27M37 11v9h-9',
  menu: 'M12 15h24M12 24h24M12 33h24',
  play: 'M18 13 35 24 18 35Z',
  pause: 'M18 13v22M30 13v22',
  skip: 'M12 13 24 24 12 35M25 13 37 24 25 35',
  search: 'M32 32l6 6M21 33a12 12 0 1 1 .1 0Z',
  swap: 'M13 18h22l-6-6M35 30H13l6 6',
  edit: 'M12 36l2-8L30 12l6 6L20 34Z',
  lock: 'M14 22h20v15H14ZM18 22v-5a6 6 0 0 1 12 0v5',
};

/** A sign with a dark rim, in a square from the given corner. */
export function glyph(name: string, x: number, y: number, side: number, fill: string, rim?: string): string {
  const d = shapes[name] ?? shapes.help!;
  const scale = side / 48;
  const stroke = (line: string, width: number) => path(d, { line, width, fill: 'none' });
  return `<g transform="translate(${x} ${y}) scale(${scale})">${rim ? stroke(rim, 12) : ''}${stroke(fill, 6.5)}</g>`;
}
