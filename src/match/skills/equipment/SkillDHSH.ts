import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { heal } from '../healing';
import { EquipmentSkill } from './EquipmentSkill';

/** Its holder gets his breath back before a shot. */
export class SkillDHSH extends EquipmentSkill {
  protected override act({ recoverHP }: SkillEntry): void {
    heal(this.actor, recoverHP, 0.5);
  }
}
