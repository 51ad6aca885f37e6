import { Logger } from '../../../core/log/Logger';
import type { Frame, PassRecord } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { NumberSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { damageTaken } from '../../turns/duels';
import { BaseFlow } from '../BaseFlow';
import { checkLinkSkill } from '../shared/calledDefender';
import { Kick } from '../shared/kicks';

/** What the passes across the pitch have in common. Each uses up one link of its frame's chain of passes. */
export abstract class SquarePassFlow extends BaseFlow {
  protected override readonly keepEndOnDestroy = true;
  protected passer!: PlayerActor;
  protected frame!: Frame;

  protected override onInit(): void {
    this.passer = this.board.ballOwner!;
    this.frame = this.board.passEvent!;
  }

  protected get receiver(): PlayerActor {
    return this.board.pass_to_actor!;
  }

  /** The marker who will not let the passer turn. */
  protected get tsjbPlayer(): PlayerActor | undefined {
    return this.passer.resists.find(marker => this.isPlayNumberSkill(marker, this.frame.numSkills, NumberSkill.tsjb));
  }

  protected playTSJB(marker: PlayerActor, onArrive?: () => void): void {
    Logger.info('[battle]{}检测到贴身紧逼', marker.data.name);
    this.cutIn(marker, () => {
      const run = marker.moveTargetDefPos(this.passer, 0, 0, { seconds: 0.3, anim: Anim.defend1 }, onArrive);
      // The pass is played without him.
      run.ifCalledOff(() => onArrive?.());
    });
  }

  protected playHorizontalResist(): void {
    for (const marker of this.passer.resists) marker.moveForward(0.5, { seconds: 1.5, anim: Anim.move1 });
  }

  /** Along the ground. The receiver has the ball when `onArrive` comes. */
  protected passAcross(onArrive: () => void): void {
    const { passer, receiver, ball } = this;
    passer.shoot(Anim.short_pass1, Kick.short, () => {
      passer.moveForward(0.5, { seconds: 1, anim: Anim.move1 });
      ball.shootPass(passer, receiver, { seconds: 0.6, ahead: 1.1 }, () => {
        receiver.getBall(ball);
        this.tips.handleHengChuan();
        onArrive();
      });
    });
  }

  /** The pass has been played: its receiver is the passer, and its duel that of the frame. */
  protected moveOnInChain({ attDam, defDam, def2Dam, attDead, intercept, pass }: PassRecord): void {
    const { board, frame, receiver } = this;
    Object.assign(frame, { attDam, defDam, def2Dam, attDead, intercept, pass });
    board.passer = receiver;
    board.passer_att_dam = attDam ?? 0;
    board.passer_def_dam = damageTaken({ defDam, def2Dam });
    board.pass_to_actor = this.battle.field.getActor(pass?.toPlayer ?? -1);
    this.battle.view.qte.show();
  }

  protected dealDamage(passer: PlayerActor): void {
    passer.dam(this.board.passer_def_dam);
    passer.resists[0]?.dam(this.board.passer_att_dam);
  }

  /** Between forwards: `then` comes unless the pass is intercepted. */
  protected checkIntercept(then: () => void): void {
    checkLinkSkill(this, this.receiver, () =>
      this.frame.pass?.intercept ? this.workflow.playLine4Intercept() : then(),
    );
  }
}
