import { Tool } from '../../../core/util/Tool';
import { tween } from '../../../engine/motion/tween/Tween';
import { Anim } from '../../../names/match/Anim';
import { Skill } from '../../../names/match/skills';
import { BoxSkillFlow } from './BoxSkillFlow';

const LEAP = { seconds: 1, height: 150 };

/** A back leaps onto the shooter and throws him down. The referee's card ends the attack. */
export class WBBSFlow extends BoxSkillFlow {
  protected readonly code = Skill.wbbs;

  protected playSkill(): void {
    this.banner(this.skillData, () => {
      this.wait(0.8, () => this.carrier.playFallDown());
      this.dropBall();
      this.leap();
    });
  }

  private leap(): void {
    const { carrier: shooter, holder: resister, battle } = this;
    const [start, end] = [resister.node.position, shooter.node.position];
    const control = { x: (start.x + end.x) / 2, y: start.y + LEAP.height };
    const place = { x: 0, y: 0 };
    const onUpdate = (ratio: number) => {
      Tool.curve(ratio, start, control, end, place);
      resister.setPosition(place);
    };
    const land = () => {
      resister.showShadow();
      this.wait(0.6, () => battle.view.showRefereeCard(this.skillData));
    };
    resister.idle(Anim.skill_WBBS1);
    resister.hidShadow();
    this.wait(0.6, () => resister.playAnim(Anim.skill_WBBS2, true));
    // It runs on the shooter, whom it holds in his place.
    battle.addTween(tween(shooter.node).to(LEAP.seconds, { x: end.x, y: end.y }, { onUpdate }).call(land).start());
  }
}
