import { Directional } from '../../../names/match/BattleConst';
import { BaseComponent } from './BaseComponent';

/** Spins the ball. */
export class BallAnimComponent extends BaseComponent {
  private readonly ball = this.actor.node.find('ball/mask/sprite_football_mat')!;
  /** Degrees a second, counter-clockwise. */
  private power = 0;
  private attenuation = false;
  private duration = 0;
  private time = 0;

  /** With `attenuation` it slows down to nothing. */
  play(power: number, attenuation: boolean, duration: number, dir: Directional): void {
    this.power = dir === Directional.left ? power : -power;
    this.attenuation = attenuation;
    this.duration = duration;
    this.time = 0;
  }

  reset(): void {
    this.play(0, false, 0, Directional.left);
  }

  override lateUpdate(dt: number): void {
    if (this.time >= this.duration) return;
    this.time += dt;
    const share = this.attenuation ? Math.max(0, 1 - this.time / this.duration) : 1;
    this.ball.angle += dt * this.power * share;
  }
}
