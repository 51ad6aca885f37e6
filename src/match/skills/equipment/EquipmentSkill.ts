import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { BaseSkill } from '../BaseSkill';

/** A skill of a player's equipment: its banner, and then what a subclass adds. */
export class EquipmentSkill extends BaseSkill {
  protected override onExcute(): void {
    this.showEquipAnim(this.name);
    this.act(this.data);
  }

  protected act(_entry: SkillEntry): void {}
}
