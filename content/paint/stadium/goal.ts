import { color } from '../palette';
import { group, path, svg } from '../svg';
import { halfLength, type Point, steps, through } from './perspective';

/** The part of the pitch that every picture of the right goal shows. */
export const GOAL_VIEW = { left: 740, top: 256, width: 220, height: 376 };

const NEAR_POST = -99;
const FAR_POST = 73;
const HEIGHT = 165;
/** The net runs back along its roof, which is this share of it, and then down. */
const ROOF = 0.28;
const BULGE = 84;

/** Where the ball strikes the net, as a share of the way from the crossbar to the ground. */
export const NET_ZONES = { up: 0.34, middle: 0.56, down: 0.8 };
export type NetZone = keyof typeof NET_ZONES;

/** A point of the net: `across` from the near post to the far one, `down` from the crossbar to the ground. */
export function netPoint(across: number, down: number, zone: NetZone = 'middle', push = 0): Point {
  const y = NEAR_POST + (FAR_POST - NEAR_POST) * across;
  const [roof, back] = [Math.min(1, down / ROOF), Math.max(0, (down - ROOF) / (1 - ROOF))];
  const held = Math.sin(across * Math.PI) * Math.min(1, 5 * down, 7 * (1 - down));
  const bulge = BULGE * push * held * Math.exp(-(((down - NET_ZONES[zone]) / 0.24) ** 2));
  return [halfLength(y) + 50 * roof + 36 * back + bulge, y + (HEIGHT - 14 * roof) * (1 - back)];
}

const foot = (across: number): Point => [netPoint(across, 0)[0], netPoint(across, 1)[1]];

const cords = (lines: Point[][], line: string): string =>
  path(lines.map(through).join(''), { line: color.night, width: 3.6, opacity: 0.22 }) +
  path(lines.map(through).join(''), { line, width: 1.9, opacity: 0.92 });

const bar = (points: Point[], fill: string): string =>
  path(through(points), { line: color.ink, width: 16 }) + path(through(points), { line: fill, width: 10 });

/** The net between a post and the stay behind it. */
function side(across: number, { net }: GoalLook): string {
  const [left, ground] = foot(across);
  const edge = steps(10).map(down => netPoint(across, down));
  const upright = edge.map(([x, y]): Point[] => [
    [x, ground],
    [x, y],
  ]);
  const level = edge.map(([x, y]): Point[] => [
    [left, y],
    [x, y],
  ]);
  return cords([...upright, ...level.slice(3)], net) + path(through([...edge, foot(across)]), { line: net, width: 4 });
}

/** Roof and back. A torn net lacks the cords around its middle. */
function back({ net }: GoalLook, zone: NetZone, push: number, hole = 0): string {
  const [columns, rows] = [9, 12];
  const meshes = steps(columns).flatMap(across =>
    steps(rows).flatMap(down => {
      if (Math.hypot(across - 0.45, down - NET_ZONES[zone]) < hole) return [];
      const at = (a: number, d: number) => netPoint(Math.min(1, a), Math.min(1, d), zone, push);
      return [[at(across + 1 / columns, down), at(across, down), at(across, down + 1 / rows)]];
    }),
  );
  return cords(meshes, net);
}

interface GoalLook {
  posts: string;
  net: string;
}

const lookOf = (skin: string): GoalLook => {
  if (/dianwan/i.test(skin)) return { posts: '#7ff5ff', net: '#ff9be0' };
  return { posts: color.white, net: skin === '2' ? '#fff3c4' : color.white };
};

/** The drawings that the goal's skeleton chooses from: the net at rest, half and wholly pushed out, and torn. */
const drawings = {
  frame: look => side(0, look) + bar([foot(0), netPoint(0, 0), netPoint(1, 0)], look.posts),
  rest: look => back(look, 'middle', 0),
  torn: look => back(look, 'middle', 0.5, 0.26),
  up1: look => back(look, 'up', 0.5),
  up2: look => back(look, 'up', 1),
  middle1: look => back(look, 'middle', 0.5),
  middle2: look => back(look, 'middle', 1),
  down1: look => back(look, 'down', 0.5),
  down2: look => back(look, 'down', 1),
} satisfies Record<string, (look: GoalLook) => string>;
export type GoalPiece = keyof typeof drawings;

const inView = (column: number, body: string): string =>
  group(`translate(${column * GOAL_VIEW.width - GOAL_VIEW.left} ${GOAL_VIEW.top})`, body);

/** Where each drawing lies in the sheet. */
export const goalPieces = Object.fromEntries(
  Object.keys(drawings).map((name, i): [string, [number, number, number, number]] => [
    name,
    [i * GOAL_VIEW.width, 0, GOAL_VIEW.width, GOAL_VIEW.height],
  ]),
);

/** All drawings of a goal, side by side. */
export function goalSheet(skin: string): string {
  const all = Object.values(drawings).map((draw, i) => inView(i, draw(lookOf(skin))));
  return svg(GOAL_VIEW.width * all.length, GOAL_VIEW.height, all.join(''));
}

/** What lies behind whoever stands in the goal: its shade, the far post and the net beside it. */
export function goalFloor(skin: string): string {
  const look = lookOf(skin);
  const shade = path(`${through([foot(0), foot(1), netPoint(1, 1), netPoint(0, 1)])}Z`, {
    fill: color.night,
    opacity: 0.24,
  });
  return svg(
    GOAL_VIEW.width,
    GOAL_VIEW.height,
    inView(0, shade + side(1, look) + bar([foot(1), netPoint(1, 0)], look.posts)),
  );
}
