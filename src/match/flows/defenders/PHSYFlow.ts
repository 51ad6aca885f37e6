import { Anim } from '../../../names/match/Anim';
import { Buff } from '../../../names/match/BattleConst';
import { Skill } from '../../../names/match/skills';
import { takeOut } from '../../skills/SkillLookups';
import { SkillFlow } from '../SkillFlow';
import { supportRuns } from '../shared/supportRuns';

/** A marker shouts a midfielder down: he reels, and has no skill left for this attack. */
export class PHSYFlow extends SkillFlow {
  protected readonly code = Skill.phsy;

  protected playSkill(): void {
    const { carrier, skillData } = this;
    takeOut(skillData, this.frame.skills);
    supportRuns(this.battle, 3.2, 0.5);
    this.passingBanner(skillData, () => {
      this.holder.playAnim(Anim.skill_phsy, false);
      this.wait(0.6, () => {
        carrier.addBuff(Buff.forbidSkill, skillData);
        carrier.moveBack(0.5, { seconds: 0.7, anim: Anim.fall_down1, once: true, keepsFacing: true }, () =>
          this.finish(),
        );
      });
    });
  }
}
