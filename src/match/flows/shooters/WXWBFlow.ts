/*
 * Plays one shooter skill, from its banner to the end of the attack. A held effect takes the place
 * of the shooter's spine, and his run at the keeper then forks on the shot's result code:
 * `openGoal` leads to a kick into the net, anything else to a catch by the keeper. Both branches
 * meet in `end`, which closes the attack and gives the shooter his own look back. `beats` and
 * `beast` have to be set before the run starts, since the later steps read them.
 */
import { setShown } from '../../../core/view/widgets';
import { Anim } from '../../../names/match/Anim';
import { ShotCode } from '../../../names/match/battle';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import { kickAfter } from '../../rules/SkillData';
import { hurt } from '../shared/blows';
import { HeldEffect } from '../shared/HeldEffect';
import { byRow, cellOf } from '../shared/kicks';
import { ShotBeats } from '../shot/ShotBeats';
import { ShooterFlow } from './ShooterFlow';

/** By the shooter's row: the row that the keeper throws himself at, and the angle at which the right one lies. */
const DIVES = [
  { upTo: 3, row: 5, angle: 45 },
  { upTo: 6, row: 6.5, angle: 30 },
  { upTo: 9, row: 8.5, angle: 10 },
  { upTo: 13, row: 10, angle: -30 },
  { upTo: 17, row: 11, angle: -45 },
];

/** The shooter turns into a beast and runs at the keeper: over him, or into his arms. It ends the attack. */
export class WXWBFlow extends ShooterFlow {
  protected readonly code = Skill.wxwb;
  private beats!: ShotBeats;
  private beast!: HeldEffect;

  protected playSkill(): void {
    const { holder: shooter } = this;
    this.beats = new ShotBeats(this, shooter);
    this.board.shootter = shooter;
    this.banner(this.skillData, () =>
      HeldEffect.take(this, Effect.skill_wxwb, Anim.skill_wxwb1, true, beast => {
        this.beast = beast;
        beast.node.parent = shooter.body;
        setShown(shooter.body.find('spine'), false);
        // `changeBack` is reached from here as well as from the timer in `end`, so it has to bear
        // being called more than once.
        this.battle.addChangeRoundCallback(() => this.changeBack());
        this.charge();
      }),
    );
  }

  private charge(): void {
    const { beats } = this;
    const { shooter, keeper } = beats;
    const scores = this.frame.shoot?.result === ShotCode.openGoal;
    // From row 5, past 3 but within 6, he goes for row 6.5 at 30 degrees, or at -30 if the shooter
    // faces left.
    const { row, angle } = byRow(DIVES, beats.from[1]);
    if (scores) shooter.setOffsetY(50);
    // The run lasts 1 second and the dive 0.5, so the keeper is down, or has the ball, before the
    // shooter arrives.
    shooter.move(...cellOf(keeper), { seconds: 1, anim: Anim.move }, scores ? () => this.shoot() : null);
    keeper.body.angle = angle * shooter.forward;
    keeper.move(beats.bySide(35.5, 4.5), row, { seconds: 0.5, anim: Anim.keeper_puqiu1 }, () => {
      // The tilt belongs to the dive; left on, it would carry over into the next pose.
      keeper.body.angle = 0;
      if (scores) keeper.idle(Anim.keeper_puqiu2);
      else this.smother();
    });
    this.wait(0.5, () => hurt(shooter, this.skillData.yuanShenDam, 0.1));
    if (scores) this.wait(1.5, () => beats.showFakeDam());
  }

  private smother(): void {
    const { shooter, keeper } = this.beats;
    this.keeperCatchBall(keeper, this.frame);
    keeper.idle(Anim.catch_ball);
    this.ball.hide();
    shooter.playFallDown(null, -1.5, 0.4);
    this.beast.play(Anim.skill_wxwb4);
    this.wait(0.4, () => this.beast.play(Anim.skill_wxwb3));
    this.end();
  }

  private shoot(): void {
    const { beats, ball } = this;
    const goIn = () => {
      beats.ballInNet(Anim.door_middle);
      ball.hide();
      this.beast.play(Anim.skill_wxwb5, true);
      this.end();
    };
    // Counted before the kick, so that the goal is in when `ballInNet` updates the battle info.
    this.board.addGoal(beats.shooter.team);
    this.beast.play(Anim.skill_wxwb2);
    beats.shooter.shoot(Anim.shoot, kickAfter(0.3), () =>
      ball.shootted({ to: [beats.bySide(41.5, -1.2), 9], seconds: 0.3, dir: beats.dir, arc: [0.3, 50] }, goIn),
    );
  }

  private end(): void {
    this.wait(2, () => {
      this.endAttack('frame');
      this.wait(1.25, () => this.changeBack());
    });
  }

  private changeBack(): void {
    const { holder: shooter } = this;
    this.beast.release();
    shooter.setOffsetY(0);
    // A round change or the last timer may come when the body's node is already gone.
    if (shooter.body.isValid) setShown(shooter.body.find('spine'), true);
  }
}
