import { firstAmount } from '../../rules/effectPairs';
import { BaseSkill } from '../BaseSkill';

const IN_FRONT_OF_GOAL = -200;
const BAR = { scale: 2, seconds: 0.2, hold: 1.2 };

/** The keeper gains hit points, also beyond his maximum, and his bar swells with them. */
export class SkillLSSHS extends BaseSkill {
  protected override onExcute(): void {
    const { actor } = this;
    const gain = firstAmount(this.entryIn(this.battle.blackBoard.shootResult)?.effect);
    actor.addExtraHp(gain);
    actor.showRecover(gain);
    actor.setOffsetY(IN_FRONT_OF_GOAL);
    actor.hud.doScale(BAR.scale, BAR.seconds);
    this.wait(BAR.hold, () => {
      actor.setOffsetY(0);
      actor.hud.doScale(1, BAR.seconds);
    });
  }
}
