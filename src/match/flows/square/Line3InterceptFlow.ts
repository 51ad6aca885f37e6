import { core } from '../../../core/core';
import { NumberSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { InterceptFlow } from './InterceptFlow';

/** Seconds that a sweeper lets pass before he goes for the ball. */
const SWEEPER_WAIT = 2;

/** A defender cuts out a midfielder's pass. */
export class Line3InterceptFlow extends InterceptFlow {
  protected onPlay(): void {
    const { interceptor } = this;
    const run = () => this.playIntercept(0.8, () => interceptor.lookAt(this.passer));
    if (this.isPlayNumberSkill(interceptor, this.board.startRoundEvent?.numSkills, NumberSkill.qdf))
      this.wait(SWEEPER_WAIT, run);
    else run();
  }

  protected clear(interceptor: PlayerActor): void {
    core.scheduler.delayTask(() => this.battle.isValid && this.tips.handleintercept(), 0.3);
    this.endsWith(this.ball.shootForward(interceptor, { seconds: 0.4, ahead: 10 }, () => this.land()));
  }

  protected end(): void {
    this.endAttack();
  }
}
