import { guarded } from '../../errors';
import { mixerOf } from './colors';
import type { EasingFunction } from './easing';

/** One course of a tween. Whoever stops it clears `going`, and nothing more of it happens. */
export interface Run {
  going: boolean;
}

/** A step under way. */
export interface Motion {
  /** Moves on by `dt` seconds; gives back the seconds left over once it is done, and -1 before. */
  advance(dt: number): number;
}

/** A step as it was described. Each pass begins it anew, from the values it then finds. */
export type Step = (run: Run) => Motion;

const RUNNING = -1;

/** Whether the target was destroyed. */
export function isGone(target: object): boolean {
  return (target as { isValid?: boolean }).isValid === false;
}

export function wait(seconds: number): Step {
  return () => over(seconds, () => {});
}

export function call(fn: () => void): Step {
  return () => ({
    advance(dt) {
      guarded('tween callback', fn);
      return dt;
    },
  });
}

/** Calls `at` with the ratio of time that has passed, the last time with 1. A length that is no number counts as none. */
function over(seconds: number, at: (ratio: number) => void): Motion {
  const length = Math.max(0, seconds || 0);
  let passed = 0;
  return {
    advance(dt) {
      passed += dt;
      const left = passed - length;
      at(left >= 0 ? 1 : passed / length);
      return left >= 0 ? left : RUNNING;
    },
  };
}

export interface ChangeOptions {
  easing: EasingFunction;
  relative: boolean;
  onUpdate?: (ratio: number) => void;
}

/** Leads values of the target to their goals. */
export function change(target: object, seconds: number, goals: object, options: ChangeOptions): Step {
  return () => {
    if (isGone(target)) return over(0, () => {});
    const tracks = tracksOf(target as Values, goals, options.relative);
    return over(seconds, time => {
      if (isGone(target)) return;
      const ratio = options.easing(time);
      for (const track of tracks) track(target as Values, ratio);
      if (options.onUpdate) guarded('tween progress', () => options.onUpdate!(ratio));
    });
  };
}

type Values = Record<string, unknown>;
type Track = (values: Values, ratio: number) => void;

function tracksOf(values: Values, goals: object, relative: boolean): Track[] {
  return Object.entries(goals).flatMap(([key, goal]) => trackOf(values, key, goal, relative));
}

function trackOf(values: Values, key: string, goal: unknown, relative: boolean): Track[] {
  if (key === 'scale' && !('scale' in values) && 'scaleX' in values) {
    const { x, y } = typeof goal === 'number' ? { x: goal, y: goal } : (goal as { x?: number; y?: number });
    return tracksOf(values, { scaleX: x, scaleY: y }, relative);
  }
  if (typeof goal === 'number') return [numberTrack(values, key, goal, relative)];
  if (typeof goal !== 'object' || goal === null || !values[key]) return [];
  const parts = tracksOf(values[key] as Values, goal, relative);
  return [
    (now, ratio) => {
      // A getter may hand out a copy (a node's position), so the changed value is put back.
      const holder = now[key] as Values;
      for (const part of parts) part(holder, ratio);
      now[key] = holder;
    },
  ];
}

function numberTrack(values: Values, key: string, goal: number, relative: boolean): Track {
  const from = Number(values[key] ?? 0);
  const to = relative ? from + goal : goal;
  const mix = mixerOf(key);
  return (now, ratio) => {
    now[key] = mix(from, to, ratio);
  };
}

/** One after the other; what a step leaves of the frame goes to the next. */
export function inOrder(target: object, steps: readonly Step[]): Step {
  return run => {
    let next = 0;
    let motion: Motion | null = null;
    return {
      advance(dt) {
        let left = dt;
        while (motion || next < steps.length) {
          if (isGone(target)) return left;
          motion ??= steps[next++]!(run);
          left = motion.advance(left);
          if (left < 0) return RUNNING;
          motion = null;
          if (!run.going) return RUNNING;
        }
        return left;
      },
    };
  };
}

/** All at once; done with the longest. */
export function together(steps: readonly Step[]): Step {
  return run => {
    let motions = steps.map(step => step(run));
    return {
      advance(dt) {
        let least = dt;
        const open: Motion[] = [];
        for (const motion of motions) {
          if (!run.going) return RUNNING;
          const left = motion.advance(dt);
          if (left < 0) open.push(motion);
          else least = Math.min(least, left);
        }
        motions = open;
        return open.length ? RUNNING : least;
      },
    };
  };
}

export function repeated(step: Step, times: number): Step {
  return run => {
    let passes = 0;
    let motion: Motion | null = null;
    return {
      advance(dt) {
        let left = dt;
        while (passes < times) {
          motion ??= step(run);
          const before = left;
          left = motion.advance(left);
          if (left < 0) return RUNNING;
          motion = null;
          passes++;
          // An endless pass that takes no time gets one turn a frame.
          if (times === Infinity && left >= before) return RUNNING;
        }
        return left;
      },
    };
  };
}
