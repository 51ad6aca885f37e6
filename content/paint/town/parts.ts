import { icon } from '../icon';
import { letters } from '../lettering';
import { color, type Tone, tones } from '../palette';
import { circle, ellipse, group, outlined, path, rect, svg } from '../svg';

/** Room below the ground line of a standing picture. */
export const FOOT = 20;

export const GLASS = '#bfe9fb';
export const STEEL = '#7d94a3';

export const ink = (fill: string, width = 4) => ({ fill, line: color.ink, width });

export const times = (count: number, draw: (i: number) => string): string =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** A picture of something that stands. It is drawn from the middle of its ground line, so that heights are negative. */
export async function standing(width: number, height: number, ...parts: (string | false | Promise<string>)[]) {
  const body = (await Promise.all(parts)).filter(part => part !== false);
  return svg(width, height, group(`translate(${width / 2} ${height - FOOT})`, ...body));
}

export const shadow = (width: number): string => ellipse(0, 2, width / 2, 16, { fill: color.shade, opacity: 0.16 });

/** A line with an outline: poles, pipes, rails. */
export const bar = (d: string, fill: string, width: number): string =>
  path(d, { line: color.ink, width: width + 7 }) + path(d, { line: fill, width });

/** A house's front with its shaded side, from `left` and `base` on. */
export const block = (left: number, width: number, height: number, tone: Tone, base = 0): string =>
  path(`M${left + width} ${base}l34-20v${-height}l-34 20Z`, ink(tone.dark, 5)) +
  path(`M${left} ${base - height}l34-20h${width}l-34 20Z`, ink(tone.light, 5)) +
  rect(left, base - height, width, height, 3, ink(tone.main, 5)) +
  rect(left + 3, base - 22, width - 6, 19, 0, { fill: tone.dark, opacity: 0.55 });

/** A tiled roof whose eaves lie at `y`. */
export const roof = (left: number, width: number, y: number, tone: Tone, height = 76): string =>
  path(`M${left - 22} ${y}L${left + 40} ${y - height}H${left + width}L${left + width + 52} ${y}Z`, ink(tone.main, 5)) +
  times(2, i =>
    path(`M${left + 4 + i * 20} ${y - (height / 3) * (i + 1)}h${width + 20 - i * 36}`, { line: tone.dark, width: 5 }),
  );

export const pane = (x: number, y: number, width = 56, height = 62, fill = GLASS): string =>
  rect(x - width / 2, y - height, width, height, 7, ink(fill)) +
  path(`M${x - width / 2 + 10} ${y - 14}l${Math.min(width, height) * 0.45} ${-height * 0.55}`, {
    line: color.white,
    width: 6,
    opacity: 0.7,
  }) +
  rect(x - width / 2 - 6, y - 4, width + 12, 10, 4, ink(color.white, 3));

/** So many windows in a row around `x`. */
export const panes = (x: number, y: number, count: number): string =>
  times(count, i => pane(x + (i - (count - 1) / 2) * 92, y));

export const door = (x: number, tone: Tone): string =>
  rect(x - 46, -146, 92, 146, 10, ink(tone.dark)) +
  rect(x - 34, -134, 68, 76, 7, ink(GLASS, 3)) +
  circle(x + 28, -44, 5, ink(color.gold, 2)) +
  rect(x - 60, -8, 120, 14, 5, ink('#d8cfbd', 3));

export function awning(left: number, width: number, y: number, tone: Tone): string {
  const count = Math.round(width / 44);
  const stripe = width / count;
  return times(count, i =>
    path(
      `M${left + i * stripe} ${y}h${stripe}v34a${stripe / 2} 14 0 0 1 ${-stripe} 0Z`,
      ink(i % 2 ? color.white : tone.main, 3),
    ),
  );
}

/** A shop's sign with a picture and a name. */
export async function sign(
  x: number,
  y: number,
  text: string,
  picture: string,
  tone: Tone,
  size = 38,
): Promise<string> {
  const width = text.length * size + size * 2.2;
  const left = x - width / 2;
  return (
    rect(left, y - size * 0.85, width, size * 1.7, 14, ink(tone.main, 5)) +
    rect(left + 7, y - size * 0.85 + 7, width - 14, size * 1.7 - 14, 9, { line: tone.light, width: 3 }) +
    (await icon(picture, left + size * 0.95, y, size * 1.15, 2)) +
    (await letters(text, x + size * 0.62, y, size))
  );
}

/** Pictures side by side, as in a shop window. */
export const goods = async (x: number, y: number, names: string[], size = 58): Promise<string> =>
  (
    await Promise.all(names.map((name, i) => icon(name, x + (i - (names.length - 1) / 2) * size * 1.1, y, size, 2)))
  ).join('');

const FLAGS = [tones.red, tones.yellow, tones.blue, tones.green, tones.pink];

export const flag = (x: number, y: number, i = 0): string =>
  bar(`M${x} ${y}v-74`, color.white, 3) +
  path(`M${x + 3} ${y - 74}l52 17-52 17Z`, ink(FLAGS[i % FLAGS.length].main, 3));

export const bunting = (left: number, width: number, y: number): string =>
  path(`M${left} ${y}h${width}`, { line: color.ink, width: 3 }) +
  times(Math.floor(width / 34), i =>
    path(`M${left + 4 + i * 34} ${y}h26l-13 26Z`, ink(FLAGS[i % FLAGS.length].main, 2)),
  );

export const bush = (x: number, y: number, size = 1, tone: Tone = tones.green): string =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    outlined(
      `<g fill="${tone.dark}"><circle cx="-34" cy="-24" r="26"/><circle cx="34" cy="-24" r="26"/><circle cy="-36" r="37"/></g>`,
      3.5,
    ),
    circle(-10, -46, 17, { fill: tone.main }),
    circle(32, -30, 10, { fill: tone.main }),
  );

export const tree = (x: number, y: number, size = 1, tone: Tone = tones.green): string =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    rect(-12, -96, 24, 98, 6, ink('#9a6236')),
    bush(0, -72, 1.35, tone),
    bush(0, -128, 0.95, tone),
  );

export const palm = (x: number, y: number, size = 1): string =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    bar('M0 0q-10-120 22-214', '#b9834a', 17),
    times(6, i =>
      group(
        `translate(22 -216) rotate(${i * 44 - 200})`,
        path('M0 0q56-44 118 14q-62-8-118-14Z', ink(i % 2 ? '#3fae57' : '#5cc56c', 3)),
      ),
    ),
    circle(14, -204, 10, ink(color.woodDark, 3)),
  );

export const flower = (x: number, y: number, fill: string): string =>
  path(`M${x - 6} ${y}h12M${x} ${y - 6}v12`, { line: fill, width: 9 }) + circle(x, y, 4, { fill: color.gold });

export const weeds = (x: number, y: number, height = 50): string =>
  times(5, i => {
    const [foot, lean, tall] = [x + (i - 2) * 15, (i - 2) * 10, height * (1 - Math.abs(i - 2) * 0.16)];
    return path(
      `M${foot - 8} ${y}Q${foot} ${y - tall / 2} ${foot + lean} ${y - tall}Q${foot + 10} ${y - tall / 2} ${foot + 9} ${y}Z`,
      {
        fill: i % 2 ? '#8fc24a' : '#6fae3c',
        line: '#3f6b26',
        width: 3,
      },
    );
  });

export const lantern = (x: number, y: number, size = 1): string =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    path('M0-14V66', { line: '#e8921a', width: 4 }),
    ellipse(0, 24, 27, 23, ink('#e8402f', 3)),
    ellipse(0, 24, 12, 22, { line: '#ffb35c', width: 2 }),
    rect(-11, -3, 22, 7, 2, ink(color.gold, 2)),
    rect(-11, 44, 22, 7, 2, ink(color.gold, 2)),
  );

/** Of every strip of a street. Their ends meet, so that they may be set side by side. */
export const STRIP_WIDTH = 1500;

/** So many things, evenly along a strip. */
export const along = (count: number, draw: (x: number, i: number) => string): string =>
  times(count, i => draw(((i + 0.5) * STRIP_WIDTH) / count, i));
