import { getText } from '../../../core/text/LanguageMgr';
import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { EquipmentSkill } from './EquipmentSkill';

const GREEN = '#5ED53A';
/** 0.29 times 100 is a little less than 29. */
const ROUNDING = 1e-9;

/** A pass that is easier to put on target. It shows over its receiver. */
export class SkillCQDS extends EquipmentSkill {
  protected override act({ kicke = 0 }: SkillEntry): void {
    this.actor.showFly(getText('text00448', Math.floor(100 * kicke + ROUNDING)), GREEN);
  }
}
