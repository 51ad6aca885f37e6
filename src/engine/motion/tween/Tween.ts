import { type EasingFunction, type EasingName, easing } from './easing';
import type { Goals } from './goals';
import { call, change, inOrder, isGone, type Motion, type Run, repeated, type Step, together, wait } from './steps';
import { tweens } from './tweens';

export interface TweenOptions {
  easing?: EasingName | EasingFunction;
  /** Called on each frame with the eased ratio, the last time with 1. */
  onUpdate?: (ratio: number) => void;
}

/**
 * Changes values of a target over time, whether or not it is shown or in the scene. Steps follow each other in the
 * order they are written; nothing happens before `start`. Ends silently when its target is destroyed.
 *
 *     tween(node).to(0.2, { scale: 1 }, { easing: 'backOut' }).call(done).start()
 */
export class Tween<T extends object = object> {
  /** Time runs this many times as fast. May change while the tween runs. */
  speed = 1;
  private steps: Step[] = [];
  private _tag = 0;
  private run: Run = { going: false };
  private motion: Motion | null = null;
  private paused = false;
  /** The first frame shows the start: the time it covers had passed before. */
  private fresh = true;

  constructor(readonly target: T) {}

  to(seconds: number, goals: Goals<T>, options: TweenOptions = {}): this {
    return this.changing(seconds, goals, options, false);
  }

  /** As `to`, with goals counted from the values at the start of the step. */
  by(seconds: number, goals: Goals<T>, options: TweenOptions = {}): this {
    return this.changing(seconds, goals, options, true);
  }

  /** Sets values at once. */
  set(goals: Goals<T>): this {
    return this.to(0, goals);
  }

  delay(seconds: number): this {
    this.steps.push(wait(seconds));
    return this;
  }

  call(fn: () => void): this {
    this.steps.push(call(fn));
    return this;
  }

  /** Puts other tweens in line, each with its own target. They are not started for themselves. */
  sequence(...others: Tween[]): this {
    this.steps.push(...others.map(other => other.asStep()));
    return this;
  }

  /** Runs other tweens at once; the next step follows the longest. */
  parallel(...others: Tween[]): this {
    this.steps.push(together(others.map(other => other.asStep())));
    return this;
  }

  /** Runs everything written so far this many times in all, without end when no number is given. */
  repeat(times = Number.POSITIVE_INFINITY): this {
    this.steps = [repeated(this.asStep(), times)];
    return this;
  }

  /** A number by which others may stop this tween. */
  tag(tag: number): this {
    this._tag = tag;
    return this;
  }

  get tagNumber(): number {
    return this._tag;
  }

  /** From the start and from `start` on until its end or `stop`, also while paused. */
  get running(): boolean {
    return this.run.going;
  }

  /** Whether it has run and runs no more. */
  get ended(): boolean {
    return !this.run.going && !this.fresh;
  }

  /** Begins, or begins anew. */
  start(): this {
    this.run.going = false;
    this.run = { going: true };
    this.motion = null;
    this.paused = false;
    this.fresh = true;
    tweens.add(this);
    return this;
  }

  stop(): this {
    this.run.going = false;
    tweens.remove(this);
    return this;
  }

  pause(): this {
    this.paused = true;
    return this;
  }

  resume(): this {
    this.paused = false;
    return this;
  }

  /** For the frame loop only. */
  advance(dt: number): void {
    const run = this.run;
    if (!run.going || this.paused) return;
    if (isGone(this.target)) return void this.stop();
    this.motion ??= this.asStep()(run);
    const seconds = this.fresh ? 0 : dt * this.speed;
    this.fresh = false;
    // A callback may have stopped the tween or started it anew.
    if (this.motion.advance(seconds) >= 0 && run.going) this.stop();
  }

  private asStep(): Step {
    return inOrder(this.target, this.steps);
  }

  private changing(seconds: number, goals: object, options: TweenOptions, relative: boolean): this {
    const { onUpdate } = options;
    this.steps.push(change(this.target, seconds, goals, { easing: easing(options.easing), relative, onUpdate }));
    return this;
  }
}

/** Starts the description of a tween. */
export function tween<T extends object>(target: T): Tween<T> {
  return new Tween(target);
}
