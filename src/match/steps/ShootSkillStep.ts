import { AnswerStep } from './AnswerStep';

/** The user attacks: his choice goes out, and every skill of its answer is played. */
export class ShootSkillStep extends AnswerStep {
  protected afterPrelude(): void {
    this.playActiveSkills();
  }

  protected handOver(): void {
    this.next();
  }
}
