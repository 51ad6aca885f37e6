import { BattleFlow } from '../../names/match/BattleConst';
import { noteBreakDamage, notePanel } from '../turns/duels';
import { BaseStep } from './BaseStep';

/** A forward on the ball: his duel, his free run, or the throw-in that reaches him. */
export class BreakStep extends BaseStep {
  protected onExcute(): void {
    const { board } = this;
    const { workflow } = this.battle;
    if (board.jwq_round) return workflow.playJWQ(this.whileCurrent(() => this.afterThrowIn()));
    board.flow = BattleFlow.break;
    // A round that opens at a forward has had no pass, and so no figures for a duel.
    if (board.passEvent && board.ballOwner?.resists.length) this.duel();
    else workflow.playMoveJGXL(this.next);
  }

  private afterThrowIn(): void {
    this.fetch(frame => {
      notePanel(this.battle, frame);
      this.battle.view.qte.close();
      this.next();
    });
  }

  private duel(): void {
    const { board, battle } = this;
    noteBreakDamage(battle, board.passEvent?.pass);
    battle.view.qte.show();
    board.break_result = !board.passEvent?.pass?.attDead;
    const onEnd = () => {
      if (this.isGuided()) return;
      if (board.break_result) this.next();
      else this.turn.endAttack('round');
    };
    battle.workflow.playBreak(this.whileCurrent(onEnd), false);
  }
}
