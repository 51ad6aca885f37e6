/*
 * Gives people in the streets their motions, nearly all of them loops. Partial poses for what is
 * carried or felt are spread over `ease` when standing, or handed to `walkWith` and `runWith` when
 * moving, so an idle and a moving version share one pose. Values that sway are written after the
 * spread, or the fixed ones would replace them. `onBall` adds 26 to any height a pose has,
 * counting a missing one as 0; `user_caiqiu_fall1` starts at that same 26 and then lets figure and
 * ball part.
 */
import { type Animation, cycle, hop, keyed, type PuppetPose, swing } from '../pose';
import { armsUp, both, breathe, ease, runPose, runWith, squat, walkPose, walkWith } from './basics';

/** Carrying something big before the chest, over the head, and holding up a pole with both hands. */
const carrying: PuppetPose = { na: 58, ne: 32, fa: 62, fe: 28, lean: 5 };
/**
 * The two sides mirror each other, -128 with 128 and -10 with 10. `lean` is left open, and
 * `hengfu_move` sets it to -5 for running.
 */
const overHead: PuppetPose = { na: -128, ne: -10, fa: 128, fe: 10, reach: 1.35, nod: 4 };
/**
 * Both users replace the `lean`: `lapao_idle` swings it between 4 and 12, and `lapao_move` sets it
 * to -4.
 */
const firing: PuppetPose = { na: 104, ne: 26, fa: 108, fe: 20, lean: 6 };
/**
 * Has no `lean` or `nod`, so standing and walking keep their own under the tray.
 */
const tray: PuppetPose = { fa: 92, fe: 66, na: -14, ne: 20 };
/**
 * `anger_idle` adds a moving `nl` and `nk` to this, while `anger_move` leaves the legs to
 * `walkWith`.
 */
const angry: PuppetPose = { na: -34, ne: 104, fa: 26, fe: 104, lean: -8, nod: 4 };
/**
 * `nanshou_idle` keeps this `lean` and `nod`, but `tu` and `idle_tanqi` write swings over both. In
 * `tu` the `lean` moves between -14 and -30, deeper than the -10 here.
 */
const sad: PuppetPose = { na: 4, ne: 8, fa: 14, fe: 8, lean: -10, nod: -18 };

/** Feet on a rolling ball. */
const onBall = (pose: PuppetPose): PuppetPose => ({ ...pose, air: 26 + (pose.air ?? 0) });

/**
 * Returns just the three values that talking moves. `talk` spreads them after `breathe`, so they
 * win there and the rest of the body goes on breathing; `talk_move` lays the same gestures over a
 * walk.
 */
const talking = (time: number): PuppetPose => ({
  fa: swing(time, 30, 70, 0, 2),
  fe: swing(time, 60, 96, 0.2, 2),
  nod: swing(time, -4, 5, 0, 3),
});

/**
 * Takes the time as a share of the cycle, so one stroke fits any length: `idle3` makes it in 0.8
 * seconds and `user_qiaozhuan` in 0.57. It starts from `ease` and is passed to `cycle` directly,
 * needing no pose below it.
 */
const hammering = (time: number): PuppetPose => ({
  ...ease,
  lean: swing(time, 6, -16, 0.1),
  na: swing(time, 170, 50),
  ne: 24,
  fa: 40,
  fe: 50,
});

/**
 * Shared by standing and walking behind the mower. It sets no `x` or `nod`, which `user_gecao`
 * adds as a slight shake of 2 and 3 either way.
 */
const mowing: PuppetPose = { na: 46, ne: 26, fa: 54, fe: 18, lean: -14 };

/** What people do in the streets. */
export const town: Record<string, Animation> = {
  move2: cycle(0.46, time => ({ ...runPose(time), lean: -20, ...both(-70 + swing(time, 0, 12), -10, -50, -10) })),
  kaixin_idle: cycle(
    0.9,
    time => ({ ...ease, ...both(-60, 100, 60, 100), air: hop(time, 2) * 9, nod: swing(time, -6, 6) }),
    'note',
  ),
  anger_idle: cycle(0.7, time => ({ ...ease, ...angry, nl: swing(time, -5, 14), nk: swing(time, 0, -30) }), 'anger'),
  anger_move: cycle(0.7, time => walkWith(time, angry), 'anger'),
  idle3: cycle(0.8, hammering, 'hammer'),
  hengfu_idle: cycle(0.9, time => ({ ...ease, ...overHead, air: hop(time, 2) * 5 })),
  hengfu_move: cycle(0.6, time => runWith(time, { ...overHead, lean: -5 })),
  lapao_idle: cycle(0.8, time => ({ ...ease, ...firing, lean: swing(time, 4, 12), air: hop(time, 2) * 5 }), 'note'),
  lapao_move: cycle(0.6, time => runWith(time, { ...firing, lean: -4 }), 'note'),
  box_idle: cycle(1.5, time => breathe(time, { ...ease, ...carrying })),
  box_move: cycle(0.7, time => walkWith(time, { ...carrying, lean: 3, air: hop(time, 2) * 2 })),
  idle_tuopan: cycle(1.5, time => breathe(time, { ...ease, ...tray }), 'tray'),
  move_tuopan: cycle(0.8, time => walkWith(time, tray), 'tray'),
  drink: cycle(1.5, time => ({ ...ease, fa: 40 + hop(time) * 30, fe: 70 + hop(time) * 30, nod: hop(time) * 14 })),
  tu: cycle(0.5, time => ({ ...ease, ...sad, lean: swing(time, -14, -30), nod: swing(time, -10, -26) }), 'anger'),
  user_caiqiu_idle: cycle(
    1.1,
    time => onBall({ ...ease, ...both(-78, 0, 78, 0), spin: swing(time, -5, 5), ballSpin: swing(time, -20, 20) }),
    'ball',
  ),
  user_caiqiu_idle2: cycle(
    0.5,
    time => onBall({ ...ease, ...both(-120, 0, 110, 0), spin: swing(time, -12, 12), ballSpin: swing(time, -50, 50) }),
    'ball',
    'sweat',
  ),
  user_caiqiu_move: cycle(
    0.6,
    time => onBall({ ...walkPose(time), ...both(-80, 10, 80, 10), ballSpin: -360 * time }),
    'ball',
  ),
  user_caiqiu_fall1: keyed(
    [
      [0, { ...ease, ballX: 0, ballSpin: 0, air: 26, spin: 0 }],
      [0.25, { ...both(-140, 0, 120, 0), spin: 40, nl: 60, fl: 40, air: 44, ballX: 40, ballSpin: -120 }],
      [0.5, { spin: 90, nl: 50, nk: -30, air: 0, ballX: 130, ballSpin: -400 }],
      [1.2, { spin: 90, nl: 24, ballX: 300, ballSpin: -900 }],
    ],
    'ball',
  ),
  user_caiqiu_fall2: cycle(
    1,
    time => ({
      spin: 90,
      nl: swing(time, 20, 34),
      nk: -30,
      ...both(-100, 10, 90, 10),
      nod: swing(time, -8, 0),
      signX: -106,
      signY: swing(time, -70, -60),
    }),
    'spark',
  ),
  user_yiwen_idle: cycle(
    1.8,
    time => ({ ...breathe(time, ease), fa: 66, fe: 122, nod: swing(time, 4, 12), signY: swing(time, 0, 5) }),
    'question',
  ),
  user_gecao: cycle(0.5, time => ({ ...ease, ...mowing, x: swing(time, -2, 2), nod: swing(time, -3, 3) }), 'mower'),
  user_gecao_move: cycle(0.6, time => walkWith(time, mowing), 'mower'),
  user_qiaozhuan: cycle(0.57, hammering, 'hammer'),
  jingya_idle: cycle(
    0.9,
    time => ({
      ...ease,
      ...both(-112, 40, 112, 40),
      lean: 6,
      air: hop(time, 2) * 4,
      signSize: swing(time, 0.9, 1.15, 0, 2),
    }),
    'surprise',
  ),
  nanshou_idle: cycle(1.8, time => breathe(time, { ...ease, ...sad }), 'tears'),
  idle_tanqi: cycle(2, time => ({ ...ease, ...sad, lean: swing(time, -4, -14), nod: swing(time, -6, -20) }), 'sweat'),
  jianxiao_idle: cycle(0.7, time => ({
    ...ease,
    fa: 70,
    fe: 128,
    na: -30,
    ne: 96,
    nod: swing(time, -8, 0, 0, 2),
    stretch: swing(time, 1, 1.03, 0, 2),
  })),
  talk: cycle(1.6, time => ({ ...breathe(time, ease), ...talking(time) })),
  talk_move: cycle(0.9, time => walkWith(time, talking(time))),
  cheer: cycle(
    0.7,
    time => ({ ...armsUp, ...squat(swing(time, 2, 16, 0, 2)), air: hop(time, 2) * 12, nod: 6 }),
    'note',
  ),
  cheer_idle: cycle(1, time => ({
    ...ease,
    fa: swing(time, 106, 134, 0, 2),
    fe: 12,
    reach: 1.25,
    nod: swing(time, -4, 6, 0, 2),
  })),
  cry: cycle(0.8, time => ({ ...ease, ...both(74, 126, 80, 118), lean: -8, nod: swing(time, -16, -8, 0, 2) }), 'tears'),
  sit: cycle(1.6, time => breathe(time, { nl: 82, nk: -80, fl: 86, fk: -84, na: 20, ne: 30, fa: 30, fe: 30 })),
};
