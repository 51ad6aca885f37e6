import { color, tones } from '../palette';
import { circle, ellipse, path, rect, svg } from '../svg';
import { along, bar, bush, flower, ink, lantern, palm, STRIP_WIDTH, times, tree } from './parts';

/** The colours of a street. */
interface Look {
  sky: [top: string, horizon: string];
  hills: [far: string, near: string];
  lawn: [main: string, patch: string];
  /** What stands behind the ground, and before the road. */
  distance: () => string;
  garden: () => string;
}

const WALLS = ['#fbe3bd', '#f8c9b4', '#cfe6f5', '#f5e9a8', '#e3d2f2'];
const ROOFS = ['#dd8a74', '#7fa9c9', '#b99372'];
const HAZE = { line: '#8a7a72', width: 3 };

const houses = (isSnowy: boolean) =>
  along(8, (x, i) => {
    const top = 150 - ((i * 47) % 80);
    return (
      rect(x - 66, top, 132, 280 - top, 3, { fill: WALLS[i % 5], ...HAZE }) +
      path(`M${x - 78} ${top}l30-46h96l30 46Z`, { fill: isSnowy ? color.white : ROOFS[i % 3], ...HAZE }) +
      times(top < 110 ? 6 : 3, n =>
        rect(x - 48 + (n % 3) * 36, top + 20 + Math.floor(n / 3) * 52, 24, 32, 4, {
          fill: isSnowy ? '#ffe08a' : '#9fcfe8',
        }),
      ) +
      (isSnowy ? lantern(x + 60, top + 12, 0.5) : '')
    );
  }) + along(15, (x, i) => bush(x, 284, 0.72 + ((i * 4) % 7) * 0.03, isSnowy ? SNOW : tones.green));

const SNOW = { light: color.white, main: color.white, dark: '#d5e6f2' };

const fence = (fill: string) =>
  bar(`M-9 50H${STRIP_WIDTH + 9}M-9 78H${STRIP_WIDTH + 9}`, fill, 8) +
  along(25, x => path(`M${x - 10} 102V40l10-12 10 12v62Z`, ink(fill, 3)));

const looks: Record<string, Look> = {
  home: {
    sky: ['#58b6ea', '#dcf4fb'],
    hills: ['#b5d9e6', '#a5dba0'],
    lawn: ['#79cf72', '#6cc467'],
    distance: () => houses(false),
    garden: () =>
      fence('#fff6e8') +
      ellipse(760, 270, 190, 56, { fill: '#7fd0f0', line: '#e9d9b6', width: 14 }) +
      path('M670 262h60M780 284h70', { line: color.white, width: 5, opacity: 0.7 }) +
      along(30, (x, i) =>
        Math.abs(x - 760) < 220 ? '' : flower(x, 136 + ((i * 131) % 340), ['#ff8fb3', color.white, '#ffb35c'][i % 3]),
      ) +
      along(4, (x, i) => (i % 2 ? bush(x - 60, 180, 1.1) : tree(x + 110, 330, 1.05))),
  },
  brazil: {
    sky: ['#3fa7e6', '#ffe9bd'],
    hills: ['#7fb9a8', '#4fa87a'],
    lawn: ['#fbe6b0', '#f3d796'],
    distance: () =>
      rect(0, 150, STRIP_WIDTH, 130, 0, { fill: '#35b8d6' }) +
      rect(0, 226, STRIP_WIDTH, 54, 0, { fill: '#7fdde4' }) +
      along(14, (x, i) =>
        path(`M${x - 30} ${172 + ((i * 37) % 70)}q15-10 30 0t30 0`, { line: color.white, width: 4, opacity: 0.8 }),
      ) +
      along(3, (x, i) =>
        path(`M${x} ${176 + i * 8}v-70l46 70ZM${x - 26} ${182 + i * 8}h84l-14 16h-56Z`, {
          fill: i % 2 ? tones.yellow.main : color.white,
          ...HAZE,
        }),
      ),
    garden: () =>
      along(
        12,
        x =>
          bar(`M${x} 90V40`, color.wood, 10) +
          path(`M${x - 125} 48q62 30 125 0q62 30 125 0`, { line: '#c79a3d', width: 5 }),
      ) +
      along(16, (x, i) => circle(x, 150 + ((i * 131) % 300), 8, ink([tones.pink.light, color.white][i % 2], 2))) +
      along(
        3,
        (x, i) =>
          palm(x - 40, 370 + i * 20, 1) +
          path(`M${x + 110} 230l24-60h120l-24 60Z`, ink([tones.red, tones.blue, tones.green][i].light, 3)),
      ),
  },
  spring: {
    sky: ['#7d9fd6', '#ffe3dc'],
    hills: ['#dfe8f5', color.white],
    lawn: ['#f6fbff', '#dfecf6'],
    distance: () => houses(true),
    garden: () =>
      fence(tones.red.main) +
      along(10, x => lantern(x, 56, 0.6)) +
      along(4, (x, i) => (i % 2 ? bush(x, 190, 1.1, SNOW) : tree(x + 110, 330, 1.05, tones.pink))),
  },
};

const lawn = ({ lawn: [main, patch] }: Look, top: number, height: number) =>
  rect(0, top, STRIP_WIDTH, height, 0, { fill: main }) +
  along(12, (x, i) => ellipse(x, top + 50 + ((i * 97) % (height - 80)), 56, 11, { fill: patch }));

/** From the top: pavement and road, or a promenade with a wave pattern. */
function way(name: string): string {
  if (name === 'brazil')
    return (
      rect(0, 310, STRIP_WIDTH, 350, 0, { fill: '#fdf6e6' }) +
      times(5, r => path(`M-125 ${350 + r * 66}q62.5-44 125 0${'t125 0'.repeat(13)}`, { line: '#d3c9bb', width: 20 })) +
      rect(0, 300, STRIP_WIDTH, 16, 0, { fill: color.sand })
    );
  const isSnowy = name === 'spring';
  return (
    rect(0, 300, STRIP_WIDTH, 116, 0, { fill: isSnowy ? '#eef3f8' : '#efe2c4' }) +
    path(`M0 358H${STRIP_WIDTH}${times(21, i => `M${i * 75 + 20} 302l-40 112`)}`, {
      line: isSnowy ? '#d5e1ec' : '#dccba4',
      width: 3,
    }) +
    rect(0, 414, STRIP_WIDTH, 16, 0, { fill: '#b9b0a2' }) +
    rect(0, 430, STRIP_WIDTH, 230, 0, { fill: isSnowy ? '#b4c0cc' : '#8f98a3' }) +
    rect(0, 430, STRIP_WIDTH, 9, 0, { fill: color.shade, opacity: 0.14 }) +
    along(8, x => rect(x - 48, 534, 96, 12, 6, { fill: color.white, opacity: 0.85 }))
  );
}

/** The strips of a street from far to near, by the name of its look. */
export const strips: Record<string, (name: string) => string> = {
  sky(name) {
    const { sky, hills } = looks[name];
    const peak = name === 'brazil' ? 250 : 60;
    return svg(
      STRIP_WIDTH,
      760,
      `<linearGradient id="k" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset=".8" stop-color="${sky[1]}"/></linearGradient>` +
        rect(0, 0, STRIP_WIDTH, 760, 0, { fill: 'url(#k)' }) +
        (name === 'brazil'
          ? ''
          : along(13, (x, i) => rect(x - 40, 400 + ((i * 67) % 110), 80, 360, 6, { fill: hills[0], opacity: 0.8 }))) +
        along(3, x =>
          path(
            `M${x - 250} 640C${x - 90} 620 ${x - 110} ${560 - peak} ${x} ${560 - peak}S${x + 90} 620 ${x + 250} 640v120h-500Z`,
            { fill: hills[name === 'brazil' ? 0 : 1] },
          ),
        ) +
        path(`M0 600q187-70 375 0t375 0t375 0t375 0V760H0Z`, { fill: hills[1] }) +
        (name === 'spring' ? along(40, (x, i) => circle(x, (i * 173) % 560, 4, { fill: color.white })) : ''),
    );
  },
  distance: name => svg(STRIP_WIDTH, 280, looks[name].distance()),
  /** Its top is at 620 and its bottom at -40, in the street's own heights. */
  ground: name => svg(STRIP_WIDTH, 660, lawn(looks[name], 0, 310) + way(name)),
  front: name => svg(STRIP_WIDTH, 540, lawn(looks[name], 64, 476) + looks[name].garden()),
};
