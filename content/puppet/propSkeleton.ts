/*
 * Makes skeletons for things that are a single picture, moved, turned and scaled as a whole.
 * `clip` samples a function of time into rows of numbers for bone 0, and the table of kinds joins
 * such clips with a place for the picture and with animation names. Those names point to clips by
 * index, so reordering a `clips` list means renumbering its `animations`. `propSkeleton` puts a
 * kind and a picture together, while `floatSkeleton` has its own chain of bones, all carried along
 * by the root that its clip rattles.
 */
import type { SkeletonClip, SkeletonData } from '../../src/engine/prefab/SkeletonData';
import { RATE } from './bake';
import { hop, swing, tau } from './pose';

/**
 * A value left out means rest: 0 for angle and position, 1 for size and stretch.
 */
interface Move {
  angle?: number;
  x?: number;
  y?: number;
  /** Size along both axes; `stretch` makes it taller and thinner. */
  size?: number;
  stretch?: number;
}

function clip(seconds: number, at: (time: number) => Move): SkeletonClip {
  // Must come to at least 1, or the division by `frames` below gives NaN.
  const frames = Math.round(seconds * RATE);
  // One sample more than there are frames, so that both `time` 0 and `time` 1 are included: 10
  // frames give 11 moves.
  const moves = Array.from({ length: frames + 1 }, (_, i) => at(i / frames));
  // Rounds to two decimals, so 0.987 is stored as 0.99.
  const row = (value: (move: Move) => number) => moves.map(move => Math.round(value(move) * 100) / 100);
  return {
    frames,
    bones: {
      0: {
        angle: row(({ angle = 0 }) => angle),
        x: row(({ x = 0 }) => x),
        y: row(({ y = 0 }) => y),
        scaleX: row(({ size = 1, stretch = 1 }) => size / stretch),
        scaleY: row(({ size = 1, stretch = 1 }) => size * stretch),
      },
    },
  };
}

const breathing = clip(1.2, time => ({ stretch: swing(time, 0.98, 1.03) }));
const hopping = clip(0.5, time => ({ y: hop(time) * 14, stretch: 0.95 + hop(time) * 0.12, angle: swing(time, -5, 5) }));
/**
 * A whole sine wave starts and ends at 0, so the loop closes without a jerk.
 */
const swaying = clip(0.9, time => ({ y: hop(time, 2) * 9, angle: Math.sin(time * tau) * 13 }));
const turning = clip(1.2, time => ({ y: hop(time, 3) * 12, size: 1, angle: Math.sin(time * tau) * 24 }));
const pulsing = clip(0.6, time => ({ size: swing(time, 0.9, 1.12), angle: swing(time, -4, 4) }));
const arriving = clip(0.5, time => ({ size: time + 0.6 * hop(time) }));
/** The saucer is drawn aslant: this levels it. */
const hovering = clip(1.6, time => ({ y: swing(time, -2.5, 2.5), angle: -14 }));
/**
 * An empty move falls back to the defaults in `clip`, giving rows of 0 and 1.
 */
const still = clip(1, () => ({}));
/**
 * Three factors: growth, done at 0.2; a swelling that peaks at 0.2 and is over at 0.4; and a
 * shrinking that starts at 5/6 and reaches 0 at the end. At 0.2 the size is 1 * 1.25 * 1 = 1.25.
 */
const bursting = clip(0.9, time => ({
  size: Math.min(1, time * 5) * (1 + 0.25 * Math.sin(Math.min(1, time * 2.5) * Math.PI)) * Math.min(1, (1 - time) * 6),
  angle: time * 20,
}));

const rattling = clip(0.25, time => ({ y: hop(time) * 4 }));
/**
 * The factor `1 - time` lets the rocking die away, so the car ends level.
 */
const braking = clip(1, time => ({
  angle: Math.sin(time * tau * 2) * 5 * (1 - time),
  stretch: 1 - hop(time, 2) * 0.04,
}));
/**
 * The square makes the approach slow down: halfway through, only a quarter of the way is left, x
 * -175 and y 65.
 */
const landing = clip(1.2, time => ({ x: -700 * (1 - time) ** 2, y: 260 * (1 - time) ** 2, angle: -14 * (1 - time) }));
const takingOff = clip(2, time => {
  // Stays 0 for the first half, while the plane only shakes. Without `Math.max` the square would
  // turn -1 into 1 and start the plane far away. At 0.75 it is 0.25, so x is 190.
  const flight = Math.max(0, time * 2 - 1) ** 2;
  return { x: 760 * flight, y: 300 * flight + hop(time, 4) * 4, angle: 16 * flight };
});
/**
 * Both axes follow the same hop, so the hand moves along one straight line and back.
 */
const dragging = clip(2.4, time => ({ x: -90 * hop(time, 2), y: 40 * hop(time, 2) }));
const falling = clip(0.4, time => ({ y: 60 * (1 - time) ** 2, stretch: 1 - hop(time) * 0.12 }));
/**
 * Grows to 1.525 at 0.75, then shrinks to 0 within the last quarter.
 */
const popping = clip(0.5, time => ({ size: (1 + time * 0.7) * Math.min(1, (1 - time) * 4), angle: time * 40 }));

/** Animals that stand on the ground, and effects that hang in the air around their place. */
const kinds = {
  chest: {
    place: { x: 0, y: 40, width: 120, height: 120 },
    clips: [still, swaying],
    animations: { idle: 0, '*': 1 },
  },
  parcel: {
    place: { x: 0, y: 40, width: 120, height: 120 },
    clips: [still, falling, popping, swaying],
    animations: { idle: 0, '*_idle1': 1, '*_idle2': 2, '*': 3 },
  },
  gift: {
    place: { x: 0, y: 0, width: 240, height: 240 },
    clips: [arriving, pulsing],
    animations: { idle1: 0, idle2: 1, idle: 1 },
  },
  car: {
    place: { x: 0, y: 130, width: 340, height: 340 },
    clips: [rattling, braking],
    animations: { idle: 0, idle2: 1 },
  },
  ride: {
    place: { x: 0, y: 170, width: 400, height: 380 },
    clips: [rattling, braking, breathing],
    animations: { idle: 0, idle1: 0, idle6: 0, idle2: 1, idle4: 1, idle3: 2 },
  },
  hand: {
    place: { x: 46, y: -46, width: 140, height: 140 },
    clips: [dragging],
    animations: { idle: 0 },
  },
  plane: {
    place: { x: 0, y: 130, width: 380, height: 380 },
    clips: [still, landing, takingOff],
    animations: { idle: 0, idel1: 1, idel3: 2 },
  },
  speaker: {
    place: { x: 0, y: 55, width: 120, height: 150 },
    clips: [still, pulsing],
    animations: { idle1: 0, idle2: 1, idle: 0 },
  },
  pet: {
    place: { x: 0, y: 45, width: 90, height: 90 },
    clips: [breathing, hopping, swaying, turning],
    animations: { idle: 0, move: 1, mvoe: 1, dance: 2, dance1: 2, dance2: 3 },
  },
  effect: {
    place: { x: 0, y: 0, width: 130, height: 130 },
    clips: [pulsing, bursting],
    animations: { idle: 0, '*': 1 },
  },
  saucer: {
    place: { x: 0, y: 16, width: 210, height: 210 },
    clips: [hovering],
    animations: { idle: 0, '*': 0 },
  },
  draw: {
    place: { x: 0, y: 0, width: 130, height: 130 },
    clips: [pulsing, turning],
    animations: { idle: 0, '*': 1 },
  },
  emblem: {
    place: { x: 0, y: 0, width: 170, height: 170 },
    clips: [breathing, arriving],
    animations: { idle: 0, idle2: 1 },
  },
};

/** A skeleton that is one picture, moved as a whole. */
export function propSkeleton(kind: keyof typeof kinds, picture: string): SkeletonData {
  const { place, clips, animations } = kinds[kind];
  // The slot hangs on bone 0, the one that `clip` moves. `clips` and `animations` are shared by
  // all skeletons of a kind, so they must not be changed in place.
  return {
    bones: [{ name: 'root', parent: -1, x: 0, y: 0 }],
    slots: [{ name: 'picture', bone: 0, ...place, picture }],
    skins: {},
    rate: RATE,
    clips,
    animations,
  };
}

/** A parade float: a skin and an animation `idle<quality>` for each quality, and a bone for its banner. */
export const floatSkeleton = (): SkeletonData => ({
  bones: [
    { name: 'root', parent: -1, x: 0, y: 0 },
    { name: 'bone', parent: 0, x: 0, y: 0 },
    { name: 'che', parent: 1, x: 0, y: 0 },
    { name: 'qi', parent: 2, x: 0, y: 200 },
    { name: 'zi', parent: 3, x: 0, y: 118 },
  ],
  slots: [{ name: 'picture', bone: 2, x: 0, y: 150, width: 480, height: 340, picture: 'float/1' }],
  skins: { 'idle*': { picture: 'float/*' } },
  rate: RATE,
  clips: [rattling],
  animations: { idle: 0, 'idle*': 0 },
});
