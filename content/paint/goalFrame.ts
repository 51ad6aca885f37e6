import { color } from './palette';
import { group, path, svg } from './svg';

type Point = [x: number, y: number];

const at = ([x, y]: Point) => `${x} ${y}`;
const between = ([x, y]: Point, [toX, toY]: Point, ratio: number): Point => [
  x + (toX - x) * ratio,
  y + (toY - y) * ratio,
];

/** The right goal, seen from the middle of the pitch: the near post's foot, the far one's, and those of the net behind them. */
const near: Point = [14, 366];
const far: Point = [32, 194];
const nearBack: Point = [112, 362];
const farBack: Point = [126, 194];
const up = ([x, y]: Point): Point => [x, y - 178];
const nearRoof: Point = [62, 196];
const farRoof: Point = [78, 24];

/** Meshes between two edges. */
function mesh(from: [Point, Point], to: [Point, Point], across: number, along: number): string {
  const lines = Array.from({ length: across + 1 }, (_, i) => {
    const ratio = i / across;
    return `M${at(between(...from, ratio))}L${at(between(...to, ratio))}`;
  });
  const others = Array.from({ length: along + 1 }, (_, i) => {
    const ratio = i / along;
    return `M${at(between(from[0], to[0], ratio))}L${at(between(from[1], to[1], ratio))}`;
  });
  return path(lines.join('') + others.join(''), { line: '#ffffffa0', width: 2.4 });
}

/** Posts and net. The picture's lower edge lies 10 below the near post's foot. */
export const goalFrame = (): string => {
  const frame = `M${at(near)}L${at(up(near))}L${at(up(far))}L${at(far)}`;
  return svg(
    140,
    380,
    path(`M${at(nearBack)}L${at(farBack)}L${at(farRoof)}L${at(nearRoof)}Z`, { fill: '#ffffff', opacity: 0.12 }) +
      mesh([nearBack, farBack], [nearRoof, farRoof], 9, 8) +
      mesh([nearRoof, farRoof], [up(near), up(far)], 9, 3) +
      mesh([near, nearBack], [up(near), nearRoof], 5, 8) +
      path(`M${at(nearRoof)}L${at(nearBack)}L${at(near)}`, { line: '#dfe6ea', width: 5 }) +
      path(frame, { line: color.ink, width: 17 }) +
      path(frame, { line: color.white, width: 10 }),
  );
};

/** The shade inside the goal, on the ground. */
export const goalFloor = (): string =>
  svg(
    160,
    372,
    group(
      'translate(32 -12)',
      path(`M${at(near)}L${at(far)}L${at(farBack)}L${at(nearBack)}Z`, { fill: color.night, opacity: 0.25 }),
    ),
  );
