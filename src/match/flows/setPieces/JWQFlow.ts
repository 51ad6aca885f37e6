import { Logger } from '../../../core/log/Logger';
import { Anim } from '../../../names/match/Anim';
import { BattleLine, PassType } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import { keeperFacing } from '../../turns/sides';
import { BaseFlow } from '../BaseFlow';

/** Pixels above the ground at which the ball leaves his hands, and at which a forward meets it. */
const HEAD_HEIGHT = 100;

/** The throw-in that opens a round: to a midfielder's feet, or onto a forward's head. */
export class JWQFlow extends BaseFlow {
  private thrower!: PlayerActor;
  private receiver!: PlayerActor;

  protected override onInit(): void {
    this.receiver = this.board.ballOwner!;
    this.thrower = this.actorOf(this.board.jwq_data!);
    this.thrower.getBall(this.ball);
    this.thrower.idle(Anim.idle);
  }

  protected onPlay(): void {
    const { thrower } = this;
    this.ball.hide();
    thrower.lookAt(this.receiver);
    this.cutIn(thrower, () => (this.receiver.data.line === BattleLine.foward ? this.passLine4() : this.passLine3()));
  }

  private passLine3(): void {
    Logger.info('[battle]界外球传给前腰');
    this.throwIn(0, () => this.receiver.getBall(this.ball));
  }

  private passLine4(): void {
    const { board, receiver } = this;
    Logger.info('[battle]界外球传给前锋');
    this.throwIn(HEAD_HEIGHT, () => {
      board.doorKeeper = keeperFacing(receiver);
      board.passType = PassType.overHead;
      board.ballOwner = receiver;
    });
  }

  private throwIn(endHeight: number, receive: () => void): void {
    const { ball, board, thrower } = this;
    const arrive = () => {
      receive();
      thrower.moveOriPos();
      board.jwq_round = false;
      board.jwq_data = undefined;
      this.finish();
    };
    thrower.playAnim(Anim.throw_ball, false);
    this.wait(0.4, () => {
      ball.backField();
      ball.setPosition(thrower.node.position);
      ball.throw(thrower, this.receiver, { seconds: 0.4, from: HEAD_HEIGHT, to: endHeight }, arrive);
      ball.show();
    });
  }
}
