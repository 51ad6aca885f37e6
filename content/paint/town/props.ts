import { icon } from '../icon';
import { letters } from '../lettering';
import { color, tones } from '../palette';
import { circle, ellipse, group, outlined, path, rect, star, svg } from '../svg';
import {
  bar,
  block,
  bush,
  flower,
  ink,
  lantern,
  palm,
  pane,
  STEEL,
  shadow,
  sign,
  standing,
  times,
  tree,
  weeds,
} from './parts';
import { vehicles } from './vehicles';

const brick = (x: number, y: number, i = 0) =>
  rect(x, y - 30, 58, 30, 4, ink(['#d9734a', '#c9643d', '#e08a5c'][i % 3], 3));

/** A brick wall after so many blows; after six it is rubble. */
export const wall = (blows: number): Promise<string> =>
  standing(
    460,
    250,
    shadow(440),
    times(7, row =>
      times(row % 2 ? 6 : 7, i =>
        row + 1.4 * (3 - Math.abs(i - 3)) * Math.min(1, blows / 2) < 7.1 - blows * 0.95
          ? brick(-203 + i * 58 + (row % 2) * 29, -row * 30, i + row)
          : '',
      ),
    ),
    times(blows, i => group(`rotate(${((i * 37) % 30) - 15} ${-150 + i * 56} 0)`, brick(-180 + i * 56, 6, i))),
    weeds(-196, 6) + weeds(190, 6, 36),
  );

const plank = (x: number, y: number, length: number, angle: number) =>
  group(`rotate(${angle} ${x} ${y})`, rect(x - length / 2, y - 10, length, 20, 3, ink(tones.brown.light, 3)));

const boarded = (x: number) => pane(x, -60, 110, 90, '#4d4a48') + plank(x, -105, 140, 20) + plank(x, -105, 140, -24);

const stove = (ware: string, fill: string) =>
  standing(170, 170, shadow(150), rect(-60, -66, 120, 66, 6, ink(fill)), icon(ware, 0, -92, 78, 3));

const snowman = (hat: string) =>
  standing(
    80,
    110,
    ellipse(0, 0, 30, 7, { fill: color.white }),
    icon('snowman-without-snow', 0, -36, 76, 1.5),
    icon(hat, 22, -12, 26, 1),
  );

/** Held high over a head. Its holder turns it, for which it makes up. */
const banner = async (text: string, tone: typeof tones.red) =>
  svg(
    340,
    340,
    group(
      'translate(170 170) rotate(-100)',
      bar('M-46 30V-96M46 30V-96', color.wood, 4),
      rect(-84, -146, 168, 62, 8, ink(tone.main)),
      await letters(text, 0, -115, 38),
    ),
  );

/** A street box in the colour of its grade. */
export const chest = (tone: typeof tones.red): Promise<string> =>
  standing(
    120,
    120,
    rect(-42, -58, 84, 58, 6, ink(tone.main)),
    rect(-48, -76, 96, 24, 6, ink(tone.light)),
    rect(-9, -76, 18, 76, 0, ink(color.cream, 3)),
    path('M0-76q-34-30-30-4ZM0-76q34-30 30-4Z', ink(color.cream, 3)),
  );

/** Small things of the street, by name. */
export const props: Record<string, () => string | Promise<string>> = {
  ruin: () =>
    standing(
      760,
      380,
      shadow(720),
      block(-330, 630, 216, tones.gray),
      path('M-352-214l62-76h190l30 40 44-22 26 58ZM90-214l40-76h170l52 76Z', ink('#8f7a66', 5)),
      boarded(-200) + boarded(170) + rect(-50, -146, 92, 146, 8, ink('#4d4a48')) + plank(-4, -80, 130, -30),
      path('M70-210l-18 34 22 20-14 30M-300-40l24-18-6-26', { line: color.ink, width: 3 }),
      weeds(-310, 6, 70) + weeds(80, 6) + weeds(290, 6, 60),
      sign(-20, -196, '球迷商店', 'spider-web', tones.gray, 32).then(board => group('rotate(8)', board)),
    ),
  plot: () => standing(640, 160, ellipse(0, -20, 300, 36, { fill: '#bf9d68' }), icon('construction', 0, -64, 120, 3)),
  fence: () =>
    standing(
      420,
      120,
      plank(-100, -40, 190, 2) + plank(110, -30, 170, 12),
      times(7, i => (i === 4 ? '' : plank(-180 + i * 60, -36, 72 - (i % 3) * 10, 84 + ((i * 7) % 16)))),
      weeds(56, 4, 40),
    ),
  pole: () =>
    standing(
      200,
      480,
      group(
        'rotate(3)',
        bar('M0 0v-430', '#8f7a66', 16),
        bar('M-62-390h124M-46-344h92', '#8f7a66', 8),
        rect(-16, -190, 34, 46, 2, ink(color.cream, 2)),
      ),
      icon('black-bird', 62, -414, 48, 2),
      weeds(0, 6),
    ),
  qiecai: () => stove('leafy-green', color.wood),
  chaocai: () => stove('shallow-pan-of-food', STEEL),
  lamp: () =>
    standing(
      90,
      330,
      bar('M0 0v-250', '#56707c', 8),
      rect(-13, -30, 26, 32, 5, ink('#56707c', 3)),
      circle(0, -268, 23, ink('#fff6c0')),
      path('M-30-278q30-36 60 0Z', ink('#56707c', 3)),
    ),
  bench: () =>
    standing(190, 110, bar('M-62 0v-72M62 0v-72', '#56707c', 6), plank(0, -68, 164, 0) + plank(0, -34, 172, 0)),
  tree: () => standing(190, 250, shadow(130), tree(0, 0)),
  blossom: () => standing(190, 250, shadow(130), tree(0, 0, 1, tones.pink)),
  palm: () => standing(300, 350, shadow(110), palm(0, 0)),
  bush: () =>
    standing(
      150,
      104,
      bush(0, 0),
      flower(-30, -30, '#ff8fb3') + flower(14, -50, color.white) + flower(36, -18, '#ff8fb3'),
    ),
  parasol: () => standing(200, 210, icon('umbrella-on-ground', 0, -90, 180, 3)),
  barrier: () => standing(150, 160, shadow(120), icon('construction', 0, -62, 130, 3)),
  harbour: () =>
    standing(
      560,
      400,
      icon('passenger-ship', 0, -210, 330, 4),
      bar('M-150 0v-130M150 0v-130', color.wood, 12),
      sign(0, -150, '征程码头', 'anchor', tones.blue, 34),
    ),
  ...vehicles,
  sea: () =>
    svg(
      850,
      650,
      rect(0, 0, 850, 650, 0, { fill: tones.blue.main }) +
        times(48, i =>
          path(`M${(i % 6) * 150 + (Math.floor(i / 6) % 2) * 70} ${40 + Math.floor(i / 6) * 80}q15-14 30 0t30 0`, {
            line: tones.blue.light,
            width: 4,
          }),
        ),
    ),
  ship: () =>
    standing(
      700,
      260,
      path('M-330-160H335L250-10H-280Z', ink(color.white, 5)),
      path('M-297-60H278L250-10H-280Z', ink(tones.red.main, 5)),
      times(5, i => circle(i * 100 - 210, -112, 20, ink(tones.blue.light))),
      bar('M-320-200H320M-320-200v40M320-200v40M-160-200v40M160-200v40', color.wood, 6),
    ),
  matchSign: () =>
    standing(
      220,
      140,
      ellipse(0, -6, 100, 22, { fill: color.gold, line: color.white, width: 6, opacity: 0.7 }),
      icon('soccer-ball', 0, -50, 90, 4),
    ),
  brick: () => svg(50, 20, rect(2, 2, 46, 16, 3, ink('#d9734a', 3))),
  hod: () => svg(64, 60, bar('M56 6v46H8', color.wood, 5)),
  blade1: () => svg(30, 44, path('M6 40Q4 14 24 4Q20 26 14 40Z', { fill: '#8fc24a', line: '#3f6b26', width: 3 })),
  blade2: () => svg(34, 24, path('M3 18Q14 0 31 6Q20 24 3 18Z', { fill: '#6fae3c', line: '#3f6b26', width: 3 })),
  spark: () => svg(100, 100, path(star(50, 50, 46, 20, 7), ink(tones.yellow.light, 3))),
  dust: () =>
    svg(
      300,
      220,
      outlined(
        `<g fill="#fff6e3">${times(7, i => `<circle cx="${150 + Math.cos(i * 0.9) * 86}" cy="${110 + Math.sin(i * 0.9) * 46}" r="56"/>`)}<circle cx="150" cy="110" r="70"/></g>`,
        4,
        '#c9b48c',
      ),
    ),
  cloud: () =>
    svg(
      190,
      110,
      path('M30 96a28 28 0 0 1 12-50a44 44 0 0 1 82-8a34 34 0 0 1 36 58Z', { fill: color.white, opacity: 0.92 }),
    ),
  arrow: () =>
    svg(
      60,
      75,
      path('M40 12L14 37l26 26', { line: color.ink, width: 17 }) +
        path('M40 12L14 37l26 26', { line: color.gold, width: 10 }),
    ),
  mat: () =>
    svg(
      150,
      56,
      ellipse(75, 28, 70, 23, { fill: color.gold, line: color.white, width: 5, opacity: 0.65 }) +
        path('M58 34l17-14 17 14', { line: color.white, width: 8 }),
    ),
  speaker: () => standing(120, 150, bar('M0 0v-70', STEEL, 6), icon('loudspeaker', 0, -80, 88, 3)),
  banner1: () => banner('加油！', tones.red),
  banner2: () => banner('必胜！', tones.blue),
  plan: async () => svg(160, 160, await icon('ledger', 80, 80, 140, 4)),
  confetti: () =>
    svg(
      600,
      300,
      times(26, i =>
        group(
          `translate(${10 + i * 22} ${12 + ((i * 113) % 276)}) rotate(${i * 47})`,
          rect(-7, -3, 14, 6, 2, { fill: i % 4 ? '#e8402f' : color.gold }),
        ),
      ),
    ),
  xueren1: () => snowman('soccer-ball'),
  xueren2: () => snowman('red-envelope'),
  xueren3: () => snowman('firecracker'),
  xueren4: () => snowman('tangerine'),
  denglong1: () => standing(80, 170, bar('M-16 0v-138h26', tones.red.dark, 2), lantern(10, -128, 0.55)),
  denglong2: () =>
    standing(
      100,
      170,
      bar('M0 0v-138M-26-138h52', tones.red.dark, 2),
      lantern(-26, -128, 0.5) + lantern(26, -128, 0.5),
    ),
  zhongguojie: () =>
    standing(
      80,
      130,
      path('M0-100V0M-6-34V0M6-34V0', { line: '#e8402f', width: 4 }),
      path('M0-92l26 26-26 26-26-26Z', ink('#e8402f', 2)),
      path('M-13-79l26 26M13-79l-26 26', { line: color.gold, width: 2 }),
    ),
};
