import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { heal } from '../healing';
import { EquipmentSkill } from './EquipmentSkill';

/** Its holder and his keeper get hit points back. */
export class SkillJYDZ extends EquipmentSkill {
  protected override act({ recoverHp, recoverKeeperHp }: SkillEntry): void {
    heal(this.actor, recoverHp);
    heal(this.battle.field.keeperOf(this.actor), recoverKeeperHp);
  }
}
