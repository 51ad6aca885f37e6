import { Anim } from '../../../src/names/match/Anim';
import { GoalPlace } from '../../../src/names/match/pitch';
import { GOAL_VIEW, type GoalPiece, NET_ZONES, type NetZone, netPoint } from '../../paint/stadium/goal';
import { hop, tau } from '../../puppet/pose';
import { hue } from '../hues';
import { burst, moving, pop, stream, travel, wave } from '../layers';
import { type Design, type Layer, type Moment, scene } from '../scene';

const SECONDS = 1.8;
/** The share of the scene after which the net lets the ball drop. */
const LET_GO = 0.15;
/** The share of the rest in which it springs back, and takes the ball along. */
const THROWN_BACK = 0.2;
const BALL = 30;

/** From the pitch to the goal's node. */
const local = ([x, y]: [number, number]): [number, number] => [x - GoalPlace.frame.x, y - GoalPlace.frame.y];

const MIDDLE = local([GOAL_VIEW.left + GOAL_VIEW.width / 2, GOAL_VIEW.top - GOAL_VIEW.height / 2]);
const hitAt = (zone: NetZone, push = 0) => local(netPoint(0.5, NET_ZONES[zone], zone, push));

/** How far the net is pushed out: at once, and then swinging back. */
function pushAt(time: number): number {
  if (time < LET_GO) return Math.min(1, 0.3 + time * 10);
  const since = (time - LET_GO) / (1 - LET_GO);
  return (1 - since) ** 1.5 * (0.55 + 0.45 * Math.cos(since * 2.5 * tau));
}

/** The ball drives the net out, drops, and bounces to rest. */
const ballInNet = (zone: NetZone): Layer =>
  moving('ball', BALL, { spin: -1.5 }, time => {
    const [x, y] = hitAt(zone, pushAt(Math.min(time, LET_GO - 0.01)));
    const [restX, ground] = local(netPoint(0.5, 1));
    const since = Math.max(0, (time - LET_GO) / (1 - LET_GO));
    const floor = ground + BALL / 2;
    const back = Math.min(1, since / THROWN_BACK);
    return { x: x - 12 + (restX - 22 - x) * back, y: floor + (y - floor) * (1 - since) ** 2 * hop(since, 2.5, 0.5) };
  });

/** Light behind the net that the ball has hit. */
const shine = (zone: NetZone): Layer => pop('rays', 420, { tint: hue.pale, at: hitAt(zone), spin: 0.15, alpha: 0.8 });

/** How far the stand is above the goal's middle. */
const STAND = 410;
/** Of each colour: how many sheets, and how far they fly. */
const PAPER: [tint: string, count: number, radius: [number, number]][] = [
  [hue.gold, 9, [330, 150]],
  [hue.red, 7, [240, 230]],
  [hue.white, 8, [170, 110]],
  [hue.blue, 5, [280, 200]],
];

/** The crowd behind the goal: its cameras flash, and paper rains down. */
const jubilation = (): Layer[] => [
  ...Array.from({ length: 14 }, (_, i) =>
    pop('spark', 74, {
      at: [MIDDLE[0] - 420 + ((i * 5) % 14) * 52, MIDDLE[1] + STAND + ((i * 3) % 4) * 26],
      during: [0.05 + i * 0.05, 0.25 + i * 0.05],
    }),
  ),
  ...PAPER.flatMap(([tint, count, radius]) =>
    burst('shard', [26, 40], count, radius, { tint, at: [MIDDLE[0] - 60, MIDDLE[1] + 90], fall: 260, spin: 3 }),
  ),
];

/** The animations of the goal of a skin: at rest, struck on its frame, with the ball in its net, torn, and burning. */
export function goalDesign(skin: string): Design {
  const piece = (name: GoalPiece, at: (time: number) => Moment = () => ({})): Layer => ({
    picture: `sheet/goal${skin}#${name}`,
    size: [GOAL_VIEW.width, GOAL_VIEW.height],
    at: time => ({ ...at(time), x: MIDDLE[0] + (at(time).x ?? 0), y: MIDDLE[1] }),
  });
  const shaken = (time: number): Moment => ({ x: 5 * (1 - time) ** 2 * Math.sin(time * 6 * tau) });
  const net = (zone: NetZone) =>
    (['rest', `${zone}1`, `${zone}2`] as const).map((name, step) =>
      piece(name, time => ({ alpha: Math.round(pushAt(time) * 2) === step ? 1 : 0 })),
    );
  const goal = (zone: NetZone, ...more: Layer[]) =>
    scene(SECONDS, shine(zone), ballInNet(zone), net(zone), piece('frame'), jubilation(), more);
  const torn = (...more: Layer[]) =>
    scene(
      SECONDS,
      shine('middle'),
      piece('torn', shaken),
      piece('frame', shaken),
      travel('ball', BALL, [260, 20], { at: hitAt('middle'), spin: -3, during: [0, 0.5] }),
      burst('arc', [26, 12], 7, 90, { at: hitAt('middle'), spin: 1, fall: 60 }),
      jubilation(),
      more,
    );
  const flash = (zone: NetZone) => wave('impact', 170, { tint: hue.pale, at: hitAt(zone), during: [0, 0.4] });
  return {
    [Anim.door_idle]: scene(1, piece('rest'), piece('frame')),
    [Anim.door_idle2]: scene(SECONDS, shine('down'), piece('rest', shaken), piece('frame', shaken), jubilation()),
    [Anim.door_down]: goal('down'),
    [Anim.door_middle]: goal('middle'),
    [Anim.door_up]: goal('up'),
    [Anim.door_up2]: goal('up', flash('up')),
    [Anim.door_break]: torn(),
    [Anim.door_break2]: torn(flash('middle')),
    [Anim.door_fire]: torn(
      ...stream('flame', 80, 9, [10, 130], { at: hitAt('down'), spread: [40, 50], during: [0, 1] }),
    ),
  };
}
