/*
 * Plays the bounce of a shot that goes in off the post: the goal is booked first, the ball needs a
 * quarter of a second to get in, and 0.8 seconds after that the attack ends. The shooter is taken
 * from the board's ball owner, who must be set beforehand.
 */
import { Anim } from '../../../names/match/Anim';
import { Directional } from '../../../names/match/BattleConst';
import { BaseFlow } from '../BaseFlow';
import { Spin } from '../shared/kicks';
import { ShotBeats } from '../shot/ShotBeats';

/** The ball comes off the post, and goes in. It ends the attack. */
export class XZQFlow extends BaseFlow {
  protected onPlay(): void {
    const { board, ball } = this;
    const shooter = board.ballOwner!;
    const beats = new ShotBeats(this, shooter);
    const goIn = () => {
      ball.hide();
      beats.showGoal(Anim.door_down);
      this.wait(0.8, () => this.endAttack());
    };
    board.addGoal(shooter.team);
    ball.setOffsetY(0);
    const spin = beats.bySide(Directional.left, Directional.right);
    ball.ballMove(
      { to: [beats.bySide(42, 0), 9.5], seconds: 0.25, dir: spin, spin: Spin.bounced, arc: [null, null, 0.25, 30] },
      goIn,
    );
  }
}
