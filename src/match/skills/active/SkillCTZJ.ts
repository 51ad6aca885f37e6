import { Anim } from '../../../names/match/Anim';
import type { PlayerActor } from '../../actors/PlayerActor';
import { cellOf } from '../../flows/shared/kicks';
import { OnceSkill } from './OnceSkill';

/** Columns behind the player on the ball at which the run ends, and by which the ball is cleared. */
const OVERRUN = 3;
const CLEARANCE = 18;

/** A defender runs right through the player on the ball, and clears it. That ends the attack. */
export class SkillCTZJ extends OnceSkill {
  protected act(entry = this.entryIn(this.battle.blackBoard.passEvent)): void {
    const { battle } = this;
    const goOn = () => {
      battle.resume();
      this.wait(0.4, () => this.runThrough(battle.blackBoard.ballOwner!));
    };
    battle.pause();
    battle.workflow.removeCurrFlowEndFunction();
    if (entry) battle.view.skillView.showSingle(entry, goOn);
    else goOn();
  }

  private runThrough(owner: PlayerActor): void {
    const { actor } = this;
    const { field, view, turnManager } = this.battle;
    const turn = turnManager.currTurn;
    const [x, y] = cellOf(owner);
    actor.move(x - OVERRUN * actor.forward, y - 0.5, { seconds: 0.4, anim: Anim.skill_ctzj }, () => {
      owner.playWinOrLose(Anim.lose);
      actor.lookAtForward();
      view.camera.pause();
      field.ball.shootForward(actor, { seconds: 0.4, ahead: CLEARANCE });
      this.wait(0.5, () => turn?.endAttack('round'));
    });
  }
}
