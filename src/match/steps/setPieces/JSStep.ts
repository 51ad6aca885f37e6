import { BaseStep } from '../BaseStep';

/** The player on the ball goes down in the box. The referee's decision moves the round on. */
export class JSStep extends BaseStep {
  protected onExcute(): void {
    this.battle.workflow.playJS(() => {
      this.board.shootResult = undefined;
    });
  }
}
