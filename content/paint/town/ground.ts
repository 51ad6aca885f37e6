import { color, tones } from '../palette';
import { circle, ellipse, path, rect, svg } from '../svg';
import { bar, bunting, flag, ink, STEEL, shadow, standing, times, weeds } from './parts';

const PITCH = { width: 2340, height: 350, lean: 130 };
const SHIRTS = [tones.red.main, color.white, tones.green.main, tones.yellow.main, tones.blue.main];
const FACES = ['#ffd9b0', '#e0a878', '#a86a44'];

/** Lawn, stripes and lines of the pitch at each level; 0 is the waste ground that it begins as. */
const TURF = [
  ['#bf9d68', '#b6935d', '#dcc79e'],
  ['#93c35e', '#89ba55', '#f2f0dc'],
  ['#58bd5f', '#4bb055', color.white],
  ['#3fb257', '#2f9c4a', color.white],
];
const SAND = ['#f3d796', '#eccb83', '#3d9be0'];

/** The pitch, seen from its near touch line. `goals` are the distances of the goal lines from the picture's left edge. */
export function pitch(level: number, goals: [number, number], isBeach = false): string {
  const { width, height, lean } = PITCH;
  const [lawn, stripe, lines] = isBeach ? SAND : TURF[level];
  const [left, right] = goals;
  const middle = (left + right) / 2;
  const line = { line: lines, width: 7 };
  const field = `M8 ${height - 8}l${lean}-${height - 16}H${width - 8}l-${lean} ${height - 16}Z`;
  const box = (x: number, way: number) => `M${x - 32} 266h${way * 250}l64-170h${-way * 250}`;
  return svg(
    width,
    height,
    path(field, { fill: lawn, line: level === 3 ? '#d9734a' : stripe, width: 15 }) +
      times(9, i =>
        path(`M${90 + i * 240} ${height - 16}l${lean - 6}-${height - 32}h120l-${lean - 6} ${height - 32}Z`, {
          fill: stripe,
        }),
      ) +
      path(
        `M${left - 52} 316l104-280H${right + 52}l-104 280ZM${middle - 52} 316l104-280${box(left, 1)}${box(right, -1)}`,
        line,
      ) +
      ellipse(middle, 176, 170, 68, line) +
      (level < 2 && !isBeach
        ? times(14, i => ellipse(200 + i * 150, 70 + ((i * 83) % 220), 60, 15, { fill: level ? '#b5b06a' : '#a5824f' }))
        : '') +
      (level === 0 ? times(20, i => weeds(150 + i * 108, 70 + ((i * 131) % 260), 24 + (i % 3) * 9)) : ''),
  );
}

/** A goal from the side; its net is to the left. `wreck` goes from 3, a heap, down to 0. */
export function goal(level: number, wreck = 0, isRight = false): Promise<string> {
  const posts = wreck ? '#a9825a' : [color.white, '#e4d6b8', color.white, color.gold][level];
  const sag = wreck * 26;
  const net = `M-26 0l${sag / 2}-${150 - sag}L34-${232 - sag}l-64 6L-104-130v130Z`;
  const mesh = times(
    5,
    i => `M${-100 + i * 16} 0v${-120 - i * 14 + sag}M-104 ${-22 - i * 24}l${112 - sag}-${wreck < 2 ? 50 : 0}`,
  );
  const drawn =
    path(net, { fill: color.white, opacity: wreck ? 0.12 : 0.35 }) +
    path(mesh, { line: wreck ? '#d9cdb4' : color.white, width: 3, opacity: 0.9 }) +
    bar(
      `M34-84v${-148 + sag / 2}${wreck > 1 ? `l-40 ${sag}M${-26 + sag}` : `L${-26 + sag / 2}`} ${-150 + sag / 2}L-26 0`,
      posts,
      10,
    ) +
    bar(`M${-26 + sag / 2} ${-150 + sag / 2}L-104-126V0`, posts, 4) +
    (wreck ? weeds(-70, 4, 44) : '');
  return standing(240, 280, isRight ? `<g transform="matrix(-1 0 0 1 0 0)">${drawn}</g>` : drawn);
}

const fan = (x: number, y: number, i: number) =>
  rect(x - 13, y - 22, 26, 24, 9, ink(SHIRTS[(i * 7) % SHIRTS.length], 2)) +
  circle(x, y - 31, 11, ink(FACES[i % FACES.length], 2));

/** Benches at first, then seats, and at last a roof and floodlights. The crowd grows with it. */
export function grandstand(width: number, level: number): Promise<string> {
  const rows = level + 1;
  const [left, top] = [-width / 2, -44 - rows * 38];
  const seats = Math.floor((width - 30) / 36);
  const tone = [tones.brown, tones.blue, tones.red][level - 1];
  const row = (r: number) => {
    const y = top + (r + 1) * 38;
    const crowd = times(seats, i =>
      (i * 5 + r * 3) % 7 < level * 2 ? fan(left + 34 + i * 36, y - 10, i + r * 4) : '',
    );
    return (
      rect(left, y - 38, width, 38, 0, ink(level === 1 ? tones.brown.light : '#dfe3e6', 3)) +
      rect(left + 8, y - 20, width - 16, 13, 4, { fill: tone.main }) +
      crowd
    );
  };
  const mast = (x: number) =>
    bar(`M${x} 0V${top - 120}`, STEEL, 8) +
    rect(x - 34, top - 156, 68, 38, 6, ink('#56616b')) +
    times(3, i => circle(x - 20 + i * 20, top - 137, 8, { fill: '#fff6c0' }));
  const boards = Math.round(width / 150);
  return standing(
    width + 90,
    -top + 184,
    shadow(width + 60),
    level === 3 && rect(left, top - 50, width, 52, 0, ink('#566a7a')) + mast(left - 6) + mast(-left + 6),
    level > 1 && times(boards, i => flag(left + 70 + i * 144, top - (level === 3 ? 80 : 0), i)),
    times(rows, row),
    level === 3 &&
      path(`M${left - 24} ${top - 44}l30-44h${width - 12}l30 44Z`, ink(color.white, 5)) +
        bunting(left, width, top - 44),
    times(
      boards,
      i =>
        rect(left + (i * width) / boards, -46, width / boards, 46, 4, ink(level === 1 ? color.wood : SHIRTS[i % 5])) +
        rect(left + ((i + 0.2) * width) / boards, -28, (width / boards) * 0.6, 10, 5, {
          fill: color.ink,
          opacity: 0.2,
        }),
    ),
  );
}

/** What parts the pitch from the pavement: a kerb, a hedge, then hoardings. */
export const kerb = (level: number): string =>
  svg(
    300,
    50,
    level === 3
      ? times(
          2,
          i =>
            rect(2 + i * 150, 10, 146, 36, 5, ink(i ? tones.blue.main : color.white, 3)) +
            rect(30 + i * 150, 23, 90, 10, 5, { fill: i ? color.white : tones.red.main }),
        )
      : times(6, i =>
          rect(
            2 + i * 50,
            level === 1 ? 30 : 16,
            46,
            level === 1 ? 16 : 30,
            level === 1 ? 4 : 14,
            ink(level === 1 ? '#cfc6b4' : tones.green.dark, 3),
          ),
        ),
  );
