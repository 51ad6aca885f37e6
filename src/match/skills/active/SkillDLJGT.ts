import { Buff } from '../../../names/match/BattleConst';
import { InjuringSkill } from './InjuringSkill';

/** A shot that may injure the keeper. */
export class SkillDLJGT extends InjuringSkill {
  protected override onExcute(): void {
    this.injure(this.battle.blackBoard.doorKeeper, Buff.zhongshang2);
  }
}
