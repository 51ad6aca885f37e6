import { VedioSkill } from '../../../names/match/skills';
import { VSkillCommon } from './VSkillCommon';

/** A defender volleys away a pass between forwards. */
export class VSkillFXZD extends VSkillCommon {
  protected override act(): void {
    this.battle.workflow.playVedioSkillFlow(VedioSkill.fxzd, undefined, { isvedio: true });
  }
}
