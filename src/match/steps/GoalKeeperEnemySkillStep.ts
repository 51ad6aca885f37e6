import { BaseStep } from './BaseStep';
import { playKeeperSkill } from './keeperSkill';

/** The skill of the keeper whom the user shoots at. */
export class GoalKeeperEnemySkillStep extends BaseStep {
  protected onExcute(): void {
    playKeeperSkill(this.battle, this.next);
  }
}
