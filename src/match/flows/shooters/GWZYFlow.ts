import { Anim } from '../../../names/match/Anim';
import { Directional } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { directionOf } from '../../turns/sides';
import { mirrored } from '../shared/places';
import { ShooterFlow } from './ShooterFlow';

/** For the left team, in pixels: where the ball goes, where the midfielder meets it, and where a defender would. */
const PASS = { x: 300, y: -50 };
const MEET = { x: 270, y: -45 };
const CUT = { x: 340, y: -50 };

/** A forward lays a high ball back for a midfielder's long shot. That shot, or the defender who cuts it out, ends the attack. */
export class GWZYFlow extends ShooterFlow {
  protected readonly code = Skill.gwzy;

  protected playSkill(): void {
    const { holder: attacker, skillData, ball, board } = this;
    const shooter = this.battle.field.getActor(skillData.attMiddleId);
    if (!shooter) return this.endAttack();
    ball.resetParent2();
    this.banner(skillData, () => {
      ball.ballMoveWorldPos({ to: attacker.node, seconds: 0.1, dir: Directional.left, arc: [null, null, 0.1, 60] });
      attacker.idle(Anim.skill_gwzy);
      this.wait(0.52, () => attacker.idle(Anim.idle));
      this.wait(0.15, () => this.layOff(shooter));
      board.ballOwner = shooter;
      board.pass_to_actor = shooter;
      shooter.show();
      shooter.moveDetailPos(mirrored(attacker, MEET), { seconds: 0.55, anim: Anim.break_through }, () => {
        shooter.lookAtForward();
        if (!skillData.triggerIntercept) this.workflow.playYuanshe(() => this.endAttack());
      });
    });
  }

  private layOff(shooter: PlayerActor): void {
    const { holder: attacker, ball, frame } = this;
    ball.playEffect(Effect.ball_gwzy);
    ball.ballMoveWorldPos({
      to: mirrored(attacker, PASS),
      seconds: 0.5,
      dir: directionOf(attacker),
      arc: [null, null, 0.3, 0],
    });
    if (!this.skillData.triggerIntercept) return;
    this.board.gaokongBallPos = mirrored(attacker, CUT);
    if (!this.line4HorizontalPass(shooter, frame)) this.wait(1, () => this.endAttack());
  }
}
