import { Anim } from '../../../names/match/Anim';
import { Skill } from '../../../names/match/skills';
import { bringIn } from '../shared/bringIn';
import { BoxSkillFlow } from './BoxSkillFlow';

/** A forward's marker calls another back over. */
export class YHBYFlow extends BoxSkillFlow {
  protected readonly code = Skill.yhby;

  protected playSkill(): void {
    const { holder, isGaokong } = this;
    const helper = this.battle.field.getActor(this.skillData.defId);
    if (!helper) return this.finish();
    this.banner(this.skillData, () => {
      holder.playAnim(Anim.skill_yhby, true);
      bringIn(helper, this.carrier, isGaokong ? -0.5 : 2, () => {
        this.finish();
        if (!isGaokong) return;
        holder.playDefend4(0.1);
        helper.playDefend4(0);
      });
    });
  }
}
