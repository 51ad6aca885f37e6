import type { Tween } from '../../engine/motion/tween/Tween';
import { Logger } from '../log/Logger';

/** The tweens of one owner, which end with it. Each is known by a number. */
export class TweenContainer {
  /** In the order added. Those that have ended are dropped with the next addition. */
  private readonly tweenList = new Map<number, Tween>();
  private last = 0;

  constructor(readonly name: string) {
    Logger.info('TweenContainer name:{} 创建', name);
  }

  /** Gives the tween's number; the first is 1. */
  addTween(tween: Tween): number {
    for (const [number, other] of this.tweenList) if (other.ended) this.tweenList.delete(number);
    this.tweenList.set(++this.last, tween);
    return this.last;
  }

  stopTween(number: number): void {
    this.tweenList.get(number)?.stop();
  }

  /** Numbers start again at 1. */
  stopAllTween(): void {
    this.stopAll();
    this.tweenList.clear();
    this.last = 0;
  }

  pauseAllTween(): void {
    for (const tween of this.tweenList.values()) tween.pause();
  }

  resumeAllTween(): void {
    for (const tween of this.tweenList.values()) tween.resume();
  }

  destroy(): void {
    this.stopAll();
    Logger.info('TweenContainer name:{} 销毁', this.name);
  }

  private stopAll(): void {
    for (const tween of this.tweenList.values()) tween.stop();
  }
}
