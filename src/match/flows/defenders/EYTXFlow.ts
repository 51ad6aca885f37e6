import { Anim } from '../../../names/match/Anim';
import { PlayerState } from '../../../names/match/BattleConst';
import { Skill } from '../../../names/match/skills';
import { BoxSkillFlow } from './BoxSkillFlow';

/** A back needles the forward until he hits out. It ends the attack, with a card or without. */
export class EYTXFlow extends BoxSkillFlow {
  protected readonly code = Skill.eytx;

  protected playSkill(): void {
    const { carrier: shooter, holder: resister } = this;
    this.banner(this.skillData, () => {
      shooter.idle(Anim.idle2);
      if (this.isGaokong) this.dropBall();
      // The server has let him get there, whatever has held him before.
      resister.setPlayerState(PlayerState.none);
      const needle = () => {
        resister.lookAt(shooter);
        resister.playAnim(Anim.skill_welbrant1, true);
        this.wait(0.6, () => shooter.playAnim(Anim.zhuang, false));
        this.wait(0.9, () => resister.playFallDown(() => this.end()));
      };
      resister
        .moveIntercept(shooter, 1.3, 0, { seconds: 0.5, anim: Anim.skill_welbrant2 }, needle)
        .ifCalledOff(() => this.end());
    });
  }

  private end(): void {
    if (this.skillData.yellowCard) this.battle.view.showRefereeCard(this.skillData);
    else this.endAttack();
  }
}
