/**
 * A pose in the words of someone who moves a puppet, in degrees and design units; what is left out stands still.
 * Limbs hang down at 0 and swing forward (to the right) with growing angles. `n…` is near, `f…` far.
 */
export interface PuppetPose {
  /** Moves the whole figure; `air` lifts it off the ground, on which it otherwise always stands or lies. */
  x?: number;
  air?: number;
  /** Turns the whole figure around its middle. */
  spin?: number;
  /** 1 faces right, -1 left; between them the figure is seen turning. */
  turn?: number;
  /** Above 1 taller and thinner. */
  stretch?: number;
  /** Upper body, chest and head. */
  lean?: number;
  chest?: number;
  nod?: number;
  /** Arms: shoulder, elbow, wrist. */
  na?: number;
  ne?: number;
  nh?: number;
  fa?: number;
  fe?: number;
  fh?: number;
  /** Above 1 the arms grow longer, to be seen beside the big head. */
  reach?: number;
  /** Legs: hip, knee (which bends backwards below 0), foot. */
  nl?: number;
  nk?: number;
  nf?: number;
  fl?: number;
  fk?: number;
  ff?: number;
  /** The ball or the sign that the animation shows. */
  ballX?: number;
  ballY?: number;
  ballSpin?: number;
  signX?: number;
  signY?: number;
  signSize?: number;
}

export type Control = keyof PuppetPose;

/** Slots that are seen only while an animation plays. */
export type Extra =
  | 'ball'
  | 'tears'
  | 'question'
  | 'surprise'
  | 'anger'
  | 'heart'
  | 'note'
  | 'sweat'
  | 'spark'
  | 'hammer'
  | 'mower'
  | 'tray'
  | 'openHands'
  | 'cart'
  | 'horse';

export interface Animation {
  seconds: number;
  /** The pose at a moment from 0 to 1. */
  at: (time: number) => PuppetPose;
  shows?: readonly Extra[];
}

export const tau = Math.PI * 2;

/** Swings between two values, once a pass or `times` as often; `shift` is a share of a swing. */
export function swing(time: number, from: number, to: number, shift = 0, times = 1): number {
  return from + ((to - from) * (1 - Math.cos((time * times + shift) * tau))) / 2;
}

/** A hop: 0 at both ends of each of the `times` parts, 1 in their middle. */
export const hop = (time: number, times = 1, shift = 0): number => Math.abs(Math.sin((time * times + shift) * Math.PI));

/** From behind to before, and back: what a turn around oneself looks like. */
export const twirl = (time: number, times = 1): number => Math.cos(time * times * tau);

/** An animation that goes round: its end is its start. */
export const cycle = (seconds: number, at: Animation['at'], ...shows: Extra[]): Animation => ({ seconds, at, shows });

type Key = readonly [seconds: number, pose: PuppetPose];

/** An animation through key poses. What a key leaves out goes on to the next one that names it. */
export function keyed(keys: readonly Key[], ...shows: Extra[]): Animation {
  const seconds = keys.at(-1)![0];
  const controls = [...new Set(keys.flatMap(([, pose]) => Object.keys(pose) as Control[]))];
  return {
    seconds,
    shows,
    at: time => Object.fromEntries(controls.map(control => [control, valueAt(keys, control, time * seconds)])),
  };
}

const standing: PuppetPose = { turn: 1, stretch: 1, reach: 1, signSize: 1 };

function valueAt(keys: readonly Key[], control: Control, time: number): number {
  const named = keys.filter(([, pose]) => pose[control] !== undefined);
  const first = named[0]!;
  const rest = standing[control] ?? 0;
  if (time <= first[0]) return first[0] === 0 ? first[1][control]! : ease(rest, first[1][control]!, time / first[0]);
  const next = named.findIndex(([at]) => at >= time);
  if (next < 0) return named.at(-1)![1][control]!;
  const [from, to] = [named[next - 1]!, named[next]!];
  return ease(from[1][control]!, to[1][control]!, (time - from[0]) / (to[0] - from[0]));
}

const ease = (from: number, to: number, ratio: number): number => from + (to - from) * ratio * ratio * (3 - 2 * ratio);
