/*
 * Draws the furniture of the screens: window frames, top bars, rows, header pictures, empty
 * states, medals and podium steps. Most rules capture a tone's name, resolve it with `toneOf` and
 * pass the colours on, so one drawing serves all tones. Headers also carry their size and icons in
 * the path, while medals and podium steps take their colours from `METALS`.
 */
import { hash } from '../hash';
import { icon } from '../icon';
import { letters } from '../lettering';
import { color, line, type Tone, toneOf, tones } from '../palette';
import type { RuleSet } from '../rules';
import { circle, ellipse, group, path, rays, rect, star, svg } from '../svg';

/** A sheet of paper in a frame of the tone. */
const windowFrame = ({ light, main, dark }: Tone) =>
  svg(
    128,
    128,
    rect(3, 3, 122, 122, 32, { fill: dark, line: color.ink, width: line.thick }) +
      rect(6, 6, 116, 110, 29, { fill: main }) +
      rect(30, 8, 68, 4, 2, { fill: light }) +
      rect(15, 16, 98, 93, 20, { fill: color.cream, line: dark, width: 3 }),
    [48, 48, 48, 48],
  );

/**
 * Bars reach past both sides, which keeps their side outlines out of sight. The shade goes 8 lower
 * than the dark bar and shows as a shadow beneath it.
 */
const topBar = ({ light, main, dark }: Tone) =>
  svg(
    80,
    110,
    rect(-10, 0, 100, 110, 0, { fill: color.shade, opacity: 0.18 }) +
      rect(-10, -10, 100, 112, 0, { fill: dark, line: color.ink }) +
      rect(-10, -10, 100, 102, 0, { fill: main }) +
      rect(-10, 86, 100, 3, 0, { fill: light, opacity: 0.7 }),
    [4, 20, 4, 34],
  );

/**
 * Cream lies under the half transparent light tone to soften it. The outline is a rectangle of its
 * own, so that it keeps its full strength.
 */
const row = ({ light, main }: Tone) =>
  svg(
    72,
    72,
    rect(2, 2, 68, 68, 16, { fill: color.cream }) +
      rect(2, 2, 68, 68, 16, { fill: light, opacity: 0.55 }) +
      rect(2, 2, 68, 68, 16, { line: main, width: 3 }) +
      rect(12, 6, 48, 5, 2.5, { fill: color.white, opacity: 0.8 }),
    [24, 24, 24, 24],
  );

/** Scraps of paper and sparks, the same for the same seed. */
function confetti(seed: string, width: number, height: number): string {
  const fills = [color.white, tones.yellow.light, color.white, tones.pink.light];
  // One scrap for each 40 units of width, so 600 gives 15.
  return Array.from({ length: Math.round(width / 40) }, (_, i) => {
    // Each scrap stays in its own column of 40, which spreads them evenly: with `i` = 3 and a hash
    // ending in 25, x is 3.25 * 40 = 130.
    const x = (i + (hash(`${seed}x${i}`) % 100) / 100) * 40;
    // Keeps to the upper four fifths, above the lawn.
    const y = hash(`${seed}y${i}`) % Math.round(height * 0.8);
    const paint = { fill: fills[i % fills.length], opacity: 0.6 };
    // Every third piece is an upright star; the others are strips, turned by a different angle
    // each.
    const scrap = i % 3 ? rect(-6, -3, 12, 6, 2, paint) : path(star(0, 0, 11, 3.5, 4), paint);
    return group(`translate(${x} ${y}) rotate(${i % 3 ? i * 47 : 0})`, scrap);
  }).join('');
}

/** Up to three things on a lawn in a burst of light. The left half stays calm, for words. */
export async function header(tone: Tone, width: number, height: number, names: string[]): Promise<string> {
  // `none` is dropped before the places are given out, so `a/none/b` puts `b` on the left. Names
  // after the third are ignored.
  const [main, left, right] = names.filter(name => name !== 'none');
  const side = Math.min(height * 0.8, 210);
  // The middle of the main thing. It moves further from the right edge when something must fit
  // beside it: at 700 by 200 the side is 160, and x is 532 with a right thing and 572 without.
  const x = width - side * (right ? 1.05 : 0.8);
  const ground = height - 14;
  // The icon is drawn around the origin so that it turns about its own middle, then raised by half
  // its size to stand on `ground`. A missing name gives an empty string, which `Promise.all`
  // accepts beside promises.
  const thing = (name: string | undefined, shift: number, size: number, angle: number) =>
    name
      ? icon(name, 0, 0, size, 3.5).then(body =>
          group(`translate(${x + shift} ${ground - size / 2}) rotate(${angle})`, body),
        )
      : '';
  // The main thing comes first, so the smaller ones overlap it.
  const things = [
    thing(main, 0, side, 0),
    thing(left, -side * 0.62, side * 0.5, -10),
    thing(right, side * 0.62, side * 0.5, 10),
  ];
  const lawn = `M0 ${height - 22}Q${width * 0.35} ${height - 8} ${width * 0.6} ${height - 36}T${width} ${height - 40}V${height}H0Z`;
  // One shape for three uses, the clip, the background and the border, so that they cannot drift
  // apart.
  const outline = (paint: object) => rect(2, 2, width - 4, height - 4, 18, paint);
  // The border is added after the clipped group closes; inside it, the outer half of its line
  // would be cut away.
  return svg(
    width,
    height,
    `<linearGradient id="g"><stop stop-color="${tone.dark}"/><stop offset=".7" stop-color="${tone.main}"/></linearGradient>` +
      `<clipPath id="c">${outline({ fill: color.white })}</clipPath><g clip-path="url(#c)">` +
      outline({ fill: 'url(#g)' }) +
      path(rays(x, height * 0.55, width, 14), { fill: tone.light, opacity: 0.22 }) +
      circle(x, height * 0.55, side * 0.72, { fill: tone.light, opacity: 0.45 }) +
      confetti(main, width, height) +
      path(lawn, { fill: color.pitchLight, line: color.pitchDark, width: 3 }) +
      ellipse(x, ground - 2, side * 0.85, 9, { fill: color.pitchDark, opacity: 0.45 }) +
      (await Promise.all(things)).join('') +
      `</g>${outline({ line: color.ink })}`,
  );
}

/** A thing that stands alone. */
const empty = async (name: string) =>
  svg(
    260,
    220,
    circle(130, 104, 92, { fill: color.paperDark, opacity: 0.55 }) +
      ellipse(130, 188, 96, 14, { fill: color.sand, opacity: 0.55 }) +
      path(star(34, 56, 14, 4.5, 4) + star(228, 84, 11, 3.5, 4) + star(206, 28, 8, 3, 4), { fill: color.sand }) +
      group('rotate(-7 130 124)', await icon(name, 130, 124, 124, 3)),
  );

/**
 * The keys must cover what the medal and podium patterns admit, 1 to 3, since both painters index
 * without a check.
 */
const METALS: Record<string, Tone> = {
  '1': tones.yellow,
  '2': { light: '#f4f8fc', main: '#c3d0de', dark: '#8496ab' },
  '3': { light: '#f6c79b', main: '#db9256', dark: '#a5602e' },
};

async function medal(place: string): Promise<string> {
  const { light, main, dark } = METALS[place]!;
  return svg(
    72,
    84,
    path('M20 44 11 79 25 73 33 82 38 50ZM52 44 61 79 47 73 39 82 34 50Z', {
      fill: tones.red.main,
      line: color.ink,
      width: 3,
    }) +
      circle(36, 34, 30, { fill: dark, line: color.ink }) +
      circle(36, 32, 25, { fill: main, line: light, width: 3 }) +
      (await letters(place, 36, 33, 36, { lineWidth: 4 })),
  );
}

/** One step of a podium. */
async function step(place: string, height: number): Promise<string> {
  // The number shrinks on low steps: a height of 120 allows the full 52, a height of 100 gives 38.
  // Heights must exceed 62 for it to have a size at all.
  const { light, main, dark } = METALS[place]!;
  return svg(
    200,
    height,
    rect(8, 18, 184, height - 20, 10, { fill: main, line: color.ink }) +
      rect(10, height - 14, 180, 10, 5, { fill: dark }) +
      rect(10, 26, 180, 8, 0, { fill: dark, opacity: 0.6 }) +
      rect(2, 2, 196, 24, 10, { fill: light, line: color.ink }) +
      (await letters(place, 100, 22 + (height - 66) / 2 + 4, Math.min(52, height - 62), { lineWidth: 4 })),
  );
}

/** What gives screens a face of their own. */
export const rules: RuleSet = {
  common: [
    [/^ui\/window\/(\w+)$/, tone => windowFrame(toneOf(tone))],
    [/^ui\/top\/(\w+)$/, tone => topBar(toneOf(tone))],
    [/^ui\/row\/(\w+)$/, tone => row(toneOf(tone))],
    [
      /^ui\/header\/(\w+)\/(\d+)x(\d+)\/([\w/-]+)$/,
      (tone, width, height, icons) => header(toneOf(tone), Number(width), Number(height), icons.split('/')),
    ],
    [/^ui\/empty\/([\w-]+)$/, empty],
    [/^ui\/medal\/([123])$/, medal],
    [/^ui\/podium\/([123])\/(\d+)$/, (place, height) => step(place, Number(height))],
  ],
};
