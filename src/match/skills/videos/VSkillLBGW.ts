import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { healAll } from '../healing';
import { VSkillCommon } from './VSkillCommon';

/** His goal gives some of his side strength. */
export class VSkillLBGW extends VSkillCommon {
  protected override act({ recoverInfo }: SkillEntry): void {
    healAll(this.battle, recoverInfo);
  }
}
