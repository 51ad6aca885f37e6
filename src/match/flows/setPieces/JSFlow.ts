import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { Anim } from '../../../names/match/Anim';
import { BattleTeam } from '../../../names/match/BattleConst';
import { BaseFlow } from '../BaseFlow';
import { byRow } from '../shared/kicks';

/** Where he lands, by the row that he comes from: the column for the left team and for the right one, and the row. */
const LANDINGS = [
  { upTo: 3, column: [35, 5], row: 4 },
  { upTo: 6, column: [35, 5], row: 5.5 },
  { upTo: 9, column: [34, 6], row: 8.5 },
  { upTo: 13, column: [34, 6], row: 10.5 },
  { upTo: 17, column: [34, 6], row: 12 },
];

/** The player on the ball throws himself into the box. The referee says what follows. */
export class JSFlow extends BaseFlow<SkillEntry> {
  protected onPlay(decision?: SkillEntry): void {
    const diver = this.board.ballOwner!;
    const { column, row } = byRow(LANDINGS, diver.getLogicY());
    this.battle.field.resume();
    diver.move(
      column[diver.team === BattleTeam.left ? 0 : 1],
      row,
      { seconds: 0.5, anim: Anim.skill_yd, once: true },
      () => {
        diver.idle(Anim.js);
        diver.hidShadow();
        this.wait(1, () => this.battle.view.showReferee(() => {}, undefined, decision));
      },
    );
  }
}
