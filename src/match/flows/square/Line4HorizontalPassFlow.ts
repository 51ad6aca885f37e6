/*
 * Plays a ground pass between forwards and passes on to the breakthrough. The frame's chain is
 * first brought into line with the ball's owner, then a close marker, another flow, an
 * interception or a cutting defender may each step in before the ball is played across.
 */
import { Logger } from '../../../core/log/Logger';
import { Anim } from '../../../names/match/Anim';
import { NumberSkill } from '../../../names/match/skills';
import { noteBreakDamage } from '../../turns/duels';
import { playJZYP } from '../shared/steals';
import { SquarePassFlow } from './SquarePassFlow';

/** A forward plays the ball across to another, unless a defender gets to it first. */
export class Line4HorizontalPassFlow extends SquarePassFlow {
  protected onPlay(): void {
    this.handleData();
    const { tsjbPlayer } = this;
    const goOn = () => {
      if (!this.line4HorizontalPass(this.receiver, this.board.currEvent))
        this.checkIntercept(() => this.playInternal());
    };
    // The pass waits for the marker's run, but playTSJB also calls goOn when that run is called
    // off, so the flow does not stall.
    if (tsjbPlayer) this.playTSJB(tsjbPlayer, goOn);
    else goOn();
  }

  /** The pass that has brought him the ball is passed over. */
  private handleData(): void {
    const { frame } = this;
    if (frame.pass?.toPlayer !== this.passer.data.id) return;
    // If the passer has id 7 and the chain runs 7 then 9, the link to 7 is dropped and 9 becomes
    // the receiver. Without this he would be passing to himself.
    frame.pass = frame.pass.pass;
    this.board.pass_to_actor = this.battle.field.getActor(frame.pass?.toPlayer ?? -1);
  }

  private playInternal(): void {
    const { passer, receiver, frame } = this;
    const defender = this.getNumberSkillActor(NumberSkill.jzyp, frame.numSkills);
    Logger.info(' {}传球给{} ', passer.data.name, receiver.data.name);
    receiver.moveForward(0.5, { seconds: 0.5, anim: Anim.move1 });
    if (defender && this.checkJZYFPlay(frame.numSkills))
      return this.cutIn(defender, () => playJZYP(this, { passer, receiver, defender }));
    this.playHorizontalResist();
    this.passAcross(() => {
      const played = frame.pass!;
      this.board.break_result = !played.attDead;
      // Without a further link the chain and the damage are left alone, and only break_result is
      // updated.
      if (played.pass) {
        noteBreakDamage(this.battle, played);
        this.moveOnInChain(played);
        this.dealDamage(receiver);
      }
      this.workflow.playBreak(this.endFunction, true);
    });
  }
}
