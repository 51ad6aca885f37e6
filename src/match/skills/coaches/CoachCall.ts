import { BaseCoachSkill } from '../BaseCoachSkill';

/** A coach's skill whose work is the server's: his banner tells of it. */
export class CoachCall extends BaseCoachSkill {
  protected onExcute(): void {
    this.showCoach();
  }
}
