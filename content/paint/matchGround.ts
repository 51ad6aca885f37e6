/*
 * Draws the whole picture of a match as one SVG text: stands with a crowd, striped grass, boards
 * with slogans, chalk lines and a row of spectators at the bottom. `matchGround` picks a theme
 * from the key and joins the layers from far to near, so that later ones cover what earlier ones
 * let run too far. Scattered details come from hashes of fixed names, not from random numbers.
 * Only the boards wait for something, since their lettering is drawn asynchronously.
 */
import { hash } from './hash';
import { letters } from './lettering';
import { color, tones } from './palette';
import { circle, ellipse, group, path, rect, svg } from './svg';

/**
 * The ground of a match, along which its camera moves. The players' 0, 0 is the picture's middle; the touch lines lie 340 above
 * and 410 below it, the goal lines 800 to its sides.
 */
const WIDTH = 2000;
const HEIGHT = 1670;
const LEFT = 200;
const TOP = 495;
const LENGTH = 1600;
const BREADTH = 750;
/** Where the stands end and the grass begins. */
const EDGE = 430;

interface Theme {
  sky: string;
  grass: [light: string, dark: string];
  boards: string;
  /** How much the stands lie in the dark. */
  dusk: number;
}

const themes: Record<string, Theme> = {
  day: { sky: '#8fd6f5', grass: ['#5cc466', '#4fb65b'], boards: tones.red.main, dusk: 0.3 },
  evening: { sky: '#f7b57a', grass: ['#62b45c', '#55a652'], boards: tones.purple.main, dusk: 0.36 },
  night: { sky: '#14305a', grass: ['#3f9e5a', '#37904f'], boards: tones.blue.main, dusk: 0.5 },
  sand: { sky: '#a9e4f7', grass: ['#e9cf8d', '#e0c27a'], boards: tones.green.main, dusk: 0.28 },
  arcade: { sky: '#2b1b52', grass: ['#5a48c8', '#5040b8'], boards: tones.pink.main, dusk: 0.3 },
};

const byKey: Record<string, keyof typeof themes> = { 1: 'day', 2: 'night', 3: 'evening', 6: 'sand' };
/**
 * A key without an entry still gets a theme: '2' gives night, '4' gives day, and a name that
 * contains `dianwan` gives arcade.
 */
const themeOf = (key: string): Theme => themes[byKey[key] ?? (/dianwan/.test(key) ? 'arcade' : 'day')]!;

const shirts = [tones.red, tones.blue, tones.yellow, tones.cream, tones.orange, tones.purple].map(tone => tone.main);
const skins = ['#ffdbb4', '#edb98a', '#ae5d29', '#7a4a2e'];
const SEAT = 46;
const BLOCK = 16;

/** A block of the crowd, set side by side: the more there is to draw, the later a match begins. */
const crowd = (rows: number): string =>
  Array.from({ length: rows }, (_, row) =>
    Array.from({ length: BLOCK }, (_, i) => {
      // One hash serves all choices of a seat, by its remainders and its shifted bits. The
      // divisors 6 and 4 must match the lengths of `shirts` and `skins`, and the hash must not be
      // negative, or a lookup finds nothing.
      const seed = hash(`seat ${row} ${i}`);
      // Odd rows move by half a seat, 23, so that heads show between those of the row before.
      const x = i * SEAT + (row % 2) * (SEAT / 2);
      const y = row * 40 + (seed % 9);
      const arm =
        (seed >>> 9) % 5 === 0
          ? path(`M${x + 14} ${y + 18}L${x + 21} ${y - 16}`, { line: skins[seed % 4]!, width: 8 })
          : '';
      return (
        arm +
        rect(x - 17, y + 10, 34, 42, 14, { fill: shirts[seed % 6]! }) +
        circle(x, y, 13, { fill: skins[(seed >>> 5) % 4]! })
      );
    }).join(''),
  ).join('');

const stands = ({ sky, dusk }: Theme): string => {
  // A block is 736 wide. Starting one seat to the left, at -46, keeps the shifted rows from
  // leaving a gap at the picture's edge.
  const blocks = Array.from(
    { length: Math.ceil(WIDTH / (SEAT * BLOCK)) + 1 },
    (_, i) => `<use href="#c" x="${i * SEAT * BLOCK - SEAT}" y="0"/>`,
  );
  const lamps = [250, 750, 1250, 1750].map(
    x =>
      rect(x - 74, 14, 148, 56, 12, { fill: '#56707c', line: color.ink }) +
      [-48, -16, 16, 48].map(at => circle(x + at, 42, 12, { fill: '#fff6c0' })).join(''),
  );
  // The grey wall runs down to 526 and relies on the grass to cover it from `EDGE` on. The seven
  // rows of the crowd end at 128 + 248 + 52 = 428 at the latest, just above 430. The dusk lies
  // over the crowd but under the roof's edge and the lamps, which stay bright.
  return (
    rect(0, 0, WIDTH, EDGE, 0, { fill: sky }) +
    rect(0, 96, WIDTH, EDGE, 0, { fill: '#6d7a84' }) +
    `<defs><g id="c">${crowd(7)}</g></defs>${group('translate(0 128)', ...blocks)}` +
    rect(0, 96, WIDTH, EDGE - 96, 0, { fill: color.night, opacity: dusk }) +
    rect(-10, 84, WIDTH + 20, 22, 0, { fill: '#e9e5de', line: color.ink }) +
    lamps.join('')
  );
};

const slogans = ['绿茵俱乐部', '加油', '冠军之路', '全力以赴', '为梦想而战'];

/** Boards with slogans along the far touch line. */
async function boards(fill: string): Promise<string> {
  const count = 8;
  const width = WIDTH / count;
  // Eight boards of 250 share five slogans, so the sixth board begins the list again.
  const drawn = Array.from({ length: count }, async (_, i) => {
    const paint = i % 2 ? { fill: color.white, text: fill } : { fill, text: color.white };
    return (
      rect(i * width, EDGE - 34, width, 56, 4, { fill: paint.fill, line: color.ink }) +
      (await letters(slogans[i % slogans.length]!, (i + 0.5) * width, EDGE - 6, 32, { fill: paint.text, lineWidth: 0 }))
    );
  });
  // `Promise.all` keeps the boards in order, whichever lettering is ready first.
  return (await Promise.all(drawn)).join('');
}

const lines = (): string => {
  const paint = { line: '#ffffffd8', width: 6 };
  // 495 + 375 = 870, which is 35 below the middle of the picture.
  const middle = TOP + BREADTH / 2;
  const box = (depth: number, breadth: number, left: boolean) =>
    rect(left ? LEFT : LEFT + LENGTH - depth, middle - breadth / 2, depth, breadth, 0, paint);
  const half = (left: boolean) => {
    // Measures from either goal line into the pitch, so one drawing serves both ends: 190 becomes
    // 390 on the left and 1610 on the right.
    const x = (from: number) => (left ? LEFT + from : LEFT + LENGTH - from);
    return (
      box(250, 440, left) +
      box(95, 250, left) +
      circle(x(190), middle, 6, { fill: color.white }) +
      path(`M${x(250)} ${middle - 78}Q${x(320)} ${middle} ${x(250)} ${middle + 78}`, paint)
    );
  };
  return (
    rect(LEFT, TOP, LENGTH, BREADTH, 0, paint) +
    path(`M${WIDTH / 2} ${TOP}v${BREADTH}`, paint) +
    ellipse(WIDTH / 2, middle, 150, 120, paint) +
    circle(WIDTH / 2, middle, 8, { fill: color.white }) +
    half(true) +
    half(false)
  );
};

/** Those who sit nearest are seen from behind. */
const nearFans = (): string =>
  rect(0, 1420, WIDTH, 40, 0, { fill: '#e9e5de', line: color.ink }) +
  rect(0, 1456, WIDTH, 220, 0, { fill: color.night }) +
  Array.from({ length: 34 }, (_, i) => {
    // The last of the 34 stands at 2023, so the row has no gap at the right edge.
    const x = i * 61 + 10;
    const y = 1500 + (hash(`fan ${i}`) % 18);
    // A body ends at 1700 or lower, below the picture's 1670, so its rounded foot is never seen.
    return circle(x, y, 25, { fill: '#1b5138' }) + rect(x - 34, y + 20, 68, 180, 26, { fill: '#1b5138' });
  }).join('');

/** `key` is a number of the match record, or the name of a ground that the player has chosen. */
export async function matchGround(key: string): Promise<string> {
  const theme = themeOf(key);
  // Stripes of 100 put both goal lines, at 200 and 1800, on the border between two stripes.
  const stripe = LENGTH / 16;
  // Each stripe is one unit too wide, so that no seam shows between neighbours.
  const grass = Array.from({ length: WIDTH / stripe }, (_, i) =>
    rect(i * stripe, EDGE, stripe + 1, HEIGHT - EDGE, 0, { fill: theme.grass[i % 2]! }),
  );
  // The order matters: the boards reach from 396 to 452 and would lose their lower part if the
  // grass came after them.
  const parts = [stands(theme), ...grass, await boards(theme.boards), lines(), nearFans()];
  return svg(WIDTH, HEIGHT, parts.join(''));
}
