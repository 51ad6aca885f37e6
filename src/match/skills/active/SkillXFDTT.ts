import { Buff } from '../../../names/match/BattleConst';
import { InjuringSkill } from './InjuringSkill';

/** A tackle that may injure the player on the ball. */
export class SkillXFDTT extends InjuringSkill {
  protected override onExcute(): void {
    this.injure(this.battle.blackBoard.ballOwner, Buff.zhongshang1);
  }
}
