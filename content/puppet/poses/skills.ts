/*
 * Builds the motion for each skill out of a few shared poses. Poses are partial objects spread
 * over one another, so where two name the same value the later one wins. `cycle` works out a pose
 * from the time as a share of its length, while `keyed` takes poses at given seconds. `gesture`
 * and `leap` wrap `keyed` so that the figure starts and ends upright, `spinKick` adds a turn to a
 * gesture, and `dash` lays a pose over the run. The three tables are merged at the end, a later
 * entry replacing an earlier one of the same name.
 */
import { type Animation, cycle, type Extra, hop, keyed, type PuppetPose, swing, twirl } from '../pose';
import { armsUp, both, breathe, ease, runPose, squat } from './basics';

/** Standing again, whatever was bent or lifted before. */
const upright: PuppetPose = { ...ease, nk: 0, fk: 0, lean: 0, nod: 0, air: 0, reach: 1 };
/**
 * `leap` uses this for take-off and landing alike. `air: 0` is what brings the figure down again:
 * `skill_qwsk` is 76 up at 0.45 seconds and back at 0 at 0.75.
 */
const crouch: PuppetPose = { ...squat(38), lean: -18, air: 0 };
/**
 * Names neither `air` nor `spin`, because they differ by use: `skill_rzcq` rolls at a fixed height
 * of 6, while `leap` puts in its own height and spin for `skill_qsbf`.
 */
const tucked: PuppetPose = { nl: 80, nk: -120, fl: 84, fk: -120, ...both(50, 80, 50, 80) };
/**
 * An overlay, meant to be spread after a fuller pose: placed before one that names `reach`, its
 * 1.6 would be lost.
 */
const spread: PuppetPose = { ...both(-92, 0, 92, 0), reach: 1.6 };
/**
 * `skill_welbrant1` swings `fa` between 84 and 108, evenly round the 96 given here. In
 * `skill_mfryq` the next key puts the longer `reach` back to 1.
 */
const pointing: PuppetPose = { ...ease, fa: 96, fe: 0, reach: 1.5, na: -40, ne: 100, lean: -6 };
/**
 * Windup for `struck`: `nl`, `na`, `fa` and `lean` change sign between the two. `gesture` gets
 * here at 60% of the peak, leaving 40% for the strike. In `line4_skill_shoot`, `nl` goes from -96
 * at 0.252 seconds to 96 at 0.42.
 */
const backswing: PuppetPose = { nl: -70, nk: -86, fl: 12, fk: -16, lean: -14, na: 56, fa: -60 };
/**
 * Leaves out `air`, since kicks differ in height: `spinKick` and `leap` put in theirs, and
 * `line4_skill_shoot` adds 18 itself.
 */
const struck: PuppetPose = { nl: 96, nk: -2, nf: -20, fl: -10, fk: -8, lean: 20, na: -84, fa: 70 };
/**
 * Used in a loop, in a key and at the top of a leap. It sets neither `air` nor `spin`, so
 * `skill_rxcq`, `skill_txfc2` and `leap` each supply both.
 */
const flyingKick: PuppetPose = { nl: 84, nk: 0, nf: -20, fl: 30, fk: -110, lean: 16, ...both(-80, 20, 50, 90) };

/** Runs with something else in his arms or his back. */
const dash = (seconds: number, pose: (time: number) => PuppetPose, ...shows: Extra[]): Animation =>
  cycle(seconds, time => ({ ...runPose(time), ...pose(time) }), ...shows);

/** Gathers himself, shows a pose at `peak` seconds, holds it, and stands again. */
const gesture = (before: PuppetPose, shown: PuppetPose, peak: number, end: number, ...shows: Extra[]): Animation =>
  keyed(
    [
      [0, upright],
      [peak * 0.6, { ...upright, ...before }],
      [peak, { ...upright, ...shown }],
      [peak + (end - peak) * 0.6, { ...upright, ...shown, air: 0 }],
      [end, upright],
    ],
    ...shows,
  );

/** Leaps, turns over by `spin` degrees until he is at his highest, and lands on his feet. */
const leap = (inAir: PuppetPose, height: number, spin: number, peak: number): Animation =>
  keyed([
    [0, { ...upright, spin: 0 }],
    [peak * 0.4, { ...crouch, spin: 0 }],
    [peak, { ...inAir, air: height, spin }],
    [peak + 0.3, { ...crouch, spin: Math.abs(spin) > 100 ? Math.sign(spin) * 360 : 0 }],
    [peak + 0.6, upright],
  ]);

/** Turns round himself, and strikes at `hit` seconds. */
const spinKick = (hit: number, turns: number, height: number): Animation => {
  // Must be the same length that `gesture` gets as its end, because the turn below is timed by it.
  // With `hit` 0.45 the clip lasts 0.95 seconds: the strike pose is held until 0.75, by then at
  // `air` 0, and the last 0.2 seconds lead back to `upright`.
  const seconds = hit + 0.5;
  // The windup is already at 70% of the height, so the jump rises into the strike. For
  // `skill_jdyz`, with height 30, `air` is 21 at 0.27 seconds and 30 at 0.45.
  const kick = gesture({ ...backswing, air: height * 0.7 }, { ...struck, air: height }, hit, seconds);
  // `time` is a share of the whole clip, so it is turned into seconds and divided by `hit` to give
  // the progress towards the strike. `Math.min` ends the turning there; without it the figure
  // would go on turning while landing. With `hit` 0.45, a `time` of 0.5 gives about 1.06, held at
  // 1.
  return { ...kick, at: time => ({ ...kick.at(time), turn: twirl(Math.min(1, (time * seconds) / hit), turns) }) };
};

/**
 * In `skill_fjms` the crouch comes at 0.27 seconds, the height of 26 at 0.45, the ground at 0.9
 * and `upright` at 1.2. `skill_flzz` is keyed by hand because it ends spread out, where `gesture`
 * would add a return to `upright`.
 */
const ofKeepers: Record<string, Animation> = {
  line0_skill_addhp: cycle(
    1.1,
    time => ({
      ...ease,
      fa: 110,
      fe: 96,
      na: -30,
      ne: 90,
      lean: 10,
      nod: swing(time, 14, 26, 0, 3),
      signSize: swing(time, 0.7, 1.1, 0, 2),
    }),
    'heart',
  ),
  line0_skill_adddef: cycle(
    1.1,
    time => ({ ...squat(swing(time, 34, 22)), ...spread, stretch: swing(time, 0.96, 1.12) }),
    'openHands',
  ),
  line0_skill_disruption: cycle(
    0.55,
    time => ({
      ...squat(16),
      ...both(swing(time, -140, -70), 40, swing(time, 70, 140), 40),
      reach: 1.4,
      x: swing(time, -12, 12),
      nod: swing(time, -14, 14),
    }),
    'openHands',
    'note',
  ),
  skill_gtgr: cycle(
    0.55,
    time => ({
      ...squat(24),
      ...both(swing(time, 20, 60), 110, swing(time, 60, 20), 110),
      lean: 8,
      nod: 14,
      stretch: 1.1,
    }),
    'anger',
  ),
  skill_lsshs: cycle(
    0.37,
    time => ({ ...squat(20), ...both(swing(time, -150, -40), 0, swing(time, 40, 150, 0.25), 0), reach: 1.9 }),
    'openHands',
  ),
  skill_fjms: gesture(
    { ...crouch, ...both(40, 110, 40, 110) },
    { ...armsUp, reach: 1.8, stretch: 1.15, air: 26 },
    0.45,
    1.2,
    'openHands',
    'spark',
  ),
  skill_flzz: keyed(
    [
      [0, upright],
      [0.4, { ...crouch, ...spread }],
      [0.9, { ...armsUp, ...squat(0), lean: 6, stretch: 1.3, reach: 1.9 }],
      [1.8, { ...squat(24), ...spread, lean: -8, stretch: 1.25 }],
    ],
    'openHands',
  ),
  skill_empj: gesture(
    { ...both(-120, 40, -100, 40), lean: 14 },
    { ...both(90, 0, 96, 0), reach: 1.7, lean: -20 },
    0.3,
    0.9,
    'openHands',
  ),
  skill_bfgr: keyed(
    [
      [0, upright],
      [0.5, { ...crouch, ...both(30, 120, 30, 120) }],
      [1.2, { ...squat(6), ...armsUp, lean: 6, air: 44 }],
      [1.9, { ...spread, air: 52 }],
      [2.2, { ...crouch, ...both(60, 0, 70, 0) }],
      [2.9, upright],
    ],
    'openHands',
  ),
  skill_xwz: gesture(
    { fa: -70, fe: 100, lean: 14 },
    { fa: 92, fe: 0, reach: 2, lean: -22, nl: -30, fl: 34, fk: -30 },
    0.35,
    1,
  ),
  skill_xzbw: cycle(0.8, time => ({ ...squat(14), ...spread, turn: twirl(time, 2), air: swing(time, 0, 16) })),
};

/**
 * A loop has to end as it began or it jumps at each round: `skill_rzcq` spins by exactly -360, and
 * `skill_rxcq` keeps its spin fixed and moves only its height. `skill_txfc2` is keyed and not a
 * gesture because it ends on the ground at a spin of 60 instead of standing up.
 */
const ofDefenders: Record<string, Animation> = {
  line12_skill_jingzhunqiangduan: gesture(
    { ...crouch, ...spread },
    { nl: 74, nk: 0, nf: -20, fl: 50, fk: -110, lean: 14, ...spread },
    0.22,
    0.7,
    'spark',
  ),
  line12_skill_xiongmengqiangduan: cycle(
    0.55,
    time => ({ spin: 72, nl: 30, fl: 24, nf: -14, ff: -14, ...both(-70, 20, -50, 20), nod: -26, air: hop(time) * 16 }),
    'anger',
  ),
  skill_jjxt: gesture(
    { ...crouch, ...both(30, 120, 30, 120) },
    { ...both(-96, -84, 96, 84), ...squat(12), stretch: 1.16 },
    0.35,
    0.8,
    'spark',
  ),
  skill_rzcq: cycle(0.4, time => ({ ...tucked, spin: -360 * time, air: 6 })),
  skill_rxcq: cycle(0.55, time => ({ ...flyingKick, spin: 24, air: 24 + hop(time) * 12 }), 'anger'),
  skill_xfdtt: cycle(0.4, time => ({ nl: 88, nk: 0, fl: 70, fk: -130, ...spread, lean: 12, turn: twirl(time) })),
  skill_ctzj: dash(0.34, () => ({ lean: -38, nod: 26, ...both(70, 110, -60, 20) }), 'anger'),
  skill_mgsj1: cycle(0.55, time => ({
    spin: -72,
    ...both(150, 6, 160, 6),
    reach: 1.5,
    nl: swing(time, -14, 6),
    fl: swing(time, 6, -14),
    nod: 24,
    air: 22,
  })),
  skill_mgsj2: cycle(
    1,
    time => ({
      spin: -90,
      ...both(150, 20, 160, 10),
      nk: swing(time, -20, -70),
      fk: -10,
      nod: 12,
      signX: 34,
      signY: -64,
    }),
    'spark',
  ),
  skill_kkkk: cycle(0.3, time => ({
    nl: swing(time, 10, 84),
    nk: swing(time, -70, 0),
    fl: -8,
    lean: 14,
    ...both(-60, 90, 60, 90),
    air: 5,
  })),
  skill_gs: keyed([
    [0, upright],
    [0.12, { ...armsUp, nl: 80, nk: -90, air: 18 }],
    [0.22, { ...crouch, lean: -44, ...both(50, 0, 60, 0), reach: 1.5 }],
    [0.7, { lean: -40 }],
    [1, upright],
  ]),
  skill_sm: gesture({ ...crouch, fa: 40, fe: 120 }, { ...pointing, stretch: 1.08 }, 0.3, 1.1, 'surprise'),
  skill_yhby: cycle(
    0.7,
    time => ({
      ...squat(swing(time, 10, 26)),
      ...both(84, swing(time, 0, 50), 92, swing(time, 50, 0)),
      reach: 1.5,
      lean: -14,
    }),
    'anger',
  ),
  skill_gqfs1: gesture(
    { ...crouch, ...both(-60, 20) },
    { ...armsUp, nl: -20, nk: -70, fl: 40, fk: -90, air: 64 },
    0.35,
    0.9,
  ),
  skill_gqfs2: cycle(1, time => breathe(time, { ...ease, ...both(34, 112, 30, 116), lean: 6, nod: 10 })),
  skill_wbbs1: dash(0.4, () => ({ ...both(86, 10, 92, 10), reach: 1.6, lean: -24 })),
  skill_wbbs2: cycle(
    0.6,
    time => ({ ...squat(26), ...both(70, 60, 80, 60), reach: 1.4, lean: swing(time, -20, 8) }),
    'sweat',
  ),
  skill_welbrant1: cycle(
    0.4,
    time => ({ ...pointing, lean: -16, nod: swing(time, -8, 12), fa: swing(time, 84, 108) }),
    'anger',
  ),
  skill_welbrant2: dash(0.4, time => ({ ...armsUp, fe: swing(time, 0, 50) }), 'anger'),
  skill_txfc1: gesture(
    { ...spread, air: 12 },
    { ...crouch, fl: 70, fk: -100, nl: -40, nk: -20, ...both(-80, 10, 60, 0) },
    0.3,
    0.6,
  ),
  skill_txfc2: keyed([
    [0, crouch],
    [0.1, { ...flyingKick, spin: 56, air: 6 }],
    [0.6, { spin: 60, air: 0 }],
  ]),
};

/**
 * `leap` lands by the size of the spin. Beyond 100 either way the turn is completed: 150 in
 * `skill_qwsk` goes on to 360, and -200 in `skill_qsbf` to -360. A smaller one is undone, so -60
 * in `line4_skill_head` returns to 0. In `skill_zfytl` the two angles stay 180 apart and gain 360
 * a round, which closes the loop. `skill_mfryq` names `spin: 0` at 1 second so that its somersault
 * falls between there and 1.7.
 */
const ofAttackers: Record<string, Animation> = {
  line4_skill_head: leap(
    { ...both(-70, 20, -60, 20), nl: -10, nk: -40, fl: -6, fk: -20, lean: -10, nod: -10 },
    46,
    -60,
    0.4,
  ),
  line4_skill_shoot: gesture(
    { ...backswing, nl: -96, lean: -28, stretch: 0.92 },
    { ...struck, air: 18 },
    0.42,
    1,
    'spark',
  ),
  line4_skill_break: dash(0.3, () => ({ lean: -34, nod: 22, ...both(-84, 0, -70, 0) })),
  skill_jdyz: spinKick(0.45, 1, 30),
  skill_qwsk: leap(struck, 76, 150, 0.45),
  skill_sdjg: leap({ ...struck, lean: 0, nl: 110 }, 60, 120, 0.4),
  skill_xjzj: gesture({ ...backswing, spin: -14 }, { ...struck, nl: 70, nf: 30, spin: 24 }, 0.38, 1),
  skill_jxjs: spinKick(0.4, 1, 12),
  skill_dljgt: gesture(
    { ...crouch, ...both(-96, -84, 96, 84) },
    { ...struck, stretch: 1.2, air: 10 },
    0.45,
    1.1,
    'anger',
  ),
  skill_gly: gesture(
    { ...ease, nl: 30, nk: -60, ...spread },
    { nl: -70, nk: -100, lean: -32, ...spread, air: 14 },
    0.38,
    1,
  ),
  skill_bstnl: spinKick(0.6, 2, 48),
  skill_zqegy: leap(flyingKick, 56, 20, 0.4),
  skill_phsy: gesture({ ...pointing, fa: 130 }, struck, 0.6, 1.2, 'spark'),
  skill_gwzy: gesture(
    { ...both(-40, 100, 40, 100), nod: 12 },
    { nl: 64, nk: -6, lean: 8, ...both(-40, 100, 110, 10) },
    0.35,
    1,
    'spark',
  ),
  skill_bwcs: dash(0.32, () => ({ lean: -26, stretch: 0.94 }), 'sweat'),
  skill_zfytl: dash(0.4, time => ({ ...both(360 * time, 0, 360 * time + 180, 0), reach: 1.3, lean: -22 })),
  skill_zsgr: cycle(0.6, time => ({ ...runPose(time), ...spread, turn: twirl(time) })),
  skill_chgr: gesture(
    { nl: -20, nk: -60, lean: -14 },
    { nl: -50, nk: -120, fl: -20, fk: -90, lean: -30, ...spread, air: 26 },
    0.35,
    0.9,
  ),
  skill_hxhjc: cycle(0.4, time => ({
    ...tucked,
    ...both(swing(time, -130, -70), 0, swing(time, 130, 70), 0),
    reach: 1.6,
  })),
  hxhjc_fly: cycle(0.5, time => ({ ...armsUp, spin: -360 * time })),
  skill_yd: keyed(
    [
      [0, { ...upright, spin: 0 }],
      [0.25, { ...armsUp, spin: -50, nk: -60, air: 44 }],
      [0.55, { spin: -90, air: 0 }],
      [1.1, { spin: -90, nk: -90 }],
    ],
    'tears',
  ),
  skill_qjj: gesture(
    { fa: -110, fe: 60, lean: 16 },
    { fa: 110, fe: 0, reach: 1.5, lean: -18, fl: 30, fk: -24 },
    0.5,
    1.1,
  ),
  skill_bsmc: gesture(
    { ...both(46, 118, 52, 110), nod: -10 },
    { ...both(110, 0, 120, 0), reach: 1.5, lean: 8 },
    0.5,
    1.6,
    'heart',
  ),
  skill_xingshi: keyed(
    [
      [0, upright],
      [0.25, { ...armsUp, lean: 14, nl: 70, nk: -90, air: 22 }],
      [0.5, { ...crouch, ...armsUp }],
      [0.7, { ...backswing, air: 20 }],
      [0.9, { ...struck, air: 28 }],
      [1.4, upright],
    ],
    'note',
  ),
  skill_mfryq: keyed(
    [
      [0, upright],
      [0.5, pointing],
      [1, { ...crouch, ...both(30, 120, 30, 120), reach: 1, spin: 0 }],
      [1.7, { ...tucked, air: 90, spin: 360 }],
      [2.3, { ...backswing, air: 50, spin: 360 }],
      [2.56, { ...struck, air: 6 }],
      [2.9, upright],
    ],
    'spark',
  ),
  skill_ldjds_run: dash(0.3, () => ({ lean: -30, ...both(-50, 110, 60, 110) }), 'anger'),
  skill_ldjds_strike: gesture({ ...backswing, nl: -100 }, { ...struck, nl: 116, lean: 34, air: 22 }, 0.2, 0.8, 'anger'),
  skill_htezw_jump: leap({ nl: -70, fl: 80, nk: 0, fk: 0, ...spread }, 50, 0, 0.2),
  skill_htezw_dance: cycle(
    0.8,
    time => ({
      ...squat(swing(time, 6, 28, 0, 2)),
      fa: swing(time, 30, 150),
      fe: 0,
      na: -44,
      ne: 104,
      reach: 1.3,
      lean: swing(time, -12, 12),
      x: swing(time, -8, 8),
    }),
    'note',
  ),
  skill_sdzs: leap({ ...armsUp, nl: 100, nk: 0, fl: 0, fk: -50 }, 110, 130, 0.5),
  skill_sjhf: cycle(
    0.5,
    time => ({ ...squat(22), ...both(swing(time, 20, 70), 110, swing(time, 70, 20), 110), lean: 6, nod: 16 }),
    'anger',
  ),
  skill_qsbf: leap(tucked, 70, -200, 0.4),
  skill_fjlx: spinKick(0.55, 1, 60),
  skill_hlfr1: gesture(
    crouch,
    { lean: -36, nod: 20, ...both(70, 110, 70, 110), nl: -34, fl: 46, fk: -36, x: 20 },
    0.3,
    0.8,
  ),
  skill_hlfr2: leap({ ...tucked, ...armsUp }, 96, 0, 0.35),
};

/** What players do when they use their skills. */
export const skills: Record<string, Animation> = { ...ofKeepers, ...ofDefenders, ...ofAttackers };
