import { BaseSkill } from '../BaseSkill';

/** A partner's skill shows its banner; the rest is the work of its flow. */
export class SkillNormal extends BaseSkill {
  protected override onExcute(): void {
    this.showMRTAnim(this.name);
  }
}
