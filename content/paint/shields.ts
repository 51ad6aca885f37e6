import { color, line, type Tone } from './palette';
import { circle, path } from './svg';

/** Outlines of badges in a square of 200. */
const outlines = [
  'M100 8 184 34V98Q184 160 100 194Q16 160 16 98V34Z',
  'M30 14H170Q186 14 186 30V110Q186 150 100 194Q14 150 14 110V30Q14 14 30 14Z',
  'M100 6A94 94 0 1 1 99.900 6Z',
  'M100 6 182 53V147L100 194 18 147V53Z',
];

/** Two-coloured fields of a badge, as shapes of the second colour. */
const fields = [
  'M100 0H200V200H100Z',
  'M0 0H200V70H0Z',
  'M-10 150 150-10 210 50 50 210Z',
  'M66 0H134V200H66Z',
  'M0 0H100V100H0ZM100 100H200V200H100Z',
];

/** A badge's ground without its figure: shape and pattern by number. */
export function shield(number: number, main: Tone, second: Tone): string {
  const outline = outlines[number % outlines.length]!;
  const id = `s${number}`;
  return [
    path(outline, { fill: main.main, line: color.ink, width: line.thick * 2 }),
    `<clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">`,
    path(outline, { fill: main.main }),
    path(fields[number % fields.length]!, { fill: second.main }),
    circle(70, 20, 120, { fill: color.white, opacity: 0.12 }),
    '</g>',
    path(outline, { line: color.white, width: line.normal }),
  ].join('');
}
