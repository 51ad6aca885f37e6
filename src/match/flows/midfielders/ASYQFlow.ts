import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import { SkillFlow } from '../SkillFlow';
import { meetPasser } from '../shared/blows';
import { beside } from '../shared/places';

/** A midfielder vanishes before his markers, and is there again behind them. */
export class ASYQFlow extends SkillFlow {
  protected readonly code = Skill.asyq;

  protected playSkill(): void {
    const { carrier } = this;
    const smoke = () => this.playEffect(Effect.skill_asyq, 1, { at: beside(carrier, 0, 30), anim: 'idle' });
    const vanish = () => {
      smoke();
      carrier.moveForward(3, { seconds: 0, anim: Anim.break_through });
      smoke();
      this.finish();
    };
    this.passingBanner(this.skillData, () => {
      meetPasser(carrier);
      carrier.moveForward(0.5, { seconds: 0.5, anim: Anim.move1 }, () =>
        carrier.moveForward(0.5, { seconds: 0.3, anim: Anim.break_through }, vanish),
      );
    });
  }
}
