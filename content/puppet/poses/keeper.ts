import { type Animation, cycle, hop, keyed, type PuppetPose } from '../pose';
import { both, breathe, ease, squat } from './basics';

const ready: PuppetPose = { reach: 1, ...squat(30), lean: -12, nod: 8, na: -42, ne: 60, fa: 62, fe: 40 };
const calm: PuppetPose = { ...ease, reach: 1, nk: 0, fk: 0, lean: 0, nod: 0 };

/** Stretched out in the air, hands first. */
const flying: PuppetPose = { na: 118, ne: 6, fa: 128, fe: 4, reach: 1.75, nl: -8, nk: -30, fl: 12, fk: -12, nod: 18 };

/** Dives to a side: forward (to the right) below 0, and comes to lie. */
const dive = (spin: number, height: number, reach: number): Animation =>
  keyed(
    [
      [0, { ...ready, spin: 0, x: 0, air: 0 }],
      [0.12, { ...squat(42), lean: -20, spin: spin * 0.15 }],
      [0.34, { ...flying, lean: 0, spin, air: height, x: reach * 0.7 }],
      [0.55, { ...flying, spin: -84, air: 0, x: reach }],
      [0.9, { ...flying, na: 110, ne: 40, fa: 116, fe: 40, reach: 1.4, spin: -84, x: reach }],
      [1.3, { ...calm, spin: 0, x: reach }],
    ],
    'openHands',
  );

const jump = keyed(
  [
    [0, ready],
    [0.14, { ...squat(44), air: 0 }],
    [
      0.34,
      { na: -134, ne: -8, fa: 134, fe: 8, reach: 1.5, nl: -16, nk: -40, fl: 14, fk: -30, lean: 4, nod: 20, air: 40 },
    ],
    [0.46, { air: 42 }],
    [0.66, { ...squat(24), air: 0 }],
    [1, calm],
  ],
  'openHands',
);

const hold = keyed(
  [
    [0, { ...ready }],
    [0.2, { na: 64, ne: 50, fa: 70, fe: 46, lean: -6 }],
    [0.36, { na: 40, ne: 78, fa: 46, fe: 76, lean: 8 }],
    [1.1, { ...calm, na: 36, ne: 84, fa: 40, fe: 84 }],
  ],
  'openHands',
);

const smother = keyed(
  [
    [0, { ...ready, spin: 0 }],
    [0.25, { nl: 60, nk: -120, fl: 66, fk: -120, lean: -50, ...both(60, 20, 70, 20), nod: 30 }],
    [0.7, { lean: -56 }],
    [1.1, calm],
  ],
  'openHands',
);

/** What only the one in goal does. */
export const keeper: Record<string, Animation> = {
  block_move: cycle(
    0.6,
    time => ({ ...ready, air: hop(time, 2) * 5, x: Math.sin(time * Math.PI * 2) * 4 }),
    'openHands',
  ),
  block_mid: hold,
  catch_ball: cycle(
    1.4,
    time => breathe(time, { ...calm, na: 36, ne: 84, fa: 40, fe: 84, ballX: 18, ballY: 46 }),
    'ball',
  ),
  block_up: jump,
  block_down: smother,
  block_fall: dive(-84, 10, 34),
  puqiu1: dive(-66, 34, 40),
  puqiu2: dive(-44, 56, 34),
};
