import { color, tones } from '../palette';
import { ellipse, path } from '../svg';
import { FAR, MIDDLE, NEAR, onPitch, type Point, steps, through } from './perspective';
import type { Theme } from './themes';

const STRIPES_A_HALF = 8;
/** Where a penalty is taken. */
const SPOT = 550;
const PENALTY_AREA = { along: 0.62, far: 205, near: -270 };
const GOAL_AREA = { along: 0.87, far: 118, near: -165 };

/** Mown stripes between two heights, out to the picture's sides. */
export function grass({ grass: shades }: Theme, top: number, bottom: number): string {
  return Array.from({ length: STRIPES_A_HALF * 4 }, (_, i) => {
    const [from, to] = [i / STRIPES_A_HALF - 2, (i + 1.02) / STRIPES_A_HALF - 2];
    const corners = [onPitch(from, top), onPitch(to, top), onPitch(to, bottom), onPitch(from, bottom)];
    return path(`${through(corners)}Z`, { fill: shades[i % 2]! });
  }).join('');
}

/** Part of an ellipse on the ground, between two angles in half turns. */
const arc = ([x, y]: Point, width: number, height: number, from: number, to: number): Point[] =>
  steps(32).map(step => {
    const angle = (from + (to - from) * step) * Math.PI;
    return [x + width * Math.cos(angle), y + height * Math.sin(angle)];
  });

const area = ({ along, far, near }: typeof GOAL_AREA): Point[] => [
  onPitch(1, far),
  onPitch(along, far),
  onPitch(along, near),
  onPitch(1, near),
];

function cornerFlag([x, y]: Point): string {
  const cloth: Point[] = [
    [x, y + 62],
    [x + 30, y + 50],
    [x, y + 38],
  ];
  const pole = `M${x} ${-y}v-62`;
  return (
    path(pole, { line: color.ink, width: 8 }) +
    path(pole, { line: color.white, width: 3.5 }) +
    path(`${through(cloth)}Z`, { fill: tones.yellow.main, line: color.ink, width: 3 })
  );
}

/** The lines, spots and flags of the right half, with the grass that play has worn. */
function half({ lines }: Theme): string {
  const edge = [onPitch(0, FAR), onPitch(1, FAR), onPitch(1, NEAR), onPitch(0, NEAR)];
  const beforeArea = arc([SPOT, MIDDLE], 128, 100, 0.5, 1.5).filter(([x, y]) => x < onPitch(PENALTY_AREA.along, y)[0]);
  const corners = [arc(onPitch(1, FAR), 30, 22, 1, 1.55), arc(onPitch(1, NEAR), 34, 26, 0.56, 1)];
  const drawn = [edge, area(PENALTY_AREA), area(GOAL_AREA), beforeArea, ...corners];
  return (
    ellipse(728, -MIDDLE, 46, 62, { fill: color.sand, opacity: 0.22 }) +
    path(drawn.map(through).join(''), { line: lines, width: 6, opacity: 0.88 }) +
    ellipse(SPOT, -MIDDLE, 9, 6, { fill: lines }) +
    cornerFlag(onPitch(1, FAR)) +
    cornerFlag(onPitch(1, NEAR))
  );
}

/** All that is painted on the grass. */
export function markings(theme: Theme): string {
  const centre = through([onPitch(0, FAR), onPitch(0, NEAR)]) + through(arc([0, MIDDLE], 150, 116, 0, 2));
  return (
    `${half(theme)}<g transform="scale(-1 1)">${half(theme)}</g>` +
    path(centre, { line: theme.lines, width: 6, opacity: 0.88 }) +
    ellipse(0, -MIDDLE, 10, 7, { fill: theme.lines })
  );
}
