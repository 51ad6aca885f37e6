import { reportError } from '../../errors';
import { director } from '../../scene/Director';
import type { Tween } from './Tween';

/** Every tween that has been started and not yet ended. */
class Tweens {
  private readonly list = new Set<Tween>();

  get count(): number {
    return this.list.size;
  }

  add(tween: Tween): void {
    this.list.add(tween);
  }

  remove(tween: Tween): void {
    this.list.delete(tween);
  }

  stopByTag(tag: number): void {
    this.stopWhere(tween => tween.tagNumber === tag);
  }

  stopByTarget(target: object): void {
    this.stopWhere(tween => tween.target === target);
  }

  stopAll(): void {
    this.stopWhere(() => true);
  }

  step(dt: number): void {
    for (const tween of [...this.list]) {
      try {
        tween.advance(dt);
      } catch (error) {
        tween.stop();
        reportError('tween', error);
      }
    }
  }

  private stopWhere(matches: (tween: Tween) => boolean): void {
    for (const tween of [...this.list]) if (matches(tween)) tween.stop();
  }
}

export const tweens = new Tweens();

director.onPhase('tween', dt => tweens.step(dt));
