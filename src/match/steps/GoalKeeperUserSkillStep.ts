import { AnswerStep } from './AnswerStep';
import { playKeeperSkill } from './keeperSkill';

/** The user defends: his choice goes out; the first active skill of its answer is played, then his keeper's. */
export class GoalKeeperUserSkillStep extends AnswerStep {
  protected afterPrelude(): void {
    this.showBanners();
  }

  protected handOver(): void {
    playKeeperSkill(this.battle, this.next);
  }
}
