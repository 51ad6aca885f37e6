import { EquipmentSkill } from './EquipmentSkill';

/** Its holder stays on his feet, with one hit point. */
export class SkillMJBT extends EquipmentSkill {
  protected override act(): void {
    this.actor.data.hp = 1;
  }
}
