/*
 * Plays a shot that is known to score before it is kicked. Once the skill is announced, the ball's
 * stages start one another through callbacks: it rises, is hidden while the effect charges, flies
 * two curves and ends in the net. The partner, the shooter and the keeper move beside it on waits
 * of their own, so a change to the ball's seconds has to be weighed against theirs. The beats and
 * the partner are made in playLink and shared by the later stages.
 */
import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { LinkSkill } from '../../../names/match/skills';
import { healAll } from '../../skills/healing';
import { beside, mirrored } from '../shared/places';
import { ShotBeats } from '../shot/ShotBeats';
import { LinkFlow } from './LinkFlow';
import { Partner } from './Partner';

/** The ball's two bows, in pixels: heights are above the shooter. */
const BOWS = { start: 260, turnX: 550, turn: 162, first: 302, second: 192, goal: { x: 850, y: 40 } };
/** Columns that the partner follows the ball by. */
const DASH = 5.6;

/** The shooter's partner calls down lightning on the ball, and scores. It ends the attack. */
export class SDZSFlow extends LinkFlow {
  protected readonly code = LinkSkill.sdzs;
  private beats!: ShotBeats;
  private partner!: Partner;

  protected playLink(): void {
    const { player: shooter, board } = this;
    this.beats = new ShotBeats(this, shooter);
    this.partner = new Partner(this, shooter);
    // Shooter and score go on the board before anything is shown; the stages after this only play
    // out a result that already stands.
    board.shootter = shooter;
    board.addGoal(shooter.team);
    this.announce(() => this.liftBall());
  }

  private liftBall(): void {
    const { partner, beats, ball } = this;
    partner.appear(linkPlayer => {
      this.wait(0.3, () => linkPlayer.playAnim(Anim.skill_sdzs, false));
      this.wait(2.7, () => partner.vanish());
    });
    const charge = () => {
      this.playEffect(Effect.link_sdzs, 1.5, { at: beside(this.player, 0, 30), anim: 'idle1' });
      ball.hide();
      this.wait(0.4, () => this.shoot());
    };
    ball.shootted({ to: beats.from, seconds: 0.5, dir: beats.dir, arc: [0, 0, 0.5, 80], fromHere: true }, charge);
  }

  private shoot(): void {
    const { player: shooter, ball } = this;
    const { y } = shooter.node;
    // The turn and the tops of both bows are counted from the shooter's y, while the goal is a
    // fixed point. For a shooter at y 100 the turn lies at 262, and the bows get 402 and 292 as
    // their `above`.
    const turn = mirrored(shooter, { x: BOWS.turnX, y: y + BOWS.turn });
    // The second bow starts where the first one ends, so both share `turn`; it is declared first
    // because the first curve takes it as its callback.
    const dip = () =>
      ball.curve({ from: turn, to: mirrored(shooter, BOWS.goal), seconds: 1, above: y + BOWS.second }, () =>
        this.goal(),
      );
    ball.show();
    ball.hideShadow();
    ball.playEffect(Effect.link_sdzs, { anim: 'idle2' });
    ball.flyCom.set(0);
    ball.curve({ from: beside(shooter, 0, BOWS.start), to: turn, seconds: 1.15, above: y + BOWS.first }, dip);
    // The two bows last 1.15 + 1 = 2.15 seconds. The keeper sets out at 0.3 and ends his run at
    // 1.05, which leaves him time to dive before the ball comes in.
    this.wait(0.3, () => this.chase());
  }

  private chase(): void {
    const { keeper, shooter } = this.beats;
    const linkPlayer = this.partner.actor;
    keeper.moveForward(1.5, { seconds: 0.75, anim: Anim.move1 }, () =>
      this.beats.dive([keeper.getLogicX(), keeper.getLogicY() + 0.5], 0.45, Anim.block_newup, () =>
        keeper.playAnim(Anim.lose1, true),
      ),
    );
    shooter.moveForward(DASH, { seconds: 0.3, anim: Anim.break_through }, () => shooter.idle(Anim.idle));
    // The partner's actor may be absent by now. Then only his run is left out, and the shot goes
    // on.
    linkPlayer?.moveForward(DASH, { seconds: 0.3, anim: Anim.break_through }, () =>
      linkPlayer.playAnim(Anim.skill_sdzs, false),
    );
  }

  private goal(): void {
    this.ball.hide();
    healAll(this.battle, this.data.recoverInfo);
    for (const { id } of this.data.recoverInfo ?? []) this.battle.field.getActor(id)?.playWinOrLose(Anim.win);
    this.beats.ballInNet(Anim.door_middle);
    this.wait(1, () => this.endAttack('frame'));
  }
}
