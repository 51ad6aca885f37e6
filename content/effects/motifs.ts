/*
 * Draws the motifs that effects are made of and lays them out in one SVG sheet. A motif's position
 * in `names` decides its cell, both for the rectangles in `motifPieces` and for the drawings in
 * `motifSheet`, so the two must keep the same order: shapes first, then icons. The shapes are
 * ready as soon as the module loads, while the icons are fetched when the sheet is made.
 */
import { icon } from '../paint/icon';
import { color } from '../paint/palette';
import { football } from '../paint/stadium/football';
import { circle, ellipse, group, path, rays, star, svg } from '../paint/svg';

/** Side of a motif in the sheet. Each is drawn from -60 to 60. */
const CELL = 160;
const COLUMNS = 8;

const plain = { fill: color.white };
const inked = { fill: color.white, line: color.ink, width: 5 };
/**
 * Used once for the wisp and three times for the flame. The inner tongues are shifted down as they
 * shrink, so that all stand on nearly the same base: 56, then 16 + 0.68 * 56 = 54, then 32 + 0.38
 * * 56 = 53.
 */
const TONGUE =
  'M0 56C-34 56 -46 30 -38 6C-34 14 -28 16 -24 14C-30 -14 -12 -40 8 -56C4 -34 22 -28 26 -10C30 -14 32 -20 32 -26C54 6 46 56 0 56Z';

/**
 * Spaces the given opacities evenly: 1, 0.6, 0 land at 0, 0.5 and 1. It needs at least two, since
 * one would divide by zero. An empty `way` keeps SVG's own direction, left to right or from the
 * middle outwards. All shapes end up in one document, so each `id` must be used only once.
 */
const fading = (id: string, kind: 'linear' | 'radial', way: string, ...alphas: number[]): string =>
  `<${kind}Gradient id="${id}" ${way}>${alphas
    .map((alpha, i) => `<stop offset="${i / (alphas.length - 1)}" stop-color="#fff" stop-opacity="${alpha}"/>`)
    .join('')}</${kind}Gradient>`;

/** Mostly white, to be tinted. What has a direction points to the right. */
const shapes = {
  ball: football(),
  glow: fading('glow', 'radial', '', 1, 0.6, 0) + circle(0, 0, 60, { fill: 'url(#glow)' }),
  ring: circle(0, 0, 53, { line: color.white, width: 8 }),
  rune:
    circle(0, 0, 55, { line: color.white, width: 5 }) +
    circle(0, 0, 44, { line: color.white, width: 2.5 }) +
    path(star(0, 0, 44, 20, 6), { line: color.white, width: 4 }),
  streak:
    fading('tail', 'linear', '', 0, 0.75, 1) +
    path('M-60 0Q20 -56 46 -44Q74 0 46 44Q20 56 -60 0Z', { fill: 'url(#tail)' }),
  pillar:
    fading('beam', 'linear', 'x2="0" y2="1"', 0, 0.55, 0.85) +
    path('M-56 -60H56L44 54Q0 64 -44 54Z', { fill: 'url(#beam)' }),
  rays: fading('rays', 'radial', '', 1, 0.8, 0) + path(rays(0, 0, 60, 10), { fill: 'url(#rays)' }),
  dome:
    fading('dome', 'radial', '', 0.05, 0.12, 0.65) +
    circle(0, 0, 55, { fill: 'url(#dome)', line: color.white, width: 4 }) +
    path('M-38 -22Q-30 -38 -14 -43', { line: color.white, width: 6 }),
  spark: path(star(0, 0, 58, 12, 4), plain),
  star: path(star(0, 3, 54, 27), { ...inked, width: 7 }),
  impact: path(star(0, 0, 56, 30, 9), inked) + path(star(0, 0, 32, 18, 9), { fill: '#000000', opacity: 0.12 }),
  bolt: path('M14 -57L-28 6H-4L-16 57L30 -14H6L26 -57Z', inked),
  arc: path('M-58 4L-38 -18L-26 14L-6 -22L6 20L24 -14L36 10L58 -6', { line: color.white, width: 7 }),
  slash: path('M-22 -57C62 -50 78 40 -26 57C38 26 34 -30 -22 -57Z', plain),
  swirl: path(
    'M2 0C12 -10 20 10 4 17C-18 22 -26 -10 -4 -25C26 -38 50 0 30 30C4 60 -52 40 -52 -6C-50 -34 -30 -50 -8 -54',
    {
      line: color.white,
      width: 9,
    },
  ),
  chevron: path('M-36 -50H0L42 0L0 50H-36L6 0Z', plain),
  shard: path('M0 -56L26 -8L6 56L-24 10Z', inked) + path('M0 -56L26 -8L6 56Z', { fill: '#000000', opacity: 0.14 }),
  smoke: path(
    'M-30 38C-62 38 -64 -4 -38 -8C-44 -40 -6 -52 6 -32C24 -52 56 -30 42 -4C66 6 58 42 28 36C16 54 -20 54 -30 38Z',
    { ...inked, width: 4 },
  ),
  wisp: path(TONGUE, plain),
  flame:
    path(TONGUE, { fill: '#f4512e', line: color.ink, width: 4 }) +
    group('translate(0 16) scale(0.68)', path(TONGUE, { fill: '#ff9838' })) +
    group('translate(0 32) scale(0.38)', path(TONGUE, { fill: '#ffe26b' })),
  wing: path(
    'M54 40C50 -10 0 -50 -56 -50C-54 -32 -44 -24 -32 -20C-42 -8 -26 4 -12 4C-20 18 -2 26 12 22C12 38 34 46 54 40Z',
    inked,
  ),
  crack:
    ellipse(0, 0, 30, 30, { fill: color.ink, opacity: 0.6 }) +
    path(
      'M0 0L24 -12L36 -6L56 -20M0 0L18 24L40 30L46 46M0 0L-10 30L-24 54M0 0L-28 8L-40 0L-58 10M0 0L-16 -26L-12 -40L-28 -54M0 0L10 -30L20 -54',
      {
        line: color.ink,
        width: 5,
      },
    ),
  hole: circle(0, 0, 52, { fill: '#140a24', line: '#b47bff', width: 7 }),
};

/** Animals among them look to the left. */
const icons = {
  heart: 'red-heart',
  banana: 'banana',
  firecracker: 'firecracker',
  shield: 'shield',
  fish: 'tropical-fish',
  wave: 'water-wave',
  glove: 'gloves',
  crown: 'crown',
  coin: 'coin',
  eye: 'eye',
  snowflake: 'snowflake',
  snowman: 'snowman',
  octopus: 'octopus',
  dragon: 'dragon',
  ghost: 'ghost',
  bison: 'bison',
  rhino: 'rhinoceros',
  gorilla: 'gorilla',
  dinosaur: 't-rex',
  tornado: 'tornado',
  notes: 'musical-notes',
  blossom: 'cherry-blossom',
  leaf: 'leaf-fluttering-in-wind',
  card: 'joker',
  devil: 'smiling-face-with-horns',
  grimace: 'squinting-face-with-tongue',
  resolve: 'face-with-steam-from-nose',
  bandage: 'adhesive-bandage',
  drop: 'drop-of-blood',
  rocket: 'rocket',
  rock: 'rock',
  target: 'bullseye',
  dancer: 'woman-dancing',
  drink: 'beverage-box',
  fist: 'oncoming-fist',
  wall: 'brick',
  rainbow: 'rainbow',
  mirrorBall: 'mirror-ball',
  snake: 'snake',
  sword: 'dagger',
  feather: 'feather',
};

export type Motif = keyof typeof shapes | keyof typeof icons;

/** The icons that the sheet takes from the collection. */
export const motifIcons = Object.values(icons);

/**
 * A name may stand in only one of the two objects. In both, it would take two cells, and
 * `motifPieces` would keep only the later one.
 */
const names = [...Object.keys(shapes), ...Object.keys(icons)];
/**
 * Fills the rows from left to right. The heart, number 23, is in column 7 of row 2, counted from
 * 0, so its corner is at 1120, 320.
 */
const cornerOf = (i: number): [number, number] => [(i % COLUMNS) * CELL, Math.floor(i / COLUMNS) * CELL];

/** Where each motif lies in the sheet. */
export const motifPieces = Object.fromEntries(
  names.map((name, i): [string, [number, number, number, number]] => [name, [...cornerOf(i), CELL, CELL]]),
);

/** All that effects are made of, as one picture: however many play, they are drawn together. */
export async function motifSheet(): Promise<string> {
  // `Promise.all` returns the icons in the order asked for, whichever is ready first, so they
  // still match `names`. If one fails, there is no sheet.
  const drawings = [...Object.values(shapes), ...(await Promise.all(motifIcons.map(name => icon(name, 0, 0, 112, 3))))];
  const cells = drawings.map((drawing, i) => {
    const [x, y] = cornerOf(i);
    // Moves the drawing's origin to the middle of its cell. The scale of 160 / 124 makes 120 units
    // about 155 pixels wide, which leaves some 2.6 pixels free on each side towards the
    // neighbours.
    return group(`translate(${x + CELL / 2} ${y + CELL / 2}) scale(${CELL / 124})`, drawing);
  });
  // Rounds up so that a row begun is a row in full: 64 motifs fill eight rows, and one more would
  // add a ninth.
  return svg(COLUMNS * CELL, Math.ceil(names.length / COLUMNS) * CELL, cells.join(''));
}
