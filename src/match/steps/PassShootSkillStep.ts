import { BaseStep } from './BaseStep';

/** Stands between duel and pass. The skills of a pass are played by its flows, so it hands over at once. */
export class PassShootSkillStep extends BaseStep {
  protected onExcute(): void {
    this.next();
  }
}
