/*
 * Moves an actor's node to a target in two layers. `setOut` fixes the line and its duration,
 * `update` advances the exact point, and `lateUpdate` draws the node after it until the arrival is
 * reported. A subclass must call `setOut` on entering, before the first `update`. Time and phase
 * are not reset, so an instance serves one move.
 */
import { SmoothUtil } from '../../../core/scheduler/SmoothUtil';
import type { PointData } from '../../../engine/pixi';
import { BattleConst } from '../../../names/match/BattleConst';
import type { BaseActor } from '../BaseActor';
import type { Action } from '../orders';
import { BaseState } from './BaseState';

/**
 * A move along a line. The logic advances a point exactly, thirty times a second; the node follows it smoothly in every
 * drawn frame, and has arrived only when it has caught up.
 */
export abstract class StraightMove<A extends BaseActor> extends BaseState<A> {
  private startPos!: PointData;
  private targetPos!: PointData;
  private readonly logicPos = { x: 0, y: 0 };
  private duration = 0;
  private time = 0;
  private phase: 'under way' | 'catching up' | 'arrived' = 'under way';

  constructor(
    actor: A,
    private readonly onArrive: Action,
  ) {
    super(actor);
  }

  /** From where the node is now. */
  protected setOut(target: PointData, duration: number): void {
    this.startPos = this.actor.node.position;
    Object.assign(this.logicPos, this.startPos);
    this.targetPos = target;
    this.duration = duration;
    this.isDone = false;
  }

  override update(dt: number): void {
    if (this.phase !== 'under way') return;
    const { startPos, targetPos, logicPos } = this;
    this.time += dt;
    // A duration of 0 gives 1 at once, without dividing by zero. With a duration of 2, 0.5 seconds
    // give 0.25, so a way from x = 0 to x = 80 has come to 20.
    const ratio = this.time < this.duration ? this.time / this.duration : 1;
    logicPos.x = startPos.x + (targetPos.x - startPos.x) * ratio;
    logicPos.y = startPos.y + (targetPos.y - startPos.y) * ratio;
    if (ratio === 1) this.phase = 'catching up';
  }

  override lateUpdate(dt: number): void {
    if (this.phase === 'arrived') return;
    const { logicPos, targetPos } = this;
    const { node } = this.actor;
    const x = SmoothUtil.smoothExp(node.x, logicPos.x, dt, BattleConst.SmoothSpeed);
    const y = SmoothUtil.smoothExp(node.y, logicPos.y, dt, BattleConst.SmoothSpeed);
    node.setPosition(x, y);
    // The distance is left squared, so `ArriveDistance` is a squared length too. Being near the
    // target does not count while the logic is still under way.
    if (this.phase === 'under way' || (x - targetPos.x) ** 2 + (y - targetPos.y) ** 2 >= BattleConst.ArriveDistance)
      return;
    // Smoothing only draws nearer to the target, so the last bit is closed by a jump.
    node.position = targetPos;
    // Phase and `isDone` are set before the callback: it then runs once, and a new order given in
    // it does not call this one off.
    this.phase = 'arrived';
    this.isDone = true;
    this.onArrive?.();
  }
}
