import { circle, ellipse, group, path } from '../../paint/svg';
import type { PuppetLook } from '../look';
import { INK, ink, shade, shape } from './draw';

const drop = (x: number, y: number, size: number): string =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    shape('M0 -7C5 0 6 3 4.6 6A5.6 5.6 0 0 1 -4.6 6C-6 3 -5 0 0 -7Z', '#7fd0f7', 2),
  );

const sign = (d: string, fill: string): string =>
  path(d, { line: ink, width: 12 }) + path(d, { line: fill, width: 6.4 });

const spark = 'M0 -20L5 -6L19 -6L8 3L12 17L0 9L-12 17L-8 3L-19 -6L-5 -6Z';

/** Signs above the head. */
export const symbols = {
  question: () => sign('M-8 -9C-8 -20 10 -20 9 -8C8 -1 0 -1 0 6M0 16.6v.2', '#ffc93c'),
  surprise: () => sign('M-8 -18L-6 3M-5 13v.2M8 -18L6 3M5 13v.2', '#f0594a'),
  anger: () => sign('M-5 -16Q-4 -6 -16 -5M5 -16Q4 -6 16 -5M-5 16Q-4 6 -16 5M5 16Q4 6 16 5', '#f0594a'),
  heart: () =>
    shape('M0 16C-30 -4 -14 -24 0 -10C14 -24 30 -4 0 16Z', '#f66c8c') +
    path('M-10 -8Q-8 -12 -4 -11', { line: '#ffffff', width: 3 }),
  note: () =>
    sign('M-8 12V-12L10 -16V8', '#6a5be0') +
    ellipse(-11, 12, 6, 5, { fill: '#6a5be0', line: ink, width: INK }) +
    ellipse(7, 8, 6, 5, { fill: '#6a5be0', line: ink, width: INK }),
  spark: () => shape(spark, '#ffd23f') + path('M-4 -4L0 -12', { line: '#ffffff', width: 3 }),
} satisfies Record<string, () => string>;

export const tears = (): string => drop(-4, -14, 1) + drop(28, -15, 0.9) + drop(-13, -26, 0.6) + drop(37, -28, 0.55);
export const sweat = (): string => drop(-29, -58, 1.1) + drop(-35, -44, 0.7);

export const ball = (): string =>
  circle(0, 0, 12 + INK, { fill: ink }) +
  circle(0, 0, 12, { fill: '#ffffff' }) +
  path('M0 -5L4.8 -1.5L3 4H-3L-4.8 -1.5Z', { fill: ink }) +
  path('M0 -5V-12M4.8 -1.5L11 -4M3 4L7 9.6M-3 4L-7 9.6M-4.8 -1.5L-11 -4', { line: ink, width: 1.8 }) +
  path('M-5 -11L0 -8.6L5 -11M11.4 -4L9 1L11 5M-11.4 -4L-9 1L-11 5M-5 10L0 9L5 10', { line: ink, width: 2.4 });

/** Held in the near hand, whose palm is at 0, 5. */
export const hammer = (): string =>
  shape('M-2 2H34V7H-2Z', '#c98a4b', 2.2) +
  shape('M30 -8H44V17H30Z', '#9aa4b2', 2.2) +
  path('M33 -5V14', { line: '#d4dbe4', width: 3 });

export const mower = (): string =>
  group(
    'rotate(98)',
    shape('M0 2H50V7H0Z', '#c98a4b', 2.2) +
      shape('M46 -12H62V20H46Z', '#f0594a', 2.2) +
      shape('M60 -10L68 -6L60 -2L68 2L60 6L68 10L60 16Z', '#d4dbe4', 1.8),
  );

/** Stands level on the raised far hand. */
export const tray = (): string =>
  group(
    'rotate(158) translate(0 -16)',
    shape('M-22 6H22L18 11H-18Z', '#d4dbe4', 2.2) +
      shape('M-13 -9H-2V6H-13Z', '#ffffff', 2) +
      shape('M4 -5H15V6H4Z', '#ffc93c', 2) +
      path('M-9 -14Q-5 -17 -8 -21', { line: '#ffffff', width: 2.4 }),
  );

export const cartBody = ({ shirt, trim }: PuppetLook): string =>
  shape('M-66 -30Q-64 -44 -44 -42L-30 -26H16L30 -38Q58 -38 66 -22Q70 -12 62 -8H-58Q-68 -12 -66 -30Z', shirt) +
  path('M-60 -20H62', { line: trim, width: 5 }) +
  path('M38 -32Q52 -31 58 -24', { line: shade(shirt, 0.5), width: 4 }) +
  circle(58, -20, 5, { fill: '#fff1a8', line: ink, width: INK });

export const cartBack = ({ shirt }: PuppetLook): string =>
  shape('M-62 -34H52Q60 -30 60 -18H-62Z', shade(shirt, -0.35)) + shape('M20 -58L28 -34H22L14 -56Z', '#4a4a5a', 2);

export const wheel = ({ trim }: PuppetLook): string =>
  circle(0, 0, 16, { fill: ink }) +
  circle(0, 0, 9, { fill: trim }) +
  path('M0 -8V8M-8 0H8', { line: shade(trim, -0.35), width: 2.4 }) +
  circle(0, 0, 3, { fill: ink });

export const cartSeat = ({ trim }: PuppetLook): string =>
  shape('M-24 -46Q-12 -50 -10 -40L-6 -16H18V-8H-18Q-24 -24 -24 -46Z', shade(trim, -0.15));

const leg = (x: number, y: number, bend: number): string =>
  path(`M${x} ${y}L${x + bend} ${y + 20}L${x} -4`, { line: ink, width: 15 }) +
  path(`M${x} ${y}L${x + bend} ${y + 20}L${x} -4`, { line: '#fff6e8', width: 9.6 }) +
  shape(`M${x - 6} -5H${x + 6}L${x + 7} 0H${x - 7}Z`, '#ffc93c', 2.2);

/** White, with wings, standing on its hooves at 0. */
export const horse = (): string =>
  shape('M-52 -56C-84 -58 -84 -26 -74 -14C-68 -26 -62 -34 -48 -40Z', '#ffb35c') +
  [leg(-38, -34, -4), leg(34, -34, 4)].join('') +
  shape(
    'M-52 -52C-44 -66 18 -62 30 -70C34 -96 50 -112 62 -108L66 -116L71 -106C84 -100 88 -86 84 -78C78 -72 66 -76 62 -78C58 -60 52 -34 36 -28H-40C-58 -30 -58 -44 -52 -52Z',
    '#fffaf0',
  ) +
  [leg(-26, -32, 4), leg(22, -32, -4)].join('') +
  path('M-44 -44C-30 -32 20 -32 40 -44V-34Q0 -22 -44 -34Z', { fill: '#fffaf0' }) +
  shape('M56 -110C36 -112 24 -84 26 -66C36 -66 40 -74 44 -84C48 -94 54 -100 62 -104Z', '#ffb35c') +
  circle(71, -92, 3.2, { fill: ink }) +
  path('M78 -80Q75 -78 73 -80', { line: ink, width: 2 }) +
  shape(
    'M-16 -46C-34 -62 -62 -96 -84 -92C-78 -78 -74 -76 -70 -74C-72 -66 -62 -62 -58 -62C-56 -52 -40 -40 -16 -40Z',
    '#d8f1ff',
  );
