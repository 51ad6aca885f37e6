import { isGoal, shootResultOf } from '../turns/shotResults';
import { BaseStep } from './BaseStep';

/** Books what came of the shot, and has it played. */
export class ShootStep extends BaseStep {
  override destroy(): void {
    this.board.addRound();
  }

  protected onExcute(): void {
    const { board } = this;
    const { workflow } = this.battle;
    const { shoot, skills } = board.shootResult ?? {};
    // The shot turns out to be a cross; its flow leads to another choice, or ends the attack.
    const cross = this.skillAt('cross', skills);
    if (cross) return workflow.playSkillFlow(cross);

    board.shoot_dam = shoot?.shootDam ?? 0;
    board.doorKeeper?.dam(board.shoot_dam);
    board.shoot_result = shootResultOf(shoot?.result);
    if (board.ballOwner && isGoal(board.shoot_result)) board.addGoal(board.ballOwner.team);
    workflow.playShoot(
      this.whileCurrent(() => {
        if (!this.isGuided()) this.next();
      }),
    );
  }
}
