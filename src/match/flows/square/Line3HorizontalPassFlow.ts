/*
 * Plays a square pass between midfielders and hands over to the duel that follows. Skills that
 * accompany the pass start first, without holding it up; once the ball arrives, the frame moves on
 * to the next link and the damage is dealt.
 */
import { Anim } from '../../../names/match/Anim';
import { CoachSkill, EquipSkill, NumberSkill } from '../../../names/match/skills';
import { takeOut } from '../../skills/SkillLookups';
import { SquarePassFlow } from './SquarePassFlow';

/** A midfielder plays the ball across to another, whose duel follows. */
export class Line3HorizontalPassFlow extends SquarePassFlow {
  protected onPlay(): void {
    const { frame, passer, tsjbPlayer } = this;
    this.receiver.moveForward(0.5, { seconds: 0.5, anim: Anim.move1 });
    this.playHorizontalResist();
    if (tsjbPlayer) {
      this.removeNumberSkill(tsjbPlayer, frame.numSkills, NumberSkill.tsjb);
      this.playTSJB(tsjbPlayer);
    }
    const call = this.hasCoachSkill(CoachSkill.wdjg, frame.coachSkills);
    if (call) this.battle.coach.playCoachSkill(call);
    for (const entry of this.withAction(EquipSkill.trbd, frame.equipSkills)) {
      if (entry.ballOwner !== passer.data.id) continue;
      takeOut(entry, frame.equipSkills);
      this.wait(0.3, () => this.actorOf(entry).playEqupSkill(entry));
    }
    this.passAcross(() => this.arrive());
  }

  private arrive(): void {
    const { board, frame, receiver } = this;
    // Held in a variable because moveOnInChain overwrites frame.pass with the link after it.
    const played = frame.pass!;
    this.moveOnInChain(played);
    frame.skillResult = played.skillResult;
    frame.shoot = played.shoot;
    board.pass_result = !played.attDead;
    board.passType = played.pass?.passType ?? board.passType;
    // Must come after moveOnInChain, which sets passer_def_dam, and before dealDamage, since the
    // tip looks for a receiver still at full health.
    this.tips.handlePassDam(receiver, board.passer_def_dam);
    this.dealDamage(receiver);
    this.workflow.playPassGuoren(this.endFunction);
  }
}
