import { hash } from '../paint/hash';
import { hop, tau } from '../puppet/pose';
import type { Motif } from './motifs';
import type { Layer, Moment } from './scene';

type Pair = [x: number, y: number];
/** A side, or a width and a height. */
type Size = number | Pair;

/** What every kind of layer may be given. */
export interface Look {
  tint?: string;
  /** Its place; for many, that of their source. */
  at?: Pair;
  angle?: number;
  /** Turns in the course of its life. */
  spin?: number;
  alpha?: number;
  mirrored?: boolean;
  /** The part of the scene in which it lives, from 0 to 1. */
  during?: [from: number, to: number];
}

const easeOut = (time: number): number => 1 - (1 - time) ** 3;
/** Comes quickly, stays, and goes. */
const lifetime = (time: number): number => Math.min(1, time * 8, (1 - time) * 4);
/** From -1 to 1, the same on every run. */
const scatter = (of: string, i: number): number => (hash(`${of} ${i * 7}`) % 200) / 100 - 1;
const many = (count: number, make: (i: number) => Layer): Layer[] => Array.from({ length: count }, (_, i) => make(i));

/** A motif that moves as `at` says, from the place and in the time that its look gives it. */
export function moving(motif: Motif, size: Size, look: Look, at: (time: number) => Moment): Layer {
  const { tint, at: [x, y] = [0, 0], angle = 0, spin = 0, alpha = 1, mirrored, during: [from, to] = [0, 1] } = look;
  return {
    picture: `sheet/motifs#${motif}`,
    size: typeof size === 'number' ? [size, size] : size,
    tint,
    at: time => {
      const age = Math.min(1, Math.max(0, (time - from) / (to - from)));
      const moment = at(age);
      return {
        ...moment,
        x: x + (moment.x ?? 0),
        y: y + (moment.y ?? 0),
        angle: angle + spin * 360 * age + (moment.angle ?? 0),
        wide: (moment.wide ?? 1) * (mirrored ? -1 : 1),
        alpha: time < from || time > to ? 0 : alpha * (moment.alpha ?? 1),
      };
    },
  };
}

/** Is there all the time; it may throb by a share of its size, and bob by so many pixels. */
export const steady = (motif: Motif, size: Size, look: Look & { throb?: number; bob?: number } = {}): Layer =>
  moving(motif, size, look, time => ({
    scale: 1 + (look.throb ?? 0) * Math.sin(time * 2 * tau),
    y: (look.bob ?? 0) * hop(time, 2),
  }));

/** Springs up, stays a moment, and fades. */
export const pop = (motif: Motif, size: Size, look: Look = {}): Layer =>
  moving(motif, size, look, time => ({
    scale: easeOut(Math.min(1, time * 4)) + 0.22 * hop(Math.min(1, time * 2.5)),
    alpha: lifetime(time),
  }));

/** Spreads, and fades as it does. */
export const wave = (motif: Motif, size: Size, look: Look = {}): Layer =>
  moving(motif, size, look, time => ({
    scale: 0.15 + 0.85 * easeOut(time),
    alpha: Math.min(time * 10, 2 * (1 - time)),
  }));

/** Goes by so much, and fades at the end of its way. */
export const travel = (motif: Motif, size: Size, [x, y]: Pair, look: Look = {}): Layer =>
  moving(motif, size, look, time => ({ x: x * easeOut(time), y: y * easeOut(time), alpha: lifetime(time) }));

/** Is lit and dark by turns, as lightning is. */
export const flicker = (motif: Motif, size: Size, beats: number, look: Look & { shift?: number } = {}): Layer =>
  moving(motif, size, look, time => ({
    alpha: time < 1 && (time * beats + (look.shift ?? 0)) % 1 < 0.6 ? 1 : 0,
    tall: Math.floor(time * beats) % 2 ? 0.85 : 1,
  }));

/** One after the other, without end: a trail, smoke, rain. They start up to `spread` beside their source. */
export const stream = (
  motif: Motif,
  size: Size,
  count: number,
  [x, y]: Pair,
  look: Look & { spread?: Pair; endScale?: number } = {},
): Layer[] => {
  const { spread = [0, 0], endScale = 0.3, spin = 0 } = look;
  return many(count, i =>
    moving(motif, size, { ...look, spin: 0 }, time => {
      const age = (time + i / count) % 1;
      return {
        x: x * age + spread[0] * scatter('x', i),
        y: y * age + spread[1] * scatter('y', i),
        angle: spin * 360 * age,
        scale: 1 + (endScale - 1) * age,
        alpha: lifetime(age) * (look.during ? lifetime(time) : 1),
      };
    }),
  );
};

/** All at once, to every side; they may then fall by so many pixels. `aligned` ones point the way they go. */
export const burst = (
  motif: Motif,
  size: Size,
  count: number,
  radius: Size,
  look: Look & { fall?: number; aligned?: boolean } = {},
): Layer[] => {
  const [across, up] = typeof radius === 'number' ? [radius, radius] : radius;
  return many(count, i =>
    moving(motif, size, look, time => {
      const way = (i + 0.3 * scatter('way', i)) / count;
      const far = easeOut(time) * (0.85 + 0.2 * scatter('far', i));
      return {
        x: across * far * Math.cos(way * tau),
        y: up * far * Math.sin(way * tau) - (look.fall ?? 0) * time ** 2,
        angle: look.aligned ? way * 360 : 0,
        scale: 1 - 0.45 * time,
        alpha: lifetime(time),
      };
    }),
  );
};

/** Once round their source; those behind it are smaller. */
export const orbit = (motif: Motif, size: Size, count: number, [across, up]: Pair, look: Look = {}): Layer[] =>
  many(count, i =>
    moving(motif, size, look, time => {
      const turn = (time + i / count) * tau;
      const alpha = look.during ? lifetime(time) : 1;
      return { x: across * Math.cos(turn), y: up * Math.sin(turn), scale: 1 - 0.22 * Math.sin(turn), alpha };
    }),
  );
