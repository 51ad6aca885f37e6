/*
 * Plays two passes, from the carrier to the skill's holder and back again. Each goes through pass,
 * which gives the receiver the ball and records him as shooter before it calls the next step, so
 * the carrier is the shooter when the flow finishes.
 */
import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { SkillFlow } from '../SkillFlow';
import { mirrored } from '../shared/places';

const FIRST_TIME = 'sleep=0.35|shoot=0|sleep=0.1';
/** The teammate's run for the left team, in pixels; it passes so far above the passer. */
const RUN = { from: -370, to: -10, aside: 100 };

/** A teammate comes running for a one-two around the passer's markers. */
export class ZQEGYFlow extends SkillFlow {
  protected readonly code = Skill.zqegy;

  protected playSkill(): void {
    const { carrier: passer, holder: skiller } = this;
    this.passingBanner(this.skillData, () => {
      // Read once, before anybody moves, so that the teammate starts and ends his run at the same
      // height.
      const y = passer.node.y + RUN.aside;
      for (const marker of passer.resists) marker.moveForward(2, { seconds: 0.8, anim: Anim.move1 });
      skiller.setPosition(mirrored(passer, { x: RUN.from, y }));
      skiller.show();
      skiller.moveDetailPos(mirrored(passer, { x: RUN.to, y }), { seconds: 1, anim: Anim.break_through });
      passer.moveForward(1, { seconds: 0.5, anim: Anim.move1 });
      // The wait is as long as the passer's step forward, so he plays the ball when he has made
      // it.
      this.wait(0.5, () => this.pass(passer, skiller, 1.6, () => this.playReturn()));
    });
  }

  private playReturn(): void {
    const { carrier: passer, holder: skiller } = this;
    // This matches the 0.35 seconds that FIRST_TIME sleeps before its shoot step.
    this.wait(0.35, () => this.ball.playEffect(Effect.ball_heidong));
    this.pass(skiller, passer, 2.5, () => this.finish());
    // His two runs take 0.55 seconds together; the ball leaves at 0.35 and flies for 0.4, so he is
    // there before it at 0.75.
    passer.moveBreak(2, -0.8, { seconds: 0.25, anim: Anim.break_through }, () => {
      for (const marker of passer.resists) marker.moveBack(1, { seconds: 1, anim: Anim.move1 });
      passer.moveForward(2.5, { seconds: 0.3, anim: Anim.break_through });
    });
  }

  /** `lead` is how many columns before its receiver the ball is played. */
  private pass(from: PlayerActor, to: PlayerActor, lead: number, onReceived: () => void): void {
    const { ball } = this;
    const receive = () => {
      to.getBall(ball);
      this.board.shootter = to;
      onReceived();
    };
    from.shoot(Anim.short_pass1, FIRST_TIME, () => ball.shootPass(from, to, { seconds: 0.4, ahead: lead }, receive));
  }
}
