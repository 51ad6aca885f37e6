import { circle, ellipse, path } from '../../paint/svg';
import type { PuppetLook } from '../look';
import { ink, shade, shape } from './draw';

type Draw = (look: PuppetLook) => string;

const skull = 'M-27 -32C-28 -56 -10 -65 6 -65C26 -65 36 -50 35.4 -32C35 -14 24 -3.4 5 -3.4C-14 -3.4 -26 -14 -27 -32Z';

export const head: Draw = ({ skin }) =>
  shape('M-5 -8H8V4H-5Z', skin) +
  shape(skull, skin) +
  shape('M-17 -34C-26 -38 -29 -28 -25.6 -22.4C-23 -18.6 -17.6 -20 -16.4 -24Z', skin) +
  path('M-17 -34C-15 -30 -15 -26 -16.4 -24L-12 -24V-36Z', { fill: skin }) +
  path('M-22.4 -30Q-19 -30 -20.6 -25', { line: shade(skin, -0.3), width: 1.8 }) +
  path('M-20 -14Q-8 -3.4 8 -4Q22 -4.4 30 -14Q24 -8 8 -8Q-10 -8 -20 -14Z', { fill: shade(skin, -0.12) });

const eye = (x: number, wide: number): string =>
  ellipse(x, -29, wide, 6, { fill: ink }) +
  circle(x + wide * 0.3, -31.6, wide * 0.46, { fill: '#ffffff' }) +
  circle(x - wide * 0.35, -26.4, wide * 0.24, { fill: '#ffffff' });

const plain = eye(5, 4.4) + eye(24, 3.8);

const eyes: string[] = [
  plain,
  plain,
  plain + path('M0 -34.6L-2.6 -36.6M28 -34.6L30 -36.4', { line: ink, width: 1.8 }),
  ellipse(5, -29, 6, 7, { fill: '#ffffff', line: ink, width: 2 }) +
    ellipse(24, -29, 5, 7, { fill: '#ffffff', line: ink, width: 2 }) +
    circle(7, -28.6, 3.2, { fill: ink }) +
    circle(25.6, -28.6, 2.8, { fill: ink }),
  path('M0 -27.6Q5 -34.4 10 -27.6M20 -27.6Q24.4 -34 28.6 -27.6', { line: ink, width: 2.8 }),
];

const brows: ((hair: string) => string)[] = [
  hair => path('M-1 -39.4Q4 -42.6 9.4 -40M20 -40.4Q24.6 -42.6 29 -39.6', { line: hair, width: 3.2 }),
  hair => path('M-1 -41L9.6 -38.4M19.6 -38.4L29 -41', { line: hair, width: 3.6 }),
  hair => path('M0 -39H9M20.4 -39H28.4', { line: hair, width: 4.2 }),
];

const mouths: string[] = [
  path('M9 -15.6Q15.4 -9.6 21.6 -15.6', { line: ink, width: 2.6 }),
  path('M8.6 -16.6H22Q21 -8 15.4 -8Q9.6 -8 8.6 -16.6Z', { fill: '#8f2f2a', line: ink, width: 2.2 }) +
    path('M10.4 -15.4H20.4L20 -13.4H10.8Z', { fill: '#ffffff' }),
  path('M10 -13.6Q16.4 -12 21 -16', { line: ink, width: 2.6 }),
];

/** Eyes, brows, nose and mouth; some wear glasses, a plaster or freckles. */
export const face: Draw = ({ face: seed, skin, hair }) => {
  const of = <T>(list: readonly T[], by: number): T => list[Math.floor(seed / by) % list.length]!;
  const extras = [
    '',
    '',
    '',
    '',
    path('M-4 -20.6l.1 0M0 -18l.1 0M4 -20.6l.1 0M27 -19.6l.1 0M30 -21.6l.1 0', { line: shade(skin, -0.35), width: 2 }),
    path('M-3 -19.4L5 -17', { line: '#fff1cf', width: 5 }) + path('M0 -18.6L2 -17.8', { line: '#d8a868', width: 2 }),
  ];
  return [
    ellipse(-2, -19, 5, 3.2, { fill: '#ff7a6a', opacity: 0.42 }),
    ellipse(29, -19, 3.6, 3, { fill: '#ff7a6a', opacity: 0.42 }),
    of(extras, 12),
    of(eyes, 1),
    of(brows, 4)(shade(hair, -0.15)),
    path('M16.6 -25Q19.6 -22.4 16.4 -21', { line: shade(skin, -0.42), width: 2.2 }),
    of(mouths, 3),
  ].join('');
};
