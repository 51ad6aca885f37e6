import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { Anim } from '../../../names/match/Anim';
import type { PlayerFigure } from '../PlayerFigure';
import { BaseComponent } from './BaseComponent';

/** Plays a player's animations. */
export class AnimComponent extends BaseComponent<PlayerFigure> {
  readonly skeleton = this.actor.body.find('spine')!.get(Skeleton)!;
  curAnim: string = Anim.none;

  override init(): void {
    // Who comes on during a pause is meant to be seen moving.
    this.skeleton.speed = this.battle.timeScale;
    this.initFinish();
  }

  play(anim: string, loop: boolean): void {
    this.curAnim = anim;
    this.skeleton.play(anim, loop);
  }

  pause(): void {
    this.skeleton.paused = true;
  }

  resume(): void {
    this.skeleton.paused = false;
  }

  changeTimeScale(): void {
    this.skeleton.speed = this.battle.currTimeScale;
  }
}
