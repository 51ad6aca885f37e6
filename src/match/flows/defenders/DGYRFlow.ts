import { Anim } from '../../../names/match/Anim';
import { Skill } from '../../../names/match/skills';
import { takeOut } from '../../skills/SkillLookups';
import { SkillFlow } from '../SkillFlow';
import { bringIn } from '../shared/bringIn';

/** A midfielder's marker calls another over. Their duel follows. */
export class DGYRFlow extends SkillFlow {
  protected readonly code = Skill.dgyr;

  protected playSkill(): void {
    const { skillData } = this;
    const helper = this.battle.field.getActor(skillData.defId);
    const goOn = () => {
      takeOut(skillData, this.frame.skills);
      this.finish();
    };
    if (!helper) return goOn();
    this.banner(skillData, () => {
      this.holder.playAnim(Anim.skill_dgyr, true);
      bringIn(helper, this.carrier, 2, goOn);
    });
  }
}
