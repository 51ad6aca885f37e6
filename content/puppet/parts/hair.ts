import { circle, path } from '../../paint/svg';
import type { PuppetLook } from '../look';
import { shade, shape } from './draw';

type Style = (hair: string) => string;

const gloss = (hair: string, d: string): string => path(d, { line: shade(hair, 0.32), width: 3 });

/** From the neck's joint, over the head. */
const styles: Style[] = [
  // Short and parted
  hair =>
    shape(
      'M-20 -33C-34 -40 -32 -68 -6 -71C14 -76 36 -68 37 -44C32 -46 30 -52 26 -55C16 -46 0 -48 -6 -53C-8 -46 -14 -44 -15 -36Z',
      hair,
    ) + gloss(hair, 'M-18 -56Q-12 -64 0 -65'),
  // Spikes
  hair =>
    shape(
      'M-19 -32L-32 -38L-26 -46L-37 -56L-25 -60L-28 -74L-13 -70L-8 -84L3 -73L14 -84L18 -71L32 -74L30 -62L40 -54L34 -44L28 -53L20 -46L13 -54L4 -46L-3 -54L-10 -44L-13 -36Z',
      hair,
    ) + gloss(hair, 'M-16 -58L-10 -64M-2 -66L4 -62'),
  // Curls
  hair => {
    const curls: [number, number, number][] = [
      [-24, -40, 8],
      [-27, -53, 9],
      [-18, -65, 10],
      [-4, -71, 11],
      [12, -71, 11],
      [26, -64, 10],
      [33, -51, 7],
      [20, -57, 8],
      [4, -57, 9],
      [-11, -54, 9],
    ];
    const all = (grow: number, fill: string) => curls.map(([x, y, r]) => circle(x, y, r + grow, { fill })).join('');
    return (
      all(2.6, '#3b2417') +
      all(0, hair) +
      gloss(hair, 'M-19 -66Q-15 -70 -12 -68M-4 -73Q2 -77 6 -73M14 -73Q19 -76 22 -71')
    );
  },
  // Shaved sides with a high front
  hair =>
    path('M-26 -34C-27 -52 -16 -60 -8 -62L-8 -46L-16 -34Z', { fill: hair, opacity: 0.45 }) +
    shape('M-20 -54C-24 -72 -2 -78 10 -76C26 -86 42 -72 36 -54C28 -60 22 -56 14 -57C4 -55 -8 -58 -20 -54Z', hair) +
    gloss(hair, 'M-8 -67Q6 -72 20 -70'),
  // Long, with a band
  hair =>
    shape(
      'M-16 -33C-14 -20 -18 -8 -30 -4C-40 -14 -36 -30 -34 -44C-32 -66 -12 -74 6 -72C28 -72 38 -58 37 -42C30 -48 26 -54 20 -57C8 -50 -6 -50 -12 -52C-14 -44 -15 -40 -16 -33Z',
      hair,
    ) +
    path('M-31 -48C-18 -56 18 -60 36 -50', { line: '#3b2417', width: 8 }) +
    path('M-31 -48C-18 -56 18 -60 36 -50', { line: '#ffffff', width: 4 }) +
    gloss(hair, 'M-18 -62Q-8 -68 4 -67'),
  // Round fringe
  hair =>
    shape('M-18 -28C-34 -32 -36 -70 2 -72C36 -72 40 -48 36 -40C30 -46 12 -48 -2 -45C-10 -44 -14 -38 -14 -28Z', hair) +
    gloss(hair, 'M-20 -54Q-12 -65 4 -65'),
  // Pony tail
  hair =>
    shape('M-26 -58C-44 -66 -56 -50 -46 -28C-44 -36 -36 -40 -24 -44Z', hair) +
    shape(
      'M-18 -34C-32 -40 -32 -70 2 -71C32 -72 40 -52 36 -42C30 -48 26 -54 20 -58C10 -48 -4 -48 -10 -52C-12 -44 -14 -40 -18 -34Z',
      hair,
    ) +
    path('M-28 -60L-24 -46', { line: '#f0594a', width: 5 }) +
    gloss(hair, 'M-14 -60Q-6 -66 6 -65'),
  // Quite bald
  hair =>
    path('M-26 -36C-27 -46 -24 -52 -20 -56L-17 -38Z', { fill: hair, opacity: 0.35 }) +
    path('M-2 -56Q4 -60 12 -60', { line: '#ffffff', width: 3.4, opacity: 0.6 }),
];

export const hair = (look: PuppetLook): string => styles[look.hairStyle % styles.length]!(look.hair);
