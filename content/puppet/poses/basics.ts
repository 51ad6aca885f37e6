import { type Animation, cycle, hop, type PuppetPose, swing, tau } from '../pose';

/** At ease: feet a little apart, arms beside the body. */
export const ease: PuppetPose = { nl: -5, fl: 5, nf: 5, ff: -5, na: -9, ne: 16, fa: 9, fe: 14 };

/** Breathing on top of a pose. */
export const breathe = (time: number, pose: PuppetPose): PuppetPose => ({
  ...pose,
  stretch: swing(time, 1, 1.03),
  nod: (pose.nod ?? 0) + swing(time, 0, -2, 0.1),
});

export const both = (na: number, ne: number, fa = -na, fe = ne): PuppetPose => ({ na, ne, fa, fe });

/** Both arms thrown up beside the head. */
export const armsUp: PuppetPose = { na: -122, ne: -14, fa: 122, fe: 14, reach: 1.2 };

/** A squat by so many degrees of the hips. */
export const squat = (depth: number): PuppetPose => ({
  nl: depth,
  nk: -2 * depth,
  nf: depth,
  fl: depth * 0.8,
  fk: -1.8 * depth,
  ff: depth,
});

interface Gait {
  stride: number;
  knee: number;
  arm: number;
  elbow: number;
}

/** Legs and arms of someone who goes to the right; the knee bends while its leg comes forward. */
function gait(time: number, { stride, knee, arm, elbow }: Gait): PuppetPose {
  const leg = (shift: number) => {
    const phase = (time + shift) * tau;
    const hip = stride * Math.sin(phase) + stride * 0.15;
    const bend = -knee * Math.max(0, Math.cos(phase)) - knee * 0.12;
    return { hip, bend, foot: -(hip + bend) * 0.55 };
  };
  const near = leg(0);
  const far = leg(0.5);
  const back = Math.sin(time * tau);
  return {
    nl: near.hip,
    nk: near.bend,
    nf: near.foot,
    fl: far.hip,
    fk: far.bend,
    ff: far.foot,
    na: -arm * back,
    ne: elbow,
    fa: arm * back,
    fe: elbow,
  };
}

const walking: Gait = { stride: 26, knee: 38, arm: 28, elbow: 22 };
const running: Gait = { stride: 48, knee: 92, arm: 52, elbow: 88 };

export const walkPose = (time: number): PuppetPose => ({
  ...gait(time, walking),
  lean: -3,
  nod: swing(time, -2, 2, 0, 2),
});

export const runPose = (time: number): PuppetPose => ({
  ...gait(time, running),
  lean: -13,
  nod: 6,
  air: hop(time, 2, 0.2) * 7,
});

/** Legs that walk under arms that do something else. */
export const walkWith = (time: number, pose: PuppetPose): PuppetPose => ({ ...walkPose(time), ...pose });
export const runWith = (time: number, pose: PuppetPose): PuppetPose => ({ ...runPose(time), ...pose });

export const basics: Record<string, Animation> = {
  idle: cycle(1.6, time => breathe(time, ease)),
  idle1: cycle(2, time => ({ ...breathe(time, ease), chest: swing(time, -2, 2), nod: swing(time, -6, 6) })),
  idle2: cycle(1.2, time => ({ ...breathe(time, ease), ...both(-42, 96), air: hop(time, 2) * 3 })),
  walk: cycle(0.9, walkPose),
  walk_backwards: cycle(0.9, time => ({ ...walkPose(1 - time), lean: 3 })),
  run: cycle(0.55, runPose),
  move: cycle(0.62, time => ({ ...runPose(time), lean: -8, air: hop(time, 2, 0.2) * 4 })),
};
