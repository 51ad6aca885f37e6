import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { Buff } from '../../../names/match/BattleConst';
import { VSkillCommon } from './VSkillCommon';

/** Who has lost the ball to its holder is badly hurt. */
export class VSkillJGTF extends VSkillCommon {
  protected override act({ targetId }: SkillEntry): void {
    this.battle.field.getActor(targetId)?.addBuff(Buff.zhongshang1);
  }
}
