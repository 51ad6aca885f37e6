import { BaseCoachSkill } from '../BaseCoachSkill';
import { healAll } from '../healing';

/** The coach gives his attackers their strength back. */
export class CoachSkillWQDZ extends BaseCoachSkill {
  protected onExcute(): void {
    this.showCoach();
    healAll(this.battle, this.data.recoverList);
  }
}
