import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { Anim } from '../../../names/match/Anim';
import { VSkillCommon } from './VSkillCommon';

/** Having lost his duel, he makes a foul of it. The referee says what follows. */
export class VSkillYYXY extends VSkillCommon {
  protected override act(entry: SkillEntry): void {
    const { blackBoard, workflow, view } = this.battle;
    this.actor.idle(Anim.idle);
    // An appeal is looked for in the frame of the shot.
    blackBoard.shootResult = blackBoard.passEvent;
    blackBoard.dianqiu_data = entry;
    workflow.playJS(undefined, entry);
    this.wait(1, () => view.qte.close());
  }
}
