/*
 * Draws the pieces of a puppet's body as SVG text in the colours of a look. Each painter joins its
 * layers in order, and later ones cover earlier ones, so the order of the terms matters. limb and
 * shape bring the dark outline with them, while plain paths add bands, folds and highlights on
 * top. Limbs start at their joint at 0, 0 and run down along growing y.
 */
import { circle, ellipse, path } from '../../paint/svg';
import type { PuppetLook } from '../look';
import { clipped, ink, limb, shade, shape } from './draw';

type Draw = (look: PuppetLook) => string;

/**
 * Half the width of a limb without its outline: an arm is 8.8 wide, or 14 with INK on both sides.
 */
const ARM = 4.4;
const LEG = 6;

/**
 * Palm, then thumb; the last path has no outline and lays skin over the line between them, so that
 * they look like one hand.
 */
export const hand: Draw = ({ skin }) =>
  shape('M-4.6 -1Q-6.2 7 -0.5 8.6Q5.6 9 5.4 2.6L4.6 -1Z', skin) +
  shape('M3.2 1.4Q7.6 1 7.2 4.6Q5.6 6.4 3.4 5Z', skin, 1.6) +
  path('M2.6 0.6L4.4 5.4L1 5Z', { fill: skin });

/**
 * Starts as wide as upperArm ends, so the elbow has no step.
 */
export const foreArm: Draw = ({ skin }) => limb(11, ARM, ARM - 0.4, skin);
export const upperArm: Draw = ({ skin }) => limb(12, ARM + 0.2, ARM, skin);

export const lowerSleeve: Draw = ({ shirt, trim }) =>
  limb(9, ARM + 0.8, ARM + 0.8, shirt) + shape('M-5.4 8.4H5.4V11.4H-5.4Z', trim, 1.2);

const shortSleeve = 'M-6.4 -1.6Q-6 -7.6 0 -7.6Q6 -7.6 6.4 -1.6L7.4 8Q0 10.4 -7.4 8Z';

/**
 * The band closes with the same corner and curve as shortSleeve, so a new lower edge has to be
 * changed in both.
 */
export const sleeve: Draw = ({ shirt, trim }) =>
  shape(shortSleeve, shirt) + path('M-7.2 5.4Q0 8 7.2 5.4L7.4 8Q0 10.4 -7.4 8Z', { fill: trim });

/** Down to the elbow, for shirts with a lower sleeve. */
export const longSleeve: Draw = ({ shirt }) => limb(12, ARM + 1.8, ARM + 0.9, shirt);

const boot = 'M-5.6 -4.4L4.4 -4.4Q6 0.4 12.6 0.8Q19 1.6 18.8 7.4H-7Q-8 0 -5.6 -4.4Z';

/**
 * The boot covers the lower end of the sock, and the sole, laces and highlight go on top of the
 * boot.
 */
export const foot: Draw = ({ shoes, socks }) =>
  shape('M-5 -12.4Q0 -11 5 -12.4L4.6 -2H-4.8Z', socks) +
  path('M-5 -9.4Q0 -8 5 -9.4', { line: shade(socks, -0.25), width: 1.8 }) +
  shape(boot, shoes) +
  path('M-7 4.8H18.6L18.8 7.4H-7Z', { fill: shade(shoes, -0.35) }) +
  path('M5.6 1L8 -1.2M8.6 2L10.8 0', { line: '#ffffff', width: 1.5 }) +
  path('M-4.4 -2.4Q-5.8 0.4 -5.4 3', { line: shade(shoes, 0.5), width: 1.6 });

export const shin: Draw = ({ skin }) => limb(15, LEG - 0.2, LEG - 1, skin);

export const trouserShin: Draw = ({ shorts }) =>
  limb(13, LEG, LEG, shorts) + path('M-6 11.6Q0 13.6 6 11.6', { line: shade(shorts, -0.3), width: 1.6 });

/** Shorts down to the knee, whose skin belongs to the shin. */
export const thigh: Draw = ({ shorts }) =>
  shape('M-7.4 -3Q-7 -7.6 0 -7.6Q7 -7.6 7.4 -3L8.4 11.6Q0 14.4 -8.4 11.6Z', shorts) +
  path('M-8.1 9L-8.4 11.6Q0 14.4 8.4 11.6L8.1 9Q0 11.6 -8.1 9Z', { fill: shade(shorts, -0.16) });

export const trouserThigh: Draw = ({ shorts }) => limb(16, LEG + 1.6, LEG + 0.6, shorts);

const seat = 'M-13 -9H13.4L14 1Q9 8 2.6 4.4H-1.4Q-8 8 -13.4 1Z';

/**
 * The ink comes from a box that ends near y -1, while the seat reaches further down without a line
 * of its own, so no dark seam parts the shorts from the thighs.
 */
export const hips: Draw = ({ shorts }) =>
  path('M-13 -9H13.4L14.2 -1H-13.8Z', { fill: ink, line: ink, width: 5.2 }) + path(seat, { fill: shorts });

/**
 * The folds run down into the hem, so the trim is drawn after them to cover their ends.
 */
export const skirt: Draw = ({ shorts, trim }) =>
  shape('M-13 -8H13.4L20 13Q0 19 -20 13Z', shorts) +
  path('M-6 -5L-9 14M1 -5V16M8 -5L11 14', { line: shade(shorts, -0.25), width: 1.6 }) +
  path('M-19.4 10.6Q0 16.6 19.4 10.6L20 13Q0 19 -20 13Z', { fill: trim });

/**
 * Serves both as the outline of the shirt and as its clip, which lets the patterns run past the
 * edges.
 */
const chest = 'M-11.6 4.6Q-13.6 -12 -14.2 -22Q-14 -30.6 -4 -31.4H7Q15 -30.8 14.8 -22Q14.4 -10 12.8 4.6Q0 8 -11.6 4.6Z';

/** What is printed on shirts. */
const patterns: ((trim: string) => string)[] = [
  () => '',
  trim => [-11, -1, 9].map(x => path(`M${x} -34L${x + 0.6} 10`, { line: trim, width: 4 })).join(''),
  trim => path('M-16 -14H18V-7H-16Z', { fill: trim }),
  trim => path('M-20 -26L10 10H20L-10 -36Z', { fill: trim }),
  trim => path('M1 -36H20V12H1Z', { fill: trim }),
];

/**
 * The remainder lets any whole number from 0 up choose a pattern: 7 gives entry 2, the band across
 * the chest. Side shade and collar follow the pattern within the clip so that it cannot cover
 * them; the neckline comes last, outside the clip.
 */
export const torso: Draw = ({ shirt, trim, pattern }) =>
  shape(chest, shirt) +
  clipped(
    'chest',
    chest,
    patterns[pattern % patterns.length]!(trim) +
      path('M-16 -34H-8.6Q-10.4 -12 -7.6 10H-16Z', { fill: '#000000', opacity: 0.1 }) +
      path('M-4 -33Q2.6 -23 10 -33Z', { fill: trim, line: trim, width: 3.4 }),
  ) +
  path('M-2.6 -31.4Q3 -25.6 8.4 -31.4Z', { fill: shade('#e0a878', -0.1) });

const fist = 'M-6.4 -2Q-9 8.6 -1 11Q8.4 11.4 8 3L6.4 -2Z';
const palm =
  'M-6 -2.4Q-9.6 5 -7.4 12.4Q-5.6 14.6 -3.8 12.2Q-2.4 17 0.4 16Q2.2 17 3.6 12.4Q6.4 14 7.4 11Q8 8 8 5Q13 2 11 -0.8Q8.6 -2.6 6.4 1L5.8 -2.4Z';

/** Keepers' gloves: closed and spread. */
export const glove: Draw = ({ trim }) =>
  shape(fist, trim) +
  path('M-6.6 -0.6H6.8', { line: ink, width: 1.8 }) +
  ellipse(0.6, 5.6, 3, 2.6, { fill: '#ffffff', opacity: 0.55 });
/**
 * Its wrist line lies at y -0.6 as on the closed glove, so the cuff stays in place when the hand
 * spreads.
 */
export const openGlove: Draw = ({ trim }) =>
  shape(palm, trim) +
  path('M-6.4 -0.6H6.2', { line: ink, width: 1.8 }) +
  circle(0.4, 6, 3.2, { fill: '#ffffff', opacity: 0.55 });
