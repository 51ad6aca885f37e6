import { attempt } from './attempt';

/** A place or a scale. */
export interface Vector {
  x: number;
  y: number;
  z?: number;
}

/** Each part from 0 to 255. */
export interface Rgba {
  r: number;
  g: number;
  b: number;
  a: number;
}

type OnEnd = (() => void) | null;

interface ValueTween {
  duration: number;
  delay: number;
  time: number;
  show: (progress: number) => void;
  onEnd?: OnEnd;
}

const between = (from: number, to: number, progress: number): number =>
  progress === 1 ? to : from + (to - from) * progress;

/** Values that change evenly in match time. None can be stopped; all end with the match. */
export class BattleTween {
  private id = 0;
  private readonly tweenMap = new Map<number, ValueTween>();

  doNum(from: number, to: number, duration: number, show: (value: number) => void, delay = 0, onEnd?: OnEnd): number {
    return this.add(progress => show(between(from, to, progress)), duration, delay, onEnd);
  }

  doVec3(
    from: Vector,
    to: Vector,
    duration: number,
    show: (value: Required<Vector>) => void,
    delay = 0,
    onEnd?: OnEnd,
  ) {
    const { x, y, z = 0 } = from;
    const at = (t: number) => ({ x: between(x, to.x, t), y: between(y, to.y, t), z: between(z, to.z ?? 0, t) });
    return this.add(progress => show(at(progress)), duration, delay, onEnd);
  }

  doColor(from: Rgba, to: Rgba, duration: number, show: (value: Rgba) => void, delay = 0, onEnd?: OnEnd): number {
    const { r, g, b, a } = from;
    const at = (t: number) => ({
      r: between(r, to.r, t),
      g: between(g, to.g, t),
      b: between(b, to.b, t),
      a: between(a, to.a, t),
    });
    return this.add(progress => show(at(progress)), duration, delay, onEnd);
  }

  update(dt: number): void {
    for (const [id, tween] of this.tweenMap) attempt('tween', () => this.advance(id, tween, dt));
  }

  clear(): void {
    this.tweenMap.clear();
  }

  private add(show: (progress: number) => void, duration: number, delay: number, onEnd?: OnEnd): number {
    this.tweenMap.set(this.id, { duration, delay, time: 0, show, onEnd });
    return this.id++;
  }

  private advance(id: number, tween: ValueTween, dt: number): void {
    if (tween.delay > 0) {
      tween.delay -= dt;
    } else if (tween.time < tween.duration) {
      tween.time += dt;
      tween.show(Math.min(tween.time / tween.duration, 1));
    } else {
      this.tweenMap.delete(id);
      tween.show(1);
      tween.onEnd?.();
    }
  }
}
