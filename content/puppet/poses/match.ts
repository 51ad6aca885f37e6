import { type Animation, cycle, hop, keyed, type PuppetPose, swing } from '../pose';
import { armsUp, both, breathe, ease, runPose, squat, walkPose } from './basics';

/** Low and ready, arms apart. */
const ready: PuppetPose = { ...squat(28), nl: 8, fl: 42, lean: -14, nod: 10, na: -48, ne: 40, fa: 48, fe: 30 };

/** The right leg strikes; the ball leaves at the second key. */
const kick = (hit: number, power: number, end: number): Animation =>
  keyed([
    [0, ease],
    [
      hit * 0.6,
      { nl: -58 * power, nk: -80 * power, lean: -10, fl: 12, fk: -14, na: 46 * power, fa: -50 * power, ne: 20 },
    ],
    [
      hit,
      { nl: 82 * power, nk: -4, nf: -20, lean: 15 * power, fl: -8, fk: -4, na: -70 * power, fa: 62 * power, air: 3 },
    ],
    [hit + 0.2, { nl: 74 * power, nk: -24, air: 0 }],
    [end, { ...ease, nk: 0, fk: 0, lean: 0, air: 0 }],
  ]);

const heading = keyed([
  [0, ease],
  [0.14, { ...squat(34), ...both(-40, 30), lean: -8, air: 0 }],
  [0.32, { nl: -24, nk: -50, fl: -10, fk: -40, ...both(-100, 30), lean: 20, nod: 18, air: 38 }],
  [0.42, { lean: -26, nod: -26, ...both(-60, 40), air: 42 }],
  [0.64, { nl: 10, nk: -20, fl: 10, fk: -20, lean: -4, nod: 0, air: 0 }],
  [0.9, { ...ease, nk: 0, fk: 0, lean: 0 }],
]);

const volley = keyed([
  [0, ease],
  [0.15, { ...squat(30), lean: -8, air: 0 }],
  [0.3, { nl: -50, nk: -80, fl: 20, fk: -50, ...both(-80, 10), lean: 0, air: 34 }],
  [0.42, { nl: 96, nk: -2, nf: -20, fl: -20, fk: -50, lean: 30, na: -90, fa: 70, air: 40 }],
  [0.7, { nl: 20, nk: -30, fl: 10, fk: -20, lean: 0, air: 0 }],
  [0.95, { ...ease, nk: 0, fk: 0 }],
]);

const overhead = keyed([
  [0, { ...ease, spin: 0 }],
  [0.16, { ...squat(36), spin: 0, air: 0, ...both(-60, 20) }],
  [0.34, { spin: 82, nl: 20, nk: -70, fl: 80, fk: -20, air: 52, ...both(-90, 20) }],
  [0.44, { spin: 112, nl: 104, nk: -4, nf: -20, fl: 10, fk: -60, air: 58 }],
  [0.66, { spin: 92, nl: 60, nk: -50, fl: 40, fk: -60, air: 0 }],
  [0.95, { spin: 88, nl: 50, fl: 40 }],
  [1.3, { ...ease, spin: 0, nk: 0, fk: 0, nf: 5 }],
]);

const slide: PuppetPose = {
  spin: 62,
  nl: 34,
  nk: -4,
  nf: -14,
  fl: 14,
  fk: -66,
  na: -56,
  ne: 10,
  fa: 20,
  fe: 30,
  nod: -26,
};
const tackle = (reach: number): Animation =>
  keyed([
    [0, { ...ease, spin: 0, x: 0 }],
    [0.18, { ...slide, x: reach * 0.4 }],
    [0.5, { ...slide, nl: 42, x: reach }],
    [0.75, { ...slide, x: reach }],
    [1, { ...ease, spin: 0, nk: 0, fk: 0, nod: 0, x: reach }],
  ]);

const onBack: PuppetPose = { spin: 90, nl: 24, nk: -40, fl: 8, fk: -10, ...both(-14, 24, 60, 40), nod: -6 };
const onFace: PuppetPose = { spin: -90, nl: 6, nk: -20, fl: -4, fk: -6, ...both(150, 20, 160, 10), nod: 12 };

/** Thrown into a lying pose, which stays. */
const fall = (lying: PuppetPose, lift: number): Animation =>
  keyed(
    [
      [0, { ...ease, spin: 0, air: 0, signSize: 0, signX: lying.spin! > 0 ? -70 : 34, signY: -64 }],
      [0.2, { ...lying, spin: lying.spin! * 0.6, nl: 60, fl: 40, air: lift }],
      [0.4, { ...lying, air: 0 }],
      [0.5, { air: 6, nl: 40 }],
      [0.62, { ...lying, air: 0, signSize: 0.9 }],
      [1.2, lying],
    ],
    'spark',
  );

const rolling = (time: number): PuppetPose => ({
  spin: 90 + swing(time, -16, 16),
  nl: 96,
  nk: -112,
  fl: 30,
  fk: -30,
  ...both(62, 50, 70, 50),
  nod: -14,
});

const power = keyed(
  [
    [0, { ...ease, signSize: 0 }],
    [0.25, { ...squat(30), ...both(30, 120, 30, 120), lean: -16, nod: -10, air: 0, signSize: 0.4 }],
    [0.42, { ...armsUp, nl: -12, nk: 0, nf: 6, fl: 12, fk: 0, ff: -6, lean: 6, nod: 8, air: 20, signSize: 1.2 }],
    [0.7, { ...armsUp, air: 0, signSize: 1 }],
    [1.1, { ...ease, nk: 0, fk: 0, lean: 0, nod: 0, reach: 1, signSize: 0 }],
  ],
  'spark',
);

const feint = keyed([
  [0, { ...runPose(0), turn: 1 }],
  [0.2, { ...ready, turn: 0.4 }],
  [0.35, { ...ready, turn: -1, lean: -18 }],
  [0.5, { ...ready, turn: -0.4, x: 6 }],
  [0.65, { ...runPose(0.25), turn: 1, x: 12 }],
  [0.9, { ...ease, nk: 0, fk: 0, lean: 0, nod: 0, x: 0 }],
]);

const cheerJump = cycle(0.8, time => ({
  ...armsUp,
  fe: swing(time, 0, 30, 0, 2),
  ne: swing(time, 0, -30, 0, 2),
  ...(hop(time) > 0.3 ? { nl: -20, nk: -50, fl: 10, fk: -40 } : squat(14)),
  air: Math.max(0, hop(time) - 0.3) * 80,
  nod: 8,
}));

const despair = cycle(
  1.8,
  time => ({ ...breathe(time, { nl: -4, fl: 4, nf: 4, ff: -4, lean: -16, nod: -20 }), ...both(8, 6, 16, 6) }),
  'sweat',
);

const kneeling = cycle(
  1.4,
  time => ({
    nl: 8,
    nk: -98,
    nf: -40,
    fl: 78,
    fk: -84,
    lean: -18 + swing(time, -3, 3),
    nod: -22,
    ...both(50, 70, 60, 80),
  }),
  'tears',
);

const wall: PuppetPose = { ...ease, ...both(24, 40, 20, 46), lean: -3 };

/** What players do in a match. */
export const match: Record<string, Animation> = {
  idle4: cycle(1, time => ({ ...breathe(time, ease), ...both(-30, 40), air: hop(time, 2) * 4 })),
  shoot: kick(0.38, 1, 0.95),
  short_pass1: kick(0.35, 0.62, 0.85),
  short_pass2: kick(0.35, 0.72, 0.85),
  up_kick: kick(0.38, 1.12, 1),
  throw_ball: keyed(
    [
      [0, { ...ease, ballX: 12, ballY: 56 }],
      [0.25, { na: 150, ne: 10, fa: 152, fe: 10, reach: 1.7, lean: 14, ballX: 4, ballY: 134 }],
      [0.4, { na: 112, ne: 6, fa: 116, fe: 6, reach: 1.4, lean: -12, ballX: 54, ballY: 92 }],
      // From here on the match's own ball flies: this one is out of sight.
      [0.45, { ballX: 6000 }],
      [0.9, { ...ease, lean: 0, reach: 1 }],
    ],
    'ball',
  ),
  jump_heading_shoot: heading,
  jump_shoot: volley,
  overhead_kick: overhead,
  sliding_tackle: tackle(26),
  sliding_tackle_3: tackle(40),
  break_through: cycle(0.46, time => ({
    ...runPose(time),
    lean: -22 + swing(time, -4, 4),
    nod: 14,
    ...both(swing(time, -74, 20), 40, swing(time, 20, -74), 40),
  })),
  swivel: feint,
  guard: cycle(0.6, time => ({ ...ready, x: swing(time, -2, 2), air: hop(time, 2) * 3, fl: swing(time, 34, 46) })),
  defend1: cycle(1, time => ({ ...ready, stretch: swing(time, 1, 1.04) })),
  defend4: keyed([
    [0, ease],
    [0.25, { ...ready, ...both(-84, 20, 84, 20), air: 10 }],
    [0.45, { ...ready, ...squat(38), air: 0 }],
    [0.8, ready],
  ]),
  loot: keyed([
    [0, ready],
    [0.2, { ...ready, nl: 66, nk: -16, lean: 4 }],
    [0.45, { ...ready, nl: 30, nk: -40 }],
    [0.7, ready],
  ]),
  move_crabwalk: cycle(0.7, time => ({
    ...ready,
    nl: swing(time, -6, 26),
    fl: swing(time, 52, 24),
    air: hop(time, 2) * 3,
  })),
  fall_down: fall(onBack, 26),
  fall_down2: cycle(
    1.2,
    time => ({
      ...onBack,
      nl: swing(time, 24, 34),
      nod: swing(time, -6, 0),
      signX: -70,
      signY: swing(time, -64, -56),
      signSize: 0.8,
    }),
    'spark',
  ),
  fall_down_front: fall(onFace, 20),
  fall_down_fake_loop: cycle(0.9, rolling, 'tears'),
  zhuang: keyed([
    [0, ease],
    [0.2, { lean: 14, na: 40, ne: 90, fa: 40, fe: 90 }],
    [0.35, { lean: -34, nl: -30, nk: -10, fl: 44, fk: -30, x: 16, nod: 14 }],
    [0.8, { ...ease, lean: 0, nk: 0, fk: 0, nod: 0, x: 0 }],
  ]),
  win: cheerJump,
  lose: despair,
  lose1: kneeling,
  renqiang: cycle(1.4, time => breathe(time, wall)),
  renqiang_jump: keyed([
    [0, wall],
    [0.15, { ...wall, ...squat(26), air: 0 }],
    [0.4, { ...wall, nk: -24, fk: -24, air: 34 }],
    [0.65, { ...wall, ...squat(14), air: 0 }],
    [0.85, { ...wall, nk: 0, fk: 0, nf: 5, ff: -5 }],
  ]),
  aixin_eye: cycle(
    1,
    time => ({ ...breathe(time, ease), ...both(46, 118, 52, 110), signSize: swing(time, 0.8, 1.15, 0, 2) }),
    'heart',
  ),
  skill: power,
  march: cycle(0.8, time => ({ ...walkPose(time), ...both(-30, 90, 30, 90), nod: 4 })),
};
