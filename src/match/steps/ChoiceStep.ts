import { AttSide, BattleFlow } from '../../names/match/BattleConst';
import { notePanel } from '../turns/duels';
import { BaseStep } from './BaseStep';

/** The user's decision before a shot. It is sent by the step that follows. */
export abstract class ChoiceStep extends BaseStep {
  /** One number for the frame that has led here, and one that the choice takes. */
  override destroy(): void {
    this.board.addFrameNum(2);
  }

  protected onExcute(): void {
    if (this.board.passEvent?.pass?.panelInfo) return this.open();
    this.fetch(frame => {
      notePanel(this.battle, frame);
      this.open();
    });
  }

  protected choose(): void {
    const { qte, qteSkill } = this.battle.view;
    qte.close();
    qteSkill.show(this.next);
  }

  private open(): void {
    const { field } = this.battle;
    this.board.doorKeeper = this.board.attSide === AttSide.left ? field.rightGoalKeeper : field.leftGoalKeeper;
    this.board.flow = BattleFlow.shoot;
    this.choose();
    // The tutorial may point at the panel; the choice moves the round on all the same.
    this.isGuided();
  }
}
