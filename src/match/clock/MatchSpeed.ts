import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { type Tween, tween } from '../../engine/motion/tween/Tween';
import { User } from '../../model/User';
import type { BattleEngine } from '../BattleEngine';

const FAST = 1.5;

/** The stored level that stands for the higher speed. */
export const FAST_LEVEL = 2;

/** Where the speed that the player has chosen is kept. */
export const speedKey = (): string => `${User.Instance.playerId}_BattleTimeScale`;

/** How fast a match runs: the chosen speed, times what pause, skip and slow motion leave of it. */
export class MatchSpeed {
  timeScale = 1;
  baseTimeScale = 1;
  currTimeScale = 1;
  /** After a skip nothing sets the match going again. */
  private isSkipped = false;

  constructor(private readonly battle: BattleEngine) {}

  /** Applies the speed that the kind of match, or else the player, asks for. */
  readonly setTimesScale = (): void => {
    const isFast = this.battle.traits.realtime || core.storage.getNumber(speedKey(), 1) === FAST_LEVEL;
    this.changeTimeScale(isFast ? FAST : 1);
  };

  readonly changeTimeScale = (scale: number): void => {
    this.timeScale = scale;
    this.apply();
  };

  readonly changeBaseTimeScale = (scale: number): void => {
    this.baseTimeScale = this.isSkipped ? 0 : scale;
    this.apply();
  };

  /** Tweens that are running stand still with it; those added later to `tweenContainer` itself do not. */
  readonly pause = (): void => {
    Logger.info('[battle] pause');
    const wasRunning = this.baseTimeScale > 0;
    this.changeBaseTimeScale(0);
    this.battle.field.pause();
    // What runs during a pause, a cut-in for one, is what will end it.
    if (wasRunning) this.battle.tweenContainer.pauseAllTween();
  };

  readonly resume = (): void => {
    Logger.info('[battle] resume');
    this.changeBaseTimeScale(1);
    this.battle.field.resume();
    this.battle.tweenContainer.resumeAllTween();
  };

  /** The server has agreed to skip the rest: the match stands until its result comes. */
  readonly jump = (): void => {
    this.battle.pushHandler.handleSkip();
    this.isSkipped = true;
    this.changeBaseTimeScale(0);
  };

  /** Slow motion. The ways in and back are real seconds, the hold is match time. */
  readonly doTimeScale = (scale: number, timeIn: number, hold: number, timeBack: number): void => {
    const onArrived = () => this.battle.task.delayTask(() => this.backTimeScale(timeBack), hold);
    this.addTween(this.glide(scale, timeIn).call(onArrived).start());
  };

  readonly backTimeScale = (timeBack: number): void => this.addTween(this.glide(1, timeBack).start());

  /** A started tween pauses, goes on and ends with the match. In a pause it waits from the start. */
  readonly addTween = (added: Tween): void => {
    this.battle.tweenContainer.addTween(added);
    if (this.currTimeScale === 0) added.pause();
  };

  private glide(scale: number, seconds: number): Tween {
    // Begun in a pause, it goes on from the full speed that the end of the pause brings.
    const speed = { base: this.baseTimeScale || 1 };
    return tween(speed).to(seconds, { base: scale }, { onUpdate: () => this.changeBaseTimeScale(speed.base) });
  }

  private apply(): void {
    this.currTimeScale = this.timeScale * this.baseTimeScale;
    this.battle.factory.changeTimeScale();
    this.battle.field.changeTimeScale();
  }
}
