import { hash } from '../hash';
import { letters } from '../lettering';
import { color, tones } from '../palette';
import { circle, path, rect } from '../svg';
import type { Theme } from './themes';

const SEAT = 40;
const ROW = 36;
const SEATS_A_BLOCK = 7;
/** A block with the steps beside it. */
const BLOCK = SEAT * SEATS_A_BLOCK + 44;
const ROWS = 8;
const BOARD = 56;
const CONCRETE = '#8794a0';

const skins = ['#ffdbb4', '#edb98a', '#ae5d29', '#7a4a2e'];
const hairs = ['#33251f', '#7a4a2a', '#e0a84a', '#2a2a35'];
/** The colours of the supporters at the two ends, and of those between them. */
const followings = [
  [tones.blue.main, tones.blue.dark, tones.cream.main, tones.blue.main],
  [tones.yellow.main, tones.purple.main, tones.cream.main, tones.orange.main, tones.green.main],
  [tones.red.main, tones.red.dark, tones.cream.main, tones.red.main],
];
const slogans = ['绿茵俱乐部', '加油', '冠军之路', '全力以赴', '为梦想而战'];

function fan(x: number, y: number, seed: number, shirts: string[]): string {
  const skin = skins[(seed >>> 5) % skins.length]!;
  const shirt = shirts[seed % shirts.length]!;
  const arms = path(`M${x - 12} ${y + 16}l-7 -30M${x + 12} ${y + 16}l7 -30`, { line: skin, width: 7 });
  const scarf = rect(x - 23, y - 24, 46, 10, 2, { fill: shirt });
  return [
    [arms, arms + scarf][(seed >>> 9) % 9] ?? '',
    rect(x - 15, y + 9, 30, 36, 12, { fill: shirt }),
    circle(x, y - 2, 12, { fill: hairs[(seed >>> 13) % hairs.length]! }),
    circle(x, y + 2, 10.5, { fill: skin }),
    path(`M${x - 4} ${y + 1}h.1M${x + 4} ${y + 1}h.1`, { line: color.ink, width: 3 }),
  ].join('');
}

/** One block, which is set side by side: the more there is to draw, the later a match begins. */
const block = (shirts: string[], id: number): string =>
  Array.from({ length: ROWS }, (_, row) => {
    const step = rect(0, row * ROW + 22, BLOCK + 1, 7, 0, { fill: color.ink, opacity: 0.22 });
    const fans = Array.from({ length: SEATS_A_BLOCK }, (_, seat) => {
      const seed = hash(`seat ${id} ${row} ${seat}`);
      return fan(36 + seat * SEAT + (row % 2) * 12, row * ROW + (seed % 7), seed, shirts);
    });
    return step + fans.join('');
  }).join('');

const floodlight = (x: number, y: number): string =>
  rect(x - 7, y + 50, 14, 40, 0, { fill: '#56707c' }) +
  circle(x, y + 28, 92, { fill: '#fff6c0', opacity: 0.2 }) +
  rect(x - 74, y, 148, 56, 12, { fill: '#56707c', line: color.ink }) +
  [-48, -16, 16, 48].map(at => circle(x + at, y + 28, 12, { fill: '#fff6c0' })).join('');

/** Boards with slogans, standing on a line. */
export async function boards(fill: string, width: number, foot: number): Promise<string> {
  const count = 8;
  const each = width / count;
  const drawn = Array.from({ length: count }, async (_, i) => {
    const [back, text] = i % 2 ? [color.white, fill] : [fill, color.white];
    const left = i * each - width / 2;
    return (
      rect(left, foot - BOARD, each, BOARD, 4, { fill: back, line: color.ink }) +
      (await letters(slogans[i % slogans.length]!, left + each / 2, foot - BOARD / 2, 32, { fill: text, lineWidth: 0 }))
    );
  });
  return (
    rect(-width / 2, foot, width, 10, 0, { fill: color.night, opacity: 0.2 }) + (await Promise.all(drawn)).join('')
  );
}

/** The stand beyond the pitch, from the sky at `top` down to `foot`. */
export function farStand({ sky, dusk }: Theme, width: number, top: number, foot: number): string {
  const left = -width / 2;
  const roof = foot - BOARD - ROWS * ROW - 14;
  const count = Math.ceil(width / BLOCK);
  const blocks = Array.from({ length: count }, (_, i) => {
    const following = Math.round((i / (count - 1)) * (followings.length - 1));
    return `<use href="#b${following}" x="${(i - count / 2) * BLOCK}" y="${roof + 38}"/>`;
  });
  return [
    rect(left, top, width, foot - top, 0, { fill: sky }),
    [-750, -250, 250, 750].map(x => floodlight(x, roof - 84)).join(''),
    rect(left, roof, width, foot - roof, 0, { fill: CONCRETE }),
    `<defs>${followings.map((shirts, i) => `<g id="b${i}">${block(shirts, i)}</g>`).join('')}</defs>`,
    ...blocks,
    rect(left, roof, width, foot - roof, 0, { fill: '#10203a', opacity: dusk }),
    rect(left - 10, roof - 12, width + 20, 22, 0, { fill: tones.gray.light, line: color.ink }),
  ].join('');
}

/** Those who sit nearest are seen from behind, from their rail at `top` down. */
export function nearStand({ dusk }: Theme, width: number, top: number, bottom: number): string {
  const [left, spacing, height] = [-width / 2, 62, bottom - top];
  const rows = Array.from({ length: Math.ceil(height / 56) }, (_, row) =>
    Array.from({ length: Math.ceil(width / spacing) + 1 }, (_, seat) => {
      const seed = hash(`near ${row} ${seat}`);
      const [x, y] = [left + (seat - (row % 2) / 2) * spacing, top + 38 + row * 56 + (seed % 14)];
      const shirts = followings[Math.round((x - left) / (width / 2))] ?? followings[0]!;
      return (
        rect(x - 29, y + 16, 58, 80, 22, { fill: shirts[seed % shirts.length]! }) +
        circle(x, y, 21, { fill: hairs[(seed >>> 7) % hairs.length]! })
      );
    }).join(''),
  );
  return [
    rect(left, top, width, height, 0, { fill: CONCRETE }),
    rect(left - 10, top - 8, width + 20, 22, 0, { fill: tones.gray.light, line: color.ink }),
    ...rows,
    rect(left, top + 14, width, height, 0, { fill: '#10203a', opacity: dusk + 0.2 }),
  ].join('');
}
