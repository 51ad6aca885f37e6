import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { Costume } from '../../../names/match/skills';
import { BaseFlow } from '../BaseFlow';
import { Kick } from '../shared/kicks';
import { ShotBeats } from '../shot/ShotBeats';
import { BananaShot } from './BananaShot';

const DURATION = 2.5;

/** The banana shot. */
export class XJZJFlow extends BaseFlow {
  protected onPlay(): void {
    const { ball, board } = this;
    const shooter = board.ballOwner!;
    const [anim, trail] =
      shooter.data.avatar === Costume.xjzj ? [Anim.skill_jxjs, Effect.ball_jxjs] : [Anim.skill_xjzj, Effect.ball_xjzj];
    const shot = new BananaShot(this, new ShotBeats(this, shooter));
    this.battle.field.resume();
    board.shootter = shooter;
    shooter.shoot(anim, Kick.long, () => {
      ball.hide();
      ball.playEffect(trail);
      shot.play();
    });
    // A flow that follows from the shot takes this ending away.
    this.wait(DURATION, () => this.finish());
  }
}
