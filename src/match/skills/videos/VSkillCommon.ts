import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { BaseSkill } from '../BaseSkill';

/** A skill that was learnt from a video: its banner, and then what a subclass adds. */
export class VSkillCommon extends BaseSkill {
  protected override onExcute(): void {
    this.showVedioAnim(this.name);
    this.act(this.data);
  }

  protected act(_entry: SkillEntry): void {}
}
