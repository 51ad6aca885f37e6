import { Anim } from '../../../names/match/Anim';
import { Skill } from '../../../names/match/skills';
import { directionOf } from '../../turns/sides';
import { SkillFlow } from '../SkillFlow';
import { meetPasser } from '../shared/blows';
import { Kick } from '../shared/kicks';
import { drive } from './drive';

/** The columns to which he and the ball go, for the left team and for the right one. */
const LEFT = { runner: 34, ball: 34.5 };
const RIGHT = { runner: 5.5, ball: 5 };
const ROW = 7;

/** A midfielder plays the ball into the box, and is the first to get there. The choice follows. */
export class SDJGFlow extends SkillFlow {
  protected readonly code = Skill.sdjg;

  protected playSkill(): void {
    const { holder: passer } = this;
    drive(passer, () => {
      this.board.shootResult = this.frame;
      this.passingBanner(this.skillData, () => passer.shoot(Anim.short_pass1, Kick.normal, () => this.sprint()));
    });
    meetPasser(passer);
  }

  private sprint(): void {
    const { holder: passer } = this;
    const columns = passer.forward > 0 ? LEFT : RIGHT;
    this.ball.shootted({ to: [columns.ball, ROW], seconds: 0.7, dir: directionOf(passer) });
    passer.move(columns.runner, ROW, { seconds: 0.4, anim: Anim.skill_sdjg }, () => {
      this.board.shootter = passer;
      this.toChoice();
    });
  }
}
