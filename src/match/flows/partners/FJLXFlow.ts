/*
 * Plays a long ball to the holder of the skill, whose partner kicks it on past the halfway line.
 * playLink places the shooter and the ball and shows the cut-in, playLongBall brings ball, shooter
 * and partner together by timers, and kickOn sends the ball further. When it lands, the turn moves
 * to the counter-attack's step, so this flow doesn't end the attack itself.
 */
import { Anim } from '../../../names/match/Anim';
import { BallEffectType, BattleStep, RoundType } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { LinkSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { directionOf } from '../../turns/sides';
import { beside, mirrored } from '../shared/places';
import { LinkFlow } from './LinkFlow';
import { Partner } from './Partner';

const HALFWAY = 20;
/** The long ball comes down so many columns short of the halfway line, and is kicked on as far beyond it. */
const LONG_BALL = { columns: 5, row: 5 };
const SHOOTER_START = { x: 100, y: -100 };

/** A ball that was won goes long to a player whose partner kicks it on. The counter-attack's own step follows. */
export class FJLXFlow extends LinkFlow {
  protected readonly code = LinkSkill.fjlx;

  protected playLink(): void {
    const { player: shooter, board, ball } = this;
    // Whoever starts this flow must have put the passer on the board.
    const passer = board.fjlx_passer!;
    board.round_type = RoundType.link_fjlx;
    shooter.setPosition(mirrored(shooter, SHOOTER_START));
    shooter.show();
    ball.idle();
    this.wait(0.05, () => {
      ball.backField();
      ball.setPosition(beside(passer, 20 * passer.forward, -3));
      ball.endEffect(BallEffectType.front);
      this.announce(() => this.playLongBall(passer));
    });
  }

  private playLongBall(passer: PlayerActor): void {
    const { player: shooter, ball } = this;
    // Column 15 for a forward of 1, and 25 for -1; kickOn aims at the other of the two.
    const column = HALFWAY - LONG_BALL.columns * passer.forward;
    const { row } = LONG_BALL;
    ball.show();
    ball.resetHight();
    passer.playAnim(Anim.short_pass1, false);
    this.wait(0.2, () => ball.ballMove({ to: [column, row], seconds: 1, dir: directionOf(passer) }));
    this.wait(1.15, () => this.battle.view.camera.pause());
    // The ball rests from 1.2 seconds. Shooter and partner start at 0.9: the run takes 0.5, as
    // long as the puff before the figures change, so both are ready at about 1.4, and the kick
    // follows 0.55 later.
    this.wait(0.9, () => {
      const partner = new Partner(this, shooter);
      shooter.move(column - shooter.forward, row, { seconds: 0.5, anim: Anim.break_through });
      partner.appear(linkPlayer => {
        linkPlayer.setOffsetY(100);
        linkPlayer.mirror();
        linkPlayer.playAnim(Anim.skill_fjlx, false);
        this.wait(0.55, () => this.kickOn(partner));
      });
    });
  }

  private kickOn(partner: Partner): void {
    const { player: shooter, ball } = this;
    const column = HALFWAY + LONG_BALL.columns * shooter.forward;
    // The step changes at once, while the partner stays for another half second.
    const land = () => {
      this.wait(0.5, () => partner.remove());
      this.turn?.changeStep(BattleStep.fjlx);
    };
    ball.playEffect(Effect.ball_fjlx, { angle: 210 * shooter.forward });
    ball.ballMove({ to: [column, LONG_BALL.row], seconds: 1, dir: directionOf(shooter), arc: [1, 400] }, land);
  }
}
