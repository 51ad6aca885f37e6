import { FIGURE, figure, type Look } from './figure';
import { hash } from './hash';
import { color, type Tone, toneOf, tones } from './palette';
import { circle, group, path, rays, rect, star, svg } from './svg';

/** A picture behind a whole screen; taller than the lowest screens, so that high ones are covered as well. */
const WIDTH = 750;
const HEIGHT = 1670;

const gradient = (id: string, ...stops: [offset: number, fill: string][]) =>
  `<linearGradient id="${id}" x2="0" y2="1">${stops.map(([at, fill]) => `<stop offset="${at}" stop-color="${fill}"/>`).join('')}</linearGradient>`;

const whole = (fill: string) => rect(0, 0, WIDTH, HEIGHT, 0, { fill });

/** Stripes of mown grass from one height down. */
const mown = (top: number, bottom = HEIGHT, rows = 8): string => {
  const step = (bottom - top) / rows;
  return Array.from({ length: rows }, (_, i) =>
    rect(0, top + i * step, WIDTH, step + 1, 0, { fill: i % 2 ? '#46b55c' : '#3fa954' }),
  ).join('');
};

/** Bunting across the screen. */
const bunting = (y: number): string => {
  const flags = [tones.red, tones.yellow, tones.blue, tones.cream, tones.orange].map(tone => tone.main);
  const at = (x: number) => y + 60 - ((x - WIDTH / 2) / (WIDTH / 2)) ** 2 * 60;
  const string = `M0 ${y}Q${WIDTH / 2} ${y + 120} ${WIDTH} ${y}`;
  const triangles = Array.from({ length: 14 }, (_, i) => {
    const x = 14 + i * 52;
    return path(`M${x} ${at(x)}L${x + 40} ${at(x + 40)}L${x + 20} ${at(x + 20) + 46}Z`, {
      fill: flags[i % flags.length]!,
      line: color.ink,
      width: 3,
    });
  });
  return path(string, { line: color.ink, width: 4 }) + triangles.join('');
};

/** Heads of a crowd in rows. */
const crowd = (top: number, rows: number, shade = 0): string =>
  Array.from({ length: rows }, (_, row) =>
    Array.from({ length: 17 }, (_, i) => {
      const seed = hash(`${row} ${i}`);
      const shirt = [tones.red, tones.blue, tones.yellow, tones.cream, tones.orange, tones.purple][seed % 6]!.main;
      const skin = ['#ffdbb4', '#edb98a', '#ae5d29', '#7a4a2e'][(seed >>> 5) % 4]!;
      const x = i * 46 + (row % 2) * 23 + 4;
      const y = top + row * 42 + ((seed >>> 8) % 9);
      return rect(x - 17, y + 10, 34, 40, 14, { fill: shirt }) + circle(x, y, 13, { fill: skin });
    }).join(''),
  ).join('') + (shade ? rect(0, top - 30, WIDTH, rows * 42 + 50, 0, { fill: '#123c2a', opacity: shade }) : '');

const cloud = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${path('M0 40a28 28 0 0 1 20-48a44 44 0 0 1 82-8a34 34 0 0 1 30 56Z', { fill: color.white, opacity: 0.9 })}</g>`;

const floodlight = (x: number, y: number) =>
  path(`M${x} ${y + 60}V${y + 420}`, { line: '#56707c', width: 14 }) +
  rect(x - 60, y, 120, 74, 12, { fill: '#56707c', line: color.ink }) +
  [0, 1, 2]
    .map(
      i =>
        circle(x - 36 + i * 36, y + 22, 12, { fill: '#fff6c0' }) +
        circle(x - 36 + i * 36, y + 52, 12, { fill: '#fff6c0' }),
    )
    .join('');

const goal = (x: number, y: number, width: number, height: number) => {
  const net =
    Array.from({ length: 12 }, (_, i) => `M${x + (i * width) / 11} ${y}V${y + height}`).join('') +
    Array.from({ length: 6 }, (_, i) => `M${x} ${y + (i * height) / 5}H${x + width}`).join('');
  return (
    path(net, { line: '#ffffff88', width: 3 }) +
    path(`M${x} ${y + height}V${y}H${x + width}V${y + height}`, { line: color.ink, width: 20 }) +
    path(`M${x} ${y + height}V${y}H${x + width}V${y + height}`, { line: color.white, width: 12 })
  );
};

/** A pitch seen from above, for line-ups; lines leave a margin. */
const pitchMarkings = (x: number, y: number, width: number, height: number): string => {
  const paint = { line: '#ffffffcc', width: 5 };
  const middle = x + width / 2;
  const box = (w: number, h: number, top: boolean) => rect(middle - w / 2, top ? y : y + height - h, w, h, 0, paint);
  return (
    rect(x, y, width, height, 4, paint) +
    path(`M${x} ${y + height / 2}H${x + width}`, paint) +
    circle(middle, y + height / 2, width * 0.13, paint) +
    circle(middle, y + height / 2, 6, { fill: color.white }) +
    [true, false].map(top => box(width * 0.56, height * 0.15, top) + box(width * 0.26, height * 0.06, top)).join('')
  );
};

const STANDS = 'M-20 520Q375 640 770 520V780H-20Z';

type Kit = Pick<Look, 'shirt' | 'shorts'>;

/** Who stands for the picture, those behind first: the middle of his feet, and his size. These seeds make them smile. */
const teamIn = (kit: Kit): [look: Look, x: number, y: number, scale: number][] => [
  [{ seed: 'keeper43', role: 'keeper', shirt: tones.orange, shorts: color.ink }, 84, 886, 0.5],
  [{ seed: 'back28', role: 'player', ...kit }, 666, 886, 0.5],
  [{ seed: 'wing25', role: 'player', ...kit }, 222, 906, 0.58],
  [{ seed: 'coach31', role: 'coach', shirt: tones.red, shorts: '#33475a' }, 528, 906, 0.58],
  [{ seed: 'captain104', role: 'legend', ...kit }, 375, 930, 0.68],
];

async function teamPhoto(kit: Kit): Promise<string> {
  const [width, height] = FIGURE;
  const people = teamIn(kit).map(async ([look, x, y, scale]) =>
    group(`translate(${x} ${y}) scale(${scale}) translate(${-width / 2} ${-height})`, await figure(look)),
  );
  return (await Promise.all(people)).join('');
}

/** Behind the start screens. The sky is left to the game's name, the grass to buttons and forms. */
const titleScene = async (kit: Kit) =>
  gradient('g', [0, '#2f9be4'], [0.4, '#bfeafa']) +
  whole('url(#g)') +
  path(rays(375, 700, 1000, 14), { fill: color.white, opacity: 0.16 }) +
  cloud(120, 250, 0.9) +
  cloud(470, 100, 0.8) +
  `<clipPath id="stands"><path d="${STANDS}"/></clipPath>` +
  path(STANDS, { fill: '#56707c' }) +
  `<g clip-path="url(#stands)">${crowd(520, 6, 0.3)}</g>` +
  path(STANDS, { line: color.ink, width: 6 }) +
  mown(790) +
  rect(-10, 748, 770, 46, 0, { fill: tones.red.main, line: color.ink, width: 5 }) +
  path('M-10 826H760', { line: '#ffffffcc', width: 6 }) +
  (await teamPhoto(kit));

type Scene = () => string | Promise<string>;

/** Backgrounds by name. */
export const scenes: Record<string, Scene> = {
  /** Calm, for lists and panels. */
  pitch: () =>
    gradient('g', [0, '#2f9450'], [1, '#1f7a41']) +
    whole('url(#g)') +
    Array.from({ length: 9 }, (_, i) => rect(0, i * 190, WIDTH, 95, 0, { fill: '#ffffff', opacity: 0.05 })).join('') +
    circle(375, 835, 210, { line: '#ffffff22', width: 8 }) +
    path('M0 835H750', { line: '#ffffff22', width: 8 }),
  /** Seen from above, for line-ups. */
  field: () => mown(0, HEIGHT, 14) + pitchMarkings(36, 190, 678, 1290),
  stadium: () =>
    gradient('g', [0, '#58b6ea'], [0.4, '#c4ecfa']) +
    whole('url(#g)') +
    cloud(70, 180, 1.1) +
    cloud(520, 260, 0.9) +
    floodlight(90, 300) +
    floodlight(660, 300) +
    path('M-20 620Q375 480 770 620V1010H-20Z', { fill: '#7b8b93', line: color.ink, width: 6 }) +
    crowd(640, 8, 0.12) +
    rect(-10, 968, 770, 50, 0, { fill: tones.red.main, line: color.ink, width: 5 }) +
    bunting(440) +
    mown(1018) +
    path('M-10 1040H760', { line: '#ffffffcc', width: 7 }),
  night: () =>
    gradient('g', [0, '#0e2547'], [0.5, '#2a5a86'], [1, '#123c2a']) +
    whole('url(#g)') +
    Array.from({ length: 40 }, (_, i) =>
      circle(hash(`x${i}`) % WIDTH, hash(`y${i}`) % 620, 1.5 + (i % 3), { fill: color.white, opacity: 0.8 }),
    ).join('') +
    path('M90 340-120 1100H330ZM660 340 420 1100H870Z', { fill: '#fff6c0', opacity: 0.12 }) +
    floodlight(90, 300) +
    floodlight(660, 300) +
    path('M-20 660Q375 540 770 660V1010H-20Z', { fill: '#33475a', line: color.ink, width: 6 }) +
    crowd(680, 7, 0.45) +
    mown(1010) +
    rect(0, 1010, WIDTH, 660, 0, { fill: '#123c2a', opacity: 0.35 }),
  goal: () =>
    gradient('g', [0, '#58b6ea'], [0.35, '#c4ecfa']) +
    whole('url(#g)') +
    crowd(420, 8, 0.1) +
    rect(-10, 748, 770, 60, 0, { fill: tones.blue.main, line: color.ink, width: 5 }) +
    mown(806) +
    goal(105, 560, 540, 300) +
    path('M0 860H750M60 860 -10 1050H760L690 860', { line: '#ffffffcc', width: 6 }),
  locker: () =>
    whole('#d9a468') +
    Array.from(
      { length: 5 },
      (_, i) =>
        rect(i * 150 + 6, 200, 138, 700, 8, { fill: '#b9783f', line: color.ink }) +
        rect(i * 150 + 18, 214, 114, 640, 6, { fill: '#8a5228' }),
    ).join('') +
    rect(0, 900, WIDTH, 60, 0, { fill: '#8a5228', line: color.ink }) +
    rect(0, 960, WIDTH, 710, 0, { fill: '#c9bfae' }) +
    Array.from({ length: 6 }, (_, i) =>
      path(`M${i * 150} 960L${(i - 2.5) * 300 + 375} 1670`, { line: '#a89c88', width: 4 }),
    ).join(''),
  title: () => titleScene({ shirt: tones.blue, shorts: color.white }),
  titleOverseas: () => titleScene({ shirt: tones.yellow, shorts: tones.blue.main }),
};

/** A calm wall of one tone, with slanted bands and the panels of a ball. */
function wallpaper({ main, dark }: Tone): string {
  const bands = Array.from({ length: 12 }, (_, i) => `M0 ${i * 200}l750 -400v90l-750 400Z`).join('');
  const panels = Array.from({ length: 40 }, (_, i) => {
    const line = Math.floor(i / 4);
    return star(50 + (i % 4) * 190 + (line % 2) * 95, 80 + line * 170, 24, 19.5);
  }).join('');
  return (
    gradient('g', [0, main], [0.6, dark]) +
    whole('url(#g)') +
    rect(0, 0, WIDTH, HEIGHT, 0, { fill: color.ink, opacity: 0.22 }) +
    path(bands, { fill: color.white, opacity: 0.05 }) +
    path(panels, { fill: color.white, opacity: 0.07 })
  );
}

/** A scene by its name, or the wall of a tone. */
export async function scene(name: string): Promise<string> {
  return svg(WIDTH, HEIGHT, await (scenes[name]?.() ?? wallpaper(toneOf(name))));
}
