/*
 * Builds the looks of a flying or struck ball by stacking layers into scenes, filed under names
 * from Effect. Small helpers fix the common parts, and trail wraps a stack as the idle scene;
 * entries that need other scene names, such as idle1 or player, call scene themselves. The ball
 * helper spreads the caller's look last, so its default spin can be overridden. Some numbers are
 * worked out in place: for ball_bwcs, y of -16, 0 and 16 gives streaks 136, 200 and 136 long, so
 * the middle one is longest.
 */
import { Effect } from '../../../src/names/match/Effect';
import { hue } from '../hues';
import { burst, flicker, type Look, orbit, pop, steady, stream, wave } from '../layers';
import { type Design, type Layer, scene } from '../scene';

// All of them fly to the right. Flows hide the real ball under most, so each shows one of its own.
const ball = (look: Look = {}, size = 34): Layer => steady('ball', size, { spin: -1, ...look });
/**
 * The x position plus half the length always comes to 18, so a longer tail grows to the left while
 * its front end stays put under the ball. A length of 170 is centred at -67 and one of 240 at
 * -102.
 */
const tail = (tint: string, length = 170, width = 52): Layer =>
  steady('streak', [length, width], { tint, at: [18 - length / 2, 0], throb: 0.06 });
/**
 * Has no position of its own, so it stays centred on the ball. Callers pass a size when the
 * default of 96 does not suit, from 70 up to 110.
 */
const halo = (tint: string, size = 96): Layer => steady('glow', size, { tint, throb: 0.12 });
/**
 * The distance is given as a positive number and turned negative here, because the ball flies to
 * the right and what it sheds must go left. The zero keeps the flow level; designs whose pieces
 * should also rise or sink pass their own pair, such as [-150, 46].
 */
const behind = (length: number): [number, number] => [-length, 0];
/**
 * Takes single layers and arrays of layers side by side, since helpers such as flames and sparks
 * return arrays. Arrays may be just one level deep. The result has the idle scene alone, so a
 * design with several scenes cannot be made with it.
 */
const trail = (...layers: (Layer | Layer[])[]): Design => ({ idle: scene(0.5, ...layers) });

/**
 * The quarter turn lays the flames along the line of flight, and they start at -12, a little
 * behind the ball's centre. The length is how far back they go, 170 for ball_rxcs.
 */
const flames = (size: number, length: number): Layer[] =>
  stream('flame', size, 7, behind(length), { angle: 90, at: [-12, 0], spread: [0, 9] });
/**
 * The rings are narrow and tall, 20 by 58, so they look like hoops seen from the side as the ball
 * passes through. An endScale of 1.7 brings them to about 34 by 99.
 */
const gusts = (tint: string): Layer[] => stream('ring', [20, 58], 4, behind(150), { tint, at: [-8, 0], endScale: 1.7 });
/**
 * Spread and spin are fixed, so the designs that share it differ in tint alone.
 */
const sparks = (tint: string): Layer[] => stream('spark', 28, 6, behind(170), { tint, spread: [0, 28], spin: 0.5 });

/**
 * Passed to trail as one argument, so each entry must be a single layer; the array of a stream
 * would have to be spread in here. The second arc is mirrored, placed elsewhere and given a shift
 * of 0.5, so that the two do not look like copies.
 */
const lightning = [
  tail(hue.blue, 200),
  halo(hue.ice, 110),
  flicker('arc', [150, 70], 4, { tint: hue.pale, at: [-80, 6] }),
  flicker('arc', [120, 90], 4, { at: [-56, -6], mirrored: true, shift: 0.5 }),
];

/**
 * Shown as idle2 of ball_number_lzqs, which has no other scene, so it is made with scene directly;
 * trail would file it under idle. The devil takes the ball's place, and no ball layer is added.
 */
const devil = scene(
  0.5,
  tail(hue.dark, 190, 70),
  stream('wisp', 50, 7, behind(160), { tint: hue.violet, angle: 90, spread: [0, 14] }),
  steady('wing', 56, { tint: hue.dark, at: [-26, 28], throb: 0.2 }),
  steady('devil', 54, { throb: 0.06 }),
);

/** What the ball turns into, or draws behind it. */
export const ballTrails: Record<string, Design> = {
  // Passes
  [Effect.ball_dmzs]: trail(tail(hue.green, 190, 30), stream('leaf', 30, 5, [-150, 46], { spin: 1 }), ball()),
  [Effect.ball_cccd]: trail(tail(hue.ice, 220, 36), gusts(hue.white), ball()),
  [Effect.ball_number_cqby]: trail(
    stream('chevron', [30, 46], 5, behind(170), { tint: hue.cyan, endScale: 0.6 }),
    halo(hue.cyan, 70),
    ball(),
  ),
  [Effect.ball_szyq]: trail(
    tail(hue.red, 130, 22),
    stream('blossom', 34, 6, [-160, -20], { spread: [0, 24], spin: 1 }),
    ball({ tint: hue.pink }, 38),
  ),
  [Effect.ball_chgr]: trail(steady('rainbow', [150, 80], { at: [-66, -14] }), sparks(hue.white), ball()),
  [Effect.ball_gwzy]: trail(
    tail(hue.gold),
    stream('coin', 26, 6, [-150, -36], { spread: [0, 20] }),
    ball({ tint: hue.gold }, 38),
    steady('crown', 36, { at: [0, 28] }),
  ),
  [Effect.ball_hxhjc]: trail(
    orbit('feather', 30, 3, [34, 22]),
    stream('smoke', 30, 5, behind(120), { tint: hue.ice, alpha: 0.8 }),
    ball(),
  ),
  [Effect.ball_bwcs]: trail(
    [-16, 0, 16].map(y =>
      steady('streak', [200 - 4 * Math.abs(y), 12], { tint: hue.orange, at: [-80, y], throb: 0.15 }),
    ),
    ball(),
  ),
  [Effect.skill_yhcd]: {
    idle1: scene(0.5, sparks(hue.gold), steady('firecracker', 62, { spin: -1 })),
    idle2: scene(
      0.5,
      wave('impact', 150, { tint: hue.gold, at: [0, -50] }),
      burst('spark', 34, 10, 120, { tint: hue.red, fall: 30 }),
      burst('firecracker', 30, 5, [100, 60], { at: [0, -40], spin: 1, fall: 40 }),
    ),
  },

  // Shots
  [Effect.ball_rxcs]: trail(tail(hue.orange, 200, 70), halo(hue.gold), flames(70, 170), ball({ tint: hue.gold })),
  [Effect.ball_jzcs_ball]: trail(tail(hue.white, 240, 18), ball(), steady('rune', 78, { tint: hue.red, spin: 1 / 6 })),
  [Effect.ball_jztc_ball]: trail(
    tail(hue.gold, 150, 44),
    steady('slash', [50, 84], { at: [14, 0], throb: 0.1 }),
    gusts(hue.gold),
    ball(),
  ),
  [Effect.ball_dljgt]: trail(
    tail(hue.red, 150, 60),
    stream('rock', 26, 5, [-140, -30], { spread: [0, 22], spin: 1 }),
    ball({ tint: hue.stone }, 44),
  ),
  [Effect.ball_jdyz]: trail(
    tail(hue.ice, 190, 60),
    stream('shard', [22, 40], 6, behind(160), { tint: hue.ice, angle: 90, spread: [0, 24] }),
    ball({ tint: hue.ice }),
    steady('snowflake', 58, { spin: 1 / 6 }),
  ),
  [Effect.ball_qwsk]: trail(
    tail(hue.green, 170, 70),
    steady('dragon', 130, { at: [-56, 12], mirrored: true, bob: 8 }),
    ball({ tint: hue.gold }),
  ),
  [Effect.ball_xjzj]: trail(
    tail(hue.pale, 150, 34),
    stream('banana', 30, 3, behind(140), { spin: 1 }),
    steady('banana', 56, { spin: -1 }),
  ),
  [Effect.ball_jxjs]: trail(
    tail(hue.violet, 180, 40),
    stream('star', 30, 7, behind(180), { tint: hue.gold, spread: [0, 22], spin: 0.6 }),
    halo(hue.pale, 76),
    ball(),
  ),
  [Effect.ball_ttcs]: trail(
    tail(hue.pink),
    stream('heart', 30, 6, [-150, 26], { spread: [0, 22] }),
    steady('heart', 58, { throb: 0.14 }),
  ),
  [Effect.ball_heidong]: trail(
    tail(hue.dark, 160, 84),
    steady('swirl', 116, { tint: hue.violet, spin: 1 }),
    orbit('spark', 20, 4, [52, 40]),
    steady('hole', 52, { throb: 0.1 }),
  ),
  [Effect.ball_fish]: trail(
    tail(hue.blue, 180, 64),
    stream('dome', 26, 6, [-150, 30], { tint: hue.ice, spread: [0, 24] }),
    steady('wave', 84, { at: [-44, 6], mirrored: true }),
    steady('fish', 70, { mirrored: true, throb: 0.08 }),
  ),
  [Effect.ball_trial]: trail(stream('ball', 34, 5, behind(150), { tint: hue.ice, alpha: 0.55, endScale: 0.7 }), ball()),
  [Effect.effect_sdsm]: trail(lightning, ball({ tint: hue.pale })),
  [Effect.ball_ldjds]: trail(
    tail(hue.red, 230, 90),
    stream('wisp', 64, 7, behind(190), { tint: hue.gold, angle: 90, spread: [0, 20] }),
    flicker('bolt', [50, 100], 3, { tint: hue.pale, at: [-40, 0], angle: 80 }),
    ball({ tint: hue.orange }, 42),
  ),
  [Effect.ball_fjlx]: trail(
    stream('smoke', 44, 6, behind(190), { at: [-40, 0], endScale: 1.4, alpha: 0.85 }),
    steady('rocket', 84, { angle: -45, at: [-30, 0] }),
    ball({ at: [10, 0] }),
  ),
  [Effect.ball_bstnl]: trail(
    tail(hue.white, 160, 60),
    steady('tornado', [80, 130], { angle: -90, at: [-58, 0], throb: 0.1 }),
    ball(),
  ),
  [Effect.ball_number_lzqs]: { idle2: devil },
  [Effect.ball_number_sfss]: trail(
    tail(hue.pale, 190, 56),
    stream('feather', 28, 4, [-150, -24], { spread: [0, 24], spin: 0.5 }),
    steady('wing', 62, { at: [-30, 24], throb: 0.22 }),
    ball(),
    steady('ring', [38, 14], { tint: hue.gold, at: [0, 28] }),
  ),
  [Effect.ball_clsq]: {
    idle1: scene(0.5, wave('ring', 120, { tint: hue.cyan }), halo(hue.cyan), ball()),
    idle2: scene(0.5, steady('swirl', 92, { tint: hue.cyan, spin: -1 }), ball()),
    idle3: scene(
      0.5,
      tail(hue.cyan, 240, 66),
      stream('slash', [26, 70], 5, behind(190), { endScale: 1.3 }),
      ball({ tint: hue.cyan }),
    ),
  },

  // Where the foot or the post meets it
  [Effect.ball_jzcs]: {
    player: scene(0.4, wave('ring', [50, 130]), pop('target', 64), burst('spark', 22, 5, 60, { tint: hue.pale })),
  },
  [Effect.ball_hit_doorframe]: {
    idle1: scene(
      0.6,
      wave('ring', 170),
      pop('impact', 120, { tint: hue.pale, during: [0, 0.6] }),
      burst('star', 30, 6, 110, { tint: hue.gold, spin: 1, fall: 30 }),
    ),
  },
};
