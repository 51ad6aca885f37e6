import { BaseStep } from './BaseStep';

/** The pass to the player who will shoot. */
export class PassShootStep extends BaseStep {
  protected onExcute(): void {
    this.battle.workflow.playPassShoot(this.next);
  }
}
