import type { Buff } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BaseSkill } from '../BaseSkill';

/** An active skill that injures the first player whom it leaves without hit points. */
export abstract class InjuringSkill extends BaseSkill {
  protected injure(target: PlayerActor | undefined, injury: Buff): void {
    this.wait(0.6, () => {
      if (this.isPlay || !target || target.data.hp > 0) return;
      this.isPlay = true;
      target.addBuff(injury);
    });
  }
}
