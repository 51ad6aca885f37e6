import { Anim } from '../../../names/match/Anim';
import { PlayerState } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import { Spin } from '../shared/kicks';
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
    const land = () => {
      this.passer.playWinOrLose(Anim.lose);
      this.end();
    };
    this.ball.resetParent2();
    this.ball.shootForward(interceptor, Spin.kicked, 0.4, 12, land, true);
  }

  protected end(): void {
    this.wait(0.8, () => this.endAttack());
  }
}
