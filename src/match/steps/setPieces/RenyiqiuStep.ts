import type { Frame } from '../../../model/records/match/Frame';
import { SkillType } from '../../../names/match/BattleConst';
import { Skill } from '../../../names/match/skills';
import { SetPieceStep } from './SetPieceStep';

/** A free kick. */
export class RenyiqiuStep extends SetPieceStep {
  protected onExcute(): void {
    const { board } = this;
    const { field, view } = this.battle;
    this.fetchSetPiece((opening, update) => {
      board.renyiqiu_round = opening;
      board.renyiqiu_update = update;
      this.behindCover(
        () => field.enterRenyiqiu(),
        () => view.qteSkill.showRenyiqiu(() => this.getRenyiqiuData(), this.combinationIn(board.passEvent)),
      );
    });
  }

  private getRenyiqiuData(): void {
    const { workflow, view } = this.battle;
    this.board.addFrameNum(2);
    this.fetchKick(frame => {
      const play = () => workflow.playRenyiqiu(this.endKick);
      const combination = this.combinationIn(frame);
      if (combination) view.showHeti(combination, play);
      else play();
    });
  }

  private combinationIn(frame?: Frame) {
    const entry = this.getHetiSkill(Skill.mfryq, frame?.skills);
    return entry && this.actorOf(entry).skillMap.get(SkillType.heti);
  }
}
