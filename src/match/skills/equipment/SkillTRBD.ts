import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { Anim } from '../../../names/match/Anim';
import { EquipmentSkill } from './EquipmentSkill';

/** Its holder runs to mark the player whom the ball is going to. */
export class SkillTRBD extends EquipmentSkill {
  protected override act({ defPlayer }: SkillEntry): void {
    const { actor } = this;
    const marked = this.battle.field.getActor(defPlayer);
    if (!marked) return;
    marked.addResistsNoSort(actor);
    marked.checkTaskId();
    actor.moveTargetDefPos(marked, marked.resists.length, 2, { seconds: 0.4, anim: Anim.guard }, () =>
      actor.lookAt(marked),
    );
  }
}
