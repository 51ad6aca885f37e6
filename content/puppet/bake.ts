/*
 * Samples a moving pose at even steps and packs the samples into a skeleton clip, a list of values
 * for each moving part of a bone. For each sample, frameOf turns the controls of the pose into
 * moves of bones, then uses the rig to find the lowest point of the body and sets the figure on
 * the ground. bake rounds the values and drops whatever stays at rest, which keeps clips small.
 */
import type { BoneMoves, SkeletonClip } from '../../src/engine/prefab/SkeletonData';
import type { Animation, PuppetPose } from './pose';
import { type Bone, boneIndex, bones } from './rig';

/** Frames a second. What lies between them is led over, so few are enough. */
export const RATE = 15;

type Frame = Partial<Record<Bone, Partial<Record<keyof BoneMoves, number>>>>;

const limbs: [Bone, keyof PuppetPose][] = [
  ['qugan', 'lean'],
  ['qugan2', 'chest'],
  ['tou', 'nod'],
  ['youdabi', 'na'],
  ['youxiaobi', 'ne'],
  ['youshou', 'nh'],
  ['zuodabi', 'fa'],
  ['zuobi', 'fe'],
  ['zuoshou', 'fh'],
  ['youdatui', 'nl'],
  ['youxiaotui', 'nk'],
  ['youjiao', 'nf'],
  ['zuodatui', 'fl'],
  ['zuoxiaotui', 'fk'],
  ['zuojiao', 'ff'],
];

/** What may touch the ground: points on bones with the thickness of the body there. */
const soles: [Bone, x: number, y: number, radius: number][] = [
  ['youjiao', 14, 0, 7],
  ['youjiao', -4, 0, 7],
  ['zuojiao', 14, 0, 7],
  ['zuojiao', -4, 0, 7],
  ['youxiaotui', 0, 0, 7],
  ['zuoxiaotui', 0, 0, 7],
  ['kudang', 0, 0, 12],
  ['qugan2', 0, 0, 14],
  ['tou', 4, 32, 31],
  ['youshou', 0, -4, 5],
  ['zuoshou', 0, -4, 5],
];

/** Height of the hips, around which a spinning figure turns. */
const MIDDLE = bones[boneIndex('kudang')]!.y;

function frameOf(pose: PuppetPose): Frame {
  const frame: Frame = {};
  // Controls that are zero or not given leave no entry; bake reads a missing one as rest.
  for (const [bone, control] of limbs) if (pose[control]) frame[bone] = { angle: pose[control] };
  // Runs after the loop and spreads the entry made there, otherwise the arm would lose its angle.
  if (pose.reach) for (const arm of ['youdabi', 'zuodabi'] as const) frame[arm] = { ...frame[arm], scaleY: pose.reach };
  const stretch = pose.stretch ?? 1;
  const spin = pose.spin ?? 0;
  // Finds where the spin would carry the hips, so that the next line can shift them back. At 90
  // degrees they land at [-MIDDLE, 0], and the shift is MIDDLE to the right and MIDDLE up.
  const [left, up] = turn([0, MIDDLE], spin);
  const place = { x: (pose.x ?? 0) - left, y: MIDDLE - up };
  // A stretched figure gets narrower: at a stretch of 1.21 the width is divided by 1.1.
  frame.bone = { ...place, angle: spin, scaleX: turned(pose.turn ?? 1) / Math.sqrt(stretch), scaleY: stretch };
  // Needs frame.bone from the line above, since lowest measures the body with it. If the lowest
  // point is at -5 and air is 20, the figure rises by 25 and ends 20 above the ground.
  frame.bone.y = place.y - lowest(frame) + (pose.air ?? 0);
  // What is ridden stays on the ground below its rider.
  frame.che = { y: -frame.bone.y };
  frame.qiu = { x: pose.ballX ?? 0, y: pose.ballY ?? 0, angle: pose.ballSpin ?? 0 };
  const size = pose.signSize ?? 1;
  frame.fuhao = { x: pose.signX ?? 0, y: pose.signY ?? 0, scaleX: size, scaleY: size };
  return frame;
}

/** Nobody is seen thinner than this while turning round. */
const THINNEST = 0.62;

/**
 * Keeps the sign, and with it the side the figure faces: -0.2 becomes -0.62, 0 becomes 0.62 and
 * 0.8 stays.
 */
const turned = (way: number): number => (Math.abs(way) < THINNEST ? (way < 0 ? -THINNEST : THINNEST) : way);

function turn([x, y]: [number, number], angle: number): [number, number] {
  const radians = (angle * Math.PI) / 180;
  return [x * Math.cos(radians) - y * Math.sin(radians), x * Math.sin(radians) + y * Math.cos(radians)];
}

/** The lowest point of the body. */
function lowest(frame: Frame): number {
  return Math.min(...soles.map(([bone, x, y, radius]) => heightOf(frame, bone, [x, y]) - radius));
}

function heightOf(frame: Frame, bone: Bone, point: [number, number]): number {
  let place = point;
  // Climbs from the bone to the root, whose parent is below 0. Each step scales first, then turns,
  // then adds the bone's resting place and its move; another order would give other heights.
  for (let at = boneIndex(bone); at >= 0; at = bones[at]!.parent) {
    const { name, x, y } = bones[at]!;
    const moves = frame[name as Bone] ?? {};
    const [left, up] = turn([place[0] * (moves.scaleX ?? 1), place[1] * (moves.scaleY ?? 1)], moves.angle ?? 0);
    place = [x + (moves.x ?? 0) + left, y + (moves.y ?? 0) + up];
  }
  return place[1];
}

const parts = ['angle', 'x', 'y', 'scaleX', 'scaleY'] as const;

/** Turns a moving pose into the frames that skeletons play. */
export function bake({ seconds, at }: Animation): SkeletonClip {
  // At least one frame, because the next line divides by count. Half a second gives 7.5, rounded
  // to 8.
  const count = Math.max(1, Math.round(seconds * RATE));
  // One sample more than frames, so that both the start at 0 and the end at 1 are included: 8
  // frames have 9 values.
  const frames = Array.from({ length: count + 1 }, (_, i) => frameOf(at(i / count)));
  const clip: SkeletonClip = { frames: count, bones: {} };
  for (const { name } of bones) {
    const moves: BoneMoves = {};
    for (const part of parts) {
      const standing = part.startsWith('scale') ? 1 : 0;
      const digits = standing ? 100 : 10;
      // Scales keep two decimals, angles and places one: 0.987 becomes 0.99 and 12.34 becomes
      // 12.3.
      const values = frames.map(frame => Math.round((frame[name as Bone]?.[part] ?? standing) * digits) / digits);
      // A part that never changes is stored as a single value, or not at all if it is at rest, so
      // lists hold either one value or count + 1.
      if (values.every(value => value === values[0])) {
        if (values[0] !== standing) moves[part] = [values[0]!];
      } else moves[part] = values;
    }
    if (Object.keys(moves).length) clip.bones[boneIndex(name as Bone)] = moves;
  }
  return clip;
}
