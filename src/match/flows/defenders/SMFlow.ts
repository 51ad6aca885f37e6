import { Anim } from '../../../names/match/Anim';
import { Skill } from '../../../names/match/skills';
import { cellOf } from '../shared/kicks';
import { BoxSkillFlow } from './BoxSkillFlow';

/** A back sprints in front of the shooter, and puts him off. */
export class SMFlow extends BoxSkillFlow {
  protected readonly code = Skill.SM;

  protected playSkill(): void {
    const { holder } = this;
    const taunt = () => {
      holder.lookAtForward();
      holder.playAnim(Anim.skill_sm, false);
      this.wait(1, () => this.finish());
    };
    this.banner(this.skillData, () => {
      holder.checkTaskId();
      if (this.isGaokong) return taunt();
      const [column, row] = cellOf(this.carrier);
      holder.move(column - 2 * holder.forward, row - 0.3, { seconds: 0.5, anim: Anim.break_through }, taunt);
    });
  }
}
