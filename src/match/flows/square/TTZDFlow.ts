import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { Anim } from '../../../names/match/Anim';
import { Directional } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { Skill, VedioSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { Vector } from '../../clock/BattleTween';
import { BattleUtils } from '../../rules/BattleUtils';
import { BaseFlow } from '../BaseFlow';
import { Kick } from '../shared/kicks';
import { sendToBall } from '../shared/sendToBall';

/** Seconds from his kick to the end of the attack. */
const AFTERMATH = 1.5;

/** A defender volleys away a pass between forwards, by his own skill or by one from a video. It ends the attack. */
export class TTZDFlow extends BaseFlow<{ isvedio: boolean }> {
  protected onPlay(how?: { isvedio: boolean }): void {
    const frame = this.board.currEvent;
    if (how?.isvedio) return this.intercept(BattleUtils.getVedioSkill(VedioSkill.fxzd, frame)!);
    const entry = this.hasSkill(Skill.ttzd, frame?.skills)!;
    this.banner(entry, () => this.intercept(entry));
  }

  private intercept(entry: SkillEntry): void {
    const { gaokongBallPos } = this.board;
    if (gaokongBallPos) this.gaokong(this.actorOf(entry), gaokongBallPos);
    else this.startAnim(this.actorOf(entry));
  }

  /** Along the ground: he gets to it halfway. */
  private startAnim(breaker: PlayerActor): void {
    const { ball } = this;
    const passer = this.board.ballOwner!;
    const [from, to] = [passer.node, this.board.pass_to_actor!.node];
    const halfway = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 };
    sendToBall(this, breaker, halfway, 0.45, () => this.volley(breaker));
    passer.shoot(Anim.short_pass1, Kick.short, () => {
      ball.resetParent2();
      ball.ballMoveWorldPos({ to: halfway, seconds: 0.3, dir: Directional.left }, () => ball.hide());
    });
  }

  /** The ball is in the air already. */
  private gaokong(breaker: PlayerActor, landing: Vector): void {
    sendToBall(this, breaker, landing, 0.65, () => {
      this.wait(0.1, () => this.ball.hide());
      this.wait(AFTERMATH, () => {
        breaker.letGo();
        breaker.idle(Anim.idle);
      });
      this.volley(breaker);
    });
  }

  private volley(breaker: PlayerActor): void {
    breaker.playAnim(Anim.up_kick, false);
    this.playEffect(Effect.skill_ttzd, AFTERMATH, { at: breaker.node.position, anim: 'idle' });
    this.wait(AFTERMATH, () => this.endAttack());
  }
}
