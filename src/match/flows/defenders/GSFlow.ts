import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import { SkillFlow } from '../SkillFlow';
import { strikeDown } from '../shared/blows';
import { beside } from '../shared/places';

/** When each burst comes, and how much of the way to the forward is left at it. */
const BURSTS = [
  [0.2, 0.75],
  [0.3, 0.5],
  [0.4, 0.25],
  [0.5, 0],
];
const HIT = 0.5;
const GONE = 1;

/** A back sends a row of bursts at a forward. His duel follows, if he still stands. */
export class GSFlow extends SkillFlow {
  protected readonly code = Skill.gs;

  protected playSkill(): void {
    const { carrier: breaker, holder, skillData } = this;
    const [dx, dy] = [holder.node.x - breaker.node.x, holder.node.y - breaker.node.y];
    const goOn = (isDown: boolean) => (isDown ? breaker.playFallDown(() => this.endAttack()) : this.finish());
    this.passingBanner(skillData, () => {
      holder.playAnim(Anim.skill_gs, false);
      for (const [time, left] of BURSTS)
        this.wait(time, () =>
          this.playEffect(Effect.skill_gs, GONE - time, { at: beside(breaker, dx * left, dy * left), anim: 'idle' }),
        );
      this.wait(HIT, () => {
        const isDown = strikeDown(breaker, skillData.guishaoDam, skillData);
        this.wait(0.2, () => goOn(isDown));
      });
    });
  }
}
