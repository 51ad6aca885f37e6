import { firstAmount } from '../../rules/effectPairs';
import { BaseSkill } from '../BaseSkill';
import { heal } from '../healing';

/** The keeper has a drink before the shot. */
export class SkillBuchongtili extends BaseSkill {
  protected override onExcute(): void {
    heal(this.actor, firstAmount(this.entryIn(this.battle.blackBoard.shootResult)?.effect));
    this.battle.view.qte.showDam();
  }
}
