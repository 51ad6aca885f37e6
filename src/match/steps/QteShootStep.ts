import { RandomUtil } from '../../core/util/RandomUtil';
import { AttSide, PassType, ShootType, SkillType } from '../../names/match/BattleConst';
import { ChoiceStep } from './ChoiceStep';

/** The user chooses how to shoot. A guest has no say in a shot of the host that a flow has led here. */
export class QteShootStep extends ChoiceStep {
  protected override choose(): void {
    const { battle, board } = this;
    if (!battle.isGuest || board.attSide === AttSide.right) return super.choose();
    if (board.passType === PassType.overHead) board.shootType = this.highShot();
    battle.changeBaseTimeScale(1);
    this.next();
  }

  private highShot(): ShootType {
    if (this.board.pass_to_actor?.skillMap.get(SkillType.active)?.isPlay === false) return ShootType.skill_dgjg;
    return RandomUtil.nextDouble() < 0.5 ? ShootType.lingkong : ShootType.touqiu;
  }
}
