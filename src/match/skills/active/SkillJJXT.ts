import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { Anim } from '../../../names/match/Anim';
import { Buff } from '../../../names/match/BattleConst';
import { EquipSkill } from '../../../names/match/skills';
import { heal } from '../healing';
import { OnceSkill } from './OnceSkill';

/** A defender puts on armour. */
export class SkillJJXT extends OnceSkill {
  protected act(entry?: SkillEntry): void {
    const { actor } = this;
    const { passEvent, shootResult } = this.battle.blackBoard;
    const isInPass = this.hasEquilSkill(EquipSkill.jydz, passEvent?.equipSkills);
    actor.checkTaskId();
    actor.playAnim(Anim.skill_jjxt, false);
    heal(actor, entry?.recoverHP);
    this.playEquipSkill(EquipSkill.jydz, isInPass ? passEvent?.equipSkills : shootResult?.skills);
    actor.addBuff(Buff.jijia);
    this.wait(1, () => actor.playDefend4(0));
  }
}
