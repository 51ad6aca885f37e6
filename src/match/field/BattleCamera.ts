import { Logger } from '../../core/log/Logger';
import { SmoothUtil } from '../../core/scheduler/SmoothUtil';
import { Camera } from '../../engine/draw/Camera';
import type { Node } from '../../engine/scene/Node';
import { screen } from '../../engine/scene/Screen';
import { AttSide, BattleConst, CameraFocus } from '../../names/match/BattleConst';
import { GROUND_SIZE } from '../../names/match/pitch';
import type { BattleEngine } from '../BattleEngine';

const NEVER_PLACED = -9999;
/** A wider gap is jumped over, a narrower one than `still` is left. */
const GAP = { jump: 100, still: 0.01 };
/** Seconds that outlast any match. */
const FOR_GOOD = 9999;

const NEXT_PHASE = {
  [CameraFocus.foucs]: CameraFocus.wait,
  [CameraFocus.wait]: CameraFocus.caustics,
  [CameraFocus.caustics]: CameraFocus.none,
};

/** Moves along the pitch with the ball, and leaves room ahead of it in the direction of the attack. */
export class BattleCamera {
  /** How far it goes towards the goal that is attacked, by the attacking side. */
  readonly left_limit = 600;
  readonly right_limit = -600;
  /** Added to the ball's x, which counts from the left edge of a screen that shows the centre spot in its middle. */
  readonly left_offset = -200;
  readonly right_offset = -520;

  private battle!: BattleEngine;
  private camera!: Node;
  private cameraCom!: Camera;
  private isPause = true;
  /** Pinned, for the rest of the match. */
  private isFocus = false;
  /** How much of the world's height is seen: as a rule, and when zoomed. */
  private ortho = 0;
  private ortho_target = 0;
  private focus_step = CameraFocus.none;
  private focus_time = 0;
  /** The seconds of each phase of the zoom. */
  private durations = { [CameraFocus.foucs]: 0, [CameraFocus.wait]: 0, [CameraFocus.caustics]: 0 };

  init(battle: BattleEngine, onReady: () => void): void {
    this.battle = battle;
    this.camera = battle.root.find('camera')!;
    this.cameraCom = this.camera.get(Camera)!;
    this.ortho = this.cameraCom.viewHeight;
    this.camera.setPosition(NEVER_PLACED, NEVER_PLACED);
    Logger.info('[Battle][BattleCamera] battle camera init finish');
    onReady();
  }

  /** One drawn frame; `dt` is match time. */
  update(dt: number): void {
    if (this.isPause) return;
    this.zoom(dt);
    if (!this.isFocus) this.follow(dt);
  }

  pause(): void {
    this.isPause = true;
  }

  resume(): void {
    this.isPause = false;
  }

  /** Zooms, holds and zooms back, while it goes on following. A factor below 1 is nearer. */
  focus(duration: number, factor: number, hold: number, back: number): void {
    this.ortho_target = this.ortho * factor;
    this.durations = { [CameraFocus.foucs]: duration, [CameraFocus.wait]: hold, [CameraFocus.caustics]: back };
    this.focus_step = CameraFocus.foucs;
    this.focus_time = 0;
  }

  /** Pins the view. With a duration of -1 it jumps there, and keeps its zoom. */
  focusPos(x: number, factor: number, duration: number): void {
    this.isFocus = true;
    this.focus(duration, factor, FOR_GOOD, FOR_GOOD);
    if (duration === -1) this.place(x);
    else this.battle.tween.doNum(this.camera.x, x, duration, value => this.place(value));
  }

  /** Its node goes with the match's root. */
  destroy(): void {
    this.pause();
  }

  private zoom(dt: number): void {
    const step = this.focus_step;
    if (step === CameraFocus.none) return;
    const duration = this.durations[step];
    if (this.focus_time > duration) {
      this.focus_step = NEXT_PHASE[step];
      this.focus_time = 0;
      return;
    }
    this.focus_time += dt;
    if (step === CameraFocus.wait) return;
    const ratio = this.focus_time < duration ? this.focus_time / duration : 1;
    const nearness = step === CameraFocus.foucs ? ratio : 1 - ratio;
    this.cameraCom.viewHeight = this.ortho + (this.ortho_target - this.ortho) * nearness;
  }

  private follow(dt: number): void {
    const ball = this.battle.field.ball?.node;
    if (!ball?.isValid) return;
    const target = this.targetFor(ball.worldPosition.x);
    const gap = Math.abs(target - this.camera.x);
    if (gap > GAP.jump) this.place(target);
    else if (gap > GAP.still) this.place(SmoothUtil.smoothExp(this.camera.x, target, dt, BattleConst.SmoothSpeed));
  }

  /** Nor does it look beyond the other end of the ground, wherever the ball has been put. */
  private targetFor(ballX: number): number {
    const edge = (GROUND_SIZE.width - screen.width) / 2;
    return this.battle.blackBoard.attSide === AttSide.left
      ? Math.max(-edge, Math.min(ballX + this.left_offset, this.left_limit))
      : Math.min(edge, Math.max(ballX + this.right_offset, this.right_limit));
  }

  private place(x: number): void {
    this.camera.setPosition(x, 0);
  }
}
