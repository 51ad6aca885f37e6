import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { heal } from '../healing';
import { VSkillCommon } from './VSkillCommon';

/** Getting past his markers gives a player strength. */
export class VSkillQCJL extends VSkillCommon {
  protected override act({ recoverHP }: SkillEntry): void {
    heal(this.actor, recoverHP);
  }
}
