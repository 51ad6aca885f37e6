import { SmoothUtil } from '../../../core/scheduler/SmoothUtil';
import { BattleConst } from '../../../names/match/BattleConst';
import type { Arc } from '../orders';
import { BaseComponent } from './BaseComponent';

/** How much of its size the shadow loses with each pixel of height, and what is left of it at the least. */
const SHADOW = { loss: 0.005, least: 0.1 };
/** How much of the remaining height a step takes at the end of a fall. */
const SINKING = 0.2;

/** One part of an arc. */
interface Leg {
  isFall: boolean;
  seconds: number;
  to: number;
}

/** The ball's height above its shadow. */
export class BallFlyComponent extends BaseComponent {
  private readonly ball = this.actor.node.find('ball')!;
  private readonly shadow = this.actor.node.find('sprite_football_shadow')!;
  /** What is left of the arc; the first one is under way. */
  private legs: Leg[] = [];
  private ori_y = 0;
  private time = 0;
  /** Where the logic has it; the drawn height follows. */
  private dy?: number;
  private logicDone = false;
  private isPause = true;

  play(...[riseTime, riseY, fallTime, fallY]: Arc): void {
    this.ori_y = this.ball.y;
    const rise = riseTime ? [{ isFall: false, seconds: riseTime, to: riseY ?? 0 }] : [];
    const fall = fallY == null ? [] : [{ isFall: true, seconds: fallTime ?? 0, to: fallY }];
    this.begin([...rise, ...fall]);
    this.resume();
  }

  /** Jumps to a height. */
  set(height: number): void {
    this.dy = undefined;
    this.setBallPos(height);
  }

  setBallPos(height: number): void {
    this.ball.y = height;
    this.shadow.setScale(Math.max(SHADOW.least, 1 - SHADOW.loss * height));
  }

  pause(): void {
    this.isPause = true;
  }

  resume(): void {
    this.isPause = false;
  }

  override update(dt: number): void {
    const leg = this.legs[0];
    if (this.isPause || !leg || this.logicDone) return;
    this.time += dt;
    this.logicDone = this.time >= leg.seconds;
    const ratio = this.time / leg.seconds;
    const height = this.ball.y;
    if (this.logicDone) this.dy = leg.to;
    else if (leg.isFall) this.dy = height - (height - leg.to) * ratio * SINKING * this.battle.currTimeScale;
    else this.dy = this.ori_y + (leg.to - this.ori_y) * ratio;
  }

  override lateUpdate(dt: number): void {
    const { dy } = this;
    if (this.isPause || dy === undefined) return;
    const smoothed = SmoothUtil.smoothExp(this.ball.y, dy, dt, BattleConst.SmoothSpeed);
    const height = Math.abs(dy - smoothed) > BattleConst.BallYMaxDiff ? dy : smoothed;
    const hasArrived = this.logicDone && (dy - height) ** 2 < BattleConst.ArriveDistance;
    this.setBallPos(hasArrived ? dy : height);
    if (hasArrived) this.begin(this.legs.slice(1));
  }

  private begin(legs: Leg[]): void {
    this.legs = legs;
    this.time = 0;
    this.dy = undefined;
    this.logicDone = false;
  }
}
