import { Anim } from '../../../names/match/Anim';
import { BaseCoachSkill } from '../BaseCoachSkill';

/** Pixels into the other half from which he comes running. */
const START_X = 300;

/** The coach sends one more defender at the player on the ball. */
export class CoachSkillZCJS extends BaseCoachSkill {
  protected onExcute(): void {
    const { field, damHandler } = this.battle;
    const [mover, target] = [field.getActor(this.data.defId), field.getActor(this.data.ballOwner)];
    this.showCoach();
    if (!mover || !target) return;
    mover.show();
    target.addResistsNoSort(mover);
    // Unmarked as he was, he has had no duel so far.
    if (target.resists.length === 1) damHandler.passFlowDam();
    mover.setPosition({ x: START_X * mover.forward, y: 0 });
    mover.moveTargetDefPos(target, target.resists.length, 2, { seconds: 0.3, anim: Anim.guard }, () =>
      mover.lookAtForward(),
    );
  }
}
