import { DianQiuType } from '../../../names/match/BattleConst';
import { keeperFacing } from '../../turns/sides';
import { SetPieceStep } from './SetPieceStep';

/** A penalty. */
export class DianqiuStep extends SetPieceStep {
  protected onExcute(): void {
    this.board.addFrameNum(2);
    this.behindCover(
      () => this.arrange(),
      () => this.battle.view.qteSkill.showDianqiu(() => this.getDianqiuData()),
    );
  }

  /** Who has won it with a solo run takes it himself; after a foul the frame names the taker. */
  private arrange(): void {
    const { board } = this;
    const { field } = this.battle;
    const { id } = board.ballOwner!.data;
    const isSolo = board.dianqiu_type === DianQiuType.ZFYTL;
    const entry = isSolo ? undefined : (this.isPlaySkill(id, board.shootResult?.skills) ?? board.dianqiu_data);
    const taker = field.getActor(entry?.spotKickId ?? id) ?? board.ballOwner!;
    board.dianqiu_type = DianQiuType.normal;
    board.dianqiu_data = { id, ...entry, spotKickId: taker.data.id };
    field.enterDianqiu();
    board.shootter = taker;
    board.doorKeeper = keeperFacing(taker);
    taker.getBall(field.ball);
  }

  private getDianqiuData(): void {
    this.fetchKick(() => this.battle.workflow.playDianqiu(this.endKick));
  }
}
