import { PlayerState } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import { InterceptFlow } from './InterceptFlow';

/** A defender cuts out a pass between two forwards. */
export class Line4InterceptFlow extends InterceptFlow {
  protected onPlay(): void {
    const { interceptor } = this;
    this.playIntercept(this.board.line4InterceptTime ?? 0.8, () => interceptor.lookAtForward());
    // No other order may take him off his run.
    interceptor.setPlayerState(PlayerState.controlled);
  }

  protected clear(interceptor: PlayerActor): void {
    const pass = { seconds: 0.4, ahead: 12, fromHere: true };
    this.ball.resetParent2();
    this.endsWith(this.ball.shootForward(interceptor, pass, () => this.land()));
  }

  protected end(): void {
    this.wait(0.8, () => this.endAttack());
  }
}
