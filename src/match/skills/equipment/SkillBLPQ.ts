import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { Buff } from '../../../names/match/BattleConst';
import { EquipmentSkill } from './EquipmentSkill';

/** A player is injured when he is next seen to go down. */
export class SkillBLPQ extends EquipmentSkill {
  protected override act({ toId }: SkillEntry): void {
    const target = this.battle.field.getActor(toId);
    target?.setDeadCallback(() => target.addBuff(Buff.shoushang));
  }
}
