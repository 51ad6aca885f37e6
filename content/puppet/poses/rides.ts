import { type Animation, cycle, hop, type PuppetPose, swing } from '../pose';
import { both } from './basics';

/** Height at which riders sit, from their soles. */
const SEAT = 24;

const sitting: PuppetPose = { nl: 78, nk: -72, fl: 82, fk: -76, ...both(52, 36, 58, 32), air: SEAT };
const astride: PuppetPose = { nl: 34, nk: -46, fl: 52, fk: -60, ...both(50, 40, 56, 36), air: 34 };

const rolling = (time: number, pose: PuppetPose, lift: number): PuppetPose => ({
  ...pose,
  air: pose.air! + hop(time, 2) * lift,
  nod: swing(time, -2, 3, 0, 2),
});

/** On carts, on the winged horse and on the saucer: riding, and standing still (the names with 2). */
export const rides: Record<string, Animation> = {
  zuoji: cycle(0.5, time => ({ ...rolling(time, sitting, 2), lean: -8 }), 'cart'),
  zuoji2: cycle(1.6, time => rolling(time, sitting, 0.8), 'cart'),
  zuoji_tianma: cycle(0.6, time => ({ ...rolling(time, astride, 6), lean: -12 }), 'horse'),
  zuoji_tianma2: cycle(1.6, time => rolling(time, astride, 1), 'horse'),
  zuoji_feidie1: cycle(1, time => ({ ...rolling(time, sitting, 0), air: 40 + swing(time, 0, 5), lean: -10 })),
  zuoji_feidie2: cycle(2, time => ({ ...rolling(time, sitting, 0), air: 40 + swing(time, 0, 5) })),
};
