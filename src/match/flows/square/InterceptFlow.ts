import { Anim } from '../../../names/match/Anim';
import { PlayerState } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BaseFlow } from '../BaseFlow';
import { ballOut } from '../shared/ballOut';
import { Kick } from '../shared/kicks';

/** A defender runs onto the ball and clears it, upfield or over the touchline. It ends the attack. */
export abstract class InterceptFlow extends BaseFlow {
  protected passer!: PlayerActor;
  protected interceptor!: PlayerActor;

  protected override onInit(): void {
    this.passer = this.board.ballOwner!;
    this.interceptor = this.actorOf({ id: this.board.passEvent!.pass!.intercept! });
  }

  protected abstract clear(interceptor: PlayerActor): void;

  /** The ball has come to rest. */
  protected abstract end(): void;

  /** The ball has been cleared. */
  protected land(): void {
    this.passer.playWinOrLose(Anim.lose);
    this.end();
  }

  /** `face` turns him for the kick. */
  protected playIntercept(seconds: number, face: () => void): void {
    const { passer, interceptor } = this;
    const { passEvent } = this.board;
    const kick = () => {
      if (ballOut(this, passer, passEvent, () => this.end())) passer.idle(Anim.idle);
      else this.clear(interceptor);
    };
    // The server has let him reach the ball, whatever has held him before.
    interceptor.setPlayerState(PlayerState.none);
    passer.moveForward(1.2, { seconds: 1, anim: Anim.break_through });
    const arrive = () => {
      interceptor.setPlayerState(PlayerState.none);
      this.breakFinish(passer, passEvent);
      this.battle.view.camera.pause();
      face();
      this.endsWith(interceptor.shoot(Anim.shoot, Kick.normal, kick));
    };
    this.endsWith(interceptor.moveIntercept(passer, 2.5, -0.8, { seconds, anim: Anim.break_through }, arrive));
  }
}
