import { Buff } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import { VSkillCommon } from './VSkillCommon';

/** The player on the ball is silenced for the rest of the round. */
export class VSkillPHSY extends VSkillCommon {
  private silenced?: PlayerActor;

  protected override act(): void {
    this.silenced = this.battle.blackBoard.ballOwner;
    this.silenced?.addBuff(Buff.forbidSkill);
  }

  override changeRound(): void {
    this.silenced?.removeBuff(Buff.forbidSkill);
    this.silenced = undefined;
  }
}
