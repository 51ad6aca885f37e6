import { firstAmount } from '../../rules/effectPairs';
import { BaseSkill } from '../BaseSkill';
import { heal } from '../healing';

/** He gets back as many hit points as his record of the skill says. */
export class SkillHuixue extends BaseSkill {
  protected override onExcute(): void {
    heal(this.actor, firstAmount(this.effect));
  }
}
