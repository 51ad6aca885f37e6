import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { BaseSkill } from '../BaseSkill';
import { healAll } from '../healing';

/** The highest form of the number 7's shot also heals the forwards. */
export class LZQS2 extends BaseSkill {
  protected override onExcute(entry?: SkillEntry): void {
    this.wait(2, () => healAll(this.battle, entry?.recoverInfo));
  }
}
