import { type Animation, cycle, hop, keyed, swing, twirl } from '../pose';
import { armsUp, both, ease, squat, walkPose } from './basics';

export const dances: Record<string, Animation> = {
  dance: cycle(
    1,
    time => ({
      ...squat(swing(time, 4, 22, 0, 2)),
      lean: swing(time, -10, 10),
      nod: swing(time, 10, -10),
      ...both(swing(time, -130, -30), 30, swing(time, 30, 130), 30),
    }),
    'note',
  ),
  dance1: cycle(
    0.8,
    time => ({ ...ease, ...both(-90, 80, 90, 80), lean: swing(time, -14, 14), air: hop(time, 2) * 8 }),
    'note',
  ),
  dance2: cycle(1.2, time => ({ ...armsUp, ...squat(10), turn: twirl(time), air: hop(time, 4) * 4 }), 'note'),
  dance3: cycle(
    0.9,
    time => ({
      ...walkPose(time),
      x: swing(time, -10, 10),
      ...both(swing(time, 0, 80), 90, swing(time, 80, 0), 90),
      lean: 10,
    }),
    'note',
  ),
  dance4: cycle(
    1,
    time => ({
      ...squat(26),
      nl: swing(time, -20, 60, 0, 2),
      fl: swing(time, 60, -10, 0, 2),
      ...both(-70, 110, 70, 110),
      lean: 4,
    }),
    'note',
  ),
  dance5: cycle(
    1.2,
    time => ({ ...ease, ...both(-88, swing(time, -60, 60), 88, swing(time, 60, -60)), chest: swing(time, -8, 8) }),
    'note',
  ),
  dance6: cycle(
    0.8,
    time => ({
      ...ease,
      fa: swing(time, 40, 150),
      fe: 10,
      na: -50,
      ne: 100,
      lean: swing(time, -8, 12),
      nl: swing(time, -20, 6),
    }),
    'note',
  ),
  dance8: keyed(
    [
      [0, { ...ease, spin: 0, air: 0 }],
      [0.2, { ...squat(40), ...both(-60, 30) }],
      [0.5, { ...both(-150, 0, 150, 0), nl: 70, nk: -110, fl: 74, fk: -110, spin: 180, air: 40 }],
      [0.8, { ...squat(30), spin: 360, air: 0 }],
      [1.2, { ...armsUp, nl: -14, nk: 0, nf: 5, fl: 14, fk: 0, ff: -5 }],
      [1.7, { ...ease, spin: 360 }],
    ],
    'note',
  ),
  dance10: cycle(
    1.2,
    time => ({ ...squat(18), turn: twirl(time, 2), ...both(-90, 0, 90, 0), lean: swing(time, -6, 6, 0, 2) }),
    'note',
  ),
  dance12: cycle(
    0.8,
    time => ({
      ...squat(swing(time, 0, 30)),
      ...both(-100, swing(time, 0, 90), 100, swing(time, 90, 0)),
      nod: swing(time, -12, 12, 0, 2),
    }),
    'note',
  ),
};
