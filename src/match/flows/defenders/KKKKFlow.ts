import { Anim } from '../../../names/match/Anim';
import { Skill } from '../../../names/match/skills';
import { SkillFlow } from '../SkillFlow';
import { meetPasser } from '../shared/blows';

/** A midfielder's first marker flattens him. It ends the attack. */
export class KKKKFlow extends SkillFlow {
  protected readonly code = Skill.kkkk;

  protected playSkill(): void {
    const { carrier, holder, board } = this;
    this.banner(this.skillData, () => {
      meetPasser(carrier);
      carrier.moveForward(2, { seconds: 0.5, anim: Anim.move1 });
      this.attack(carrier, this.frame);
      this.wait(0.8, () => {
        carrier.showDam(board.passer_def_dam);
        holder.showDam(board.passer_att_dam);
        carrier.playFallDown();
        this.wait(1, () => this.endAttack());
      });
    });
  }
}
