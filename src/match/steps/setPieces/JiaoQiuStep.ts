import { BattleStep } from '../../../names/match/BattleConst';
import { notePass } from '../../turns/duels';
import { SetPieceStep } from './SetPieceStep';

/** A corner. From its cross on it is an attack like any other. */
export class JiaoQiuStep extends SetPieceStep {
  protected onExcute(): void {
    const { board, battle } = this;
    this.fetchSetPiece((opening, update) => {
      board.jiaoqiu_round = opening;
      board.jiaoqiu_update = update;
      board.passEvent = update;
      notePass(battle, update.pass);
      this.behindCover(
        () => battle.field.enterJiaoqiu(),
        () => this.turn.changeStep(BattleStep.pass_shoot),
      );
    });
  }
}
