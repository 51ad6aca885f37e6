/*
 * Plays the pass that sets up the shot, or whatever the frame puts in its place. onInit copies the
 * passer, receiver, event and fired skill from the board; after the link skill check, playInternal
 * tries the replacements in order of precedence and falls through to one of three kicks. A ground
 * pass finishes when the receiver gets the ball. A high ball or a corner finishes on a timer, with
 * the field paused and the receiver already entered as owner and shooter.
 */
import type { Frame } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { PassType, ShowSKillViewFlow } from '../../../names/match/BattleConst';
import { CoachSkill, NumberSkill, Skill } from '../../../names/match/skills';
import type { Arc } from '../../actors/orders';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BattleUtils } from '../../rules/BattleUtils';
import { directionOf } from '../../turns/sides';
import { BaseFlow, type FiredSkill } from '../BaseFlow';
import { checkLinkSkill } from '../shared/calledDefender';
import { cellOf, Kick } from '../shared/kicks';
import { playSkillBallEffect } from '../shared/passKick';
import { playJZYP, playTQJW } from '../shared/steals';
import { playHCZHG } from './offsideTrap';

/** A high ball: its seconds in the air, and its height. The choice comes as long after the kick has begun. */
const HIGH_BALL = 1.2;
const LOFT: Arc = [0.8, 170, 0.2, 120];
/** Where a corner comes down, in pixels from its receiver. */
const CORNER_AIM = { x: 100, y: 50 };

/** Number skills by which a defender spoils the pass. The first that fires counts. */
const SPOILERS = [
  [NumberSkill.hczhg, playHCZHG],
  [NumberSkill.jzyp, playJZYP],
  [NumberSkill.tqjw, playTQJW],
] as const;

/** The pass to the player who will shoot: along the ground, over the top, or from the corner. */
export class PassShootFlow extends BaseFlow {
  protected override readonly keepEndOnDestroy = true;
  private passer!: PlayerActor;
  private receiver!: PlayerActor;
  private frame!: Frame;
  private fired?: FiredSkill;

  protected override onInit(): void {
    this.passer = this.board.passer!;
    // With no receiver on the board the passer stands in for himself, so the kicks below can count
    // on having one.
    this.receiver = this.board.pass_to_actor ?? this.passer;
    this.frame = this.board.passEvent!;
    this.fired = this.firedSkill(this.passer, this.frame.skills);
  }

  protected onPlay(): void {
    checkLinkSkill(this, this.receiver, () => this.playInternal());
  }

  private playInternal(): void {
    const { frame, workflow, passer, receiver } = this;
    this.playCoachSkill(CoachSkill.yscd, frame.coachSkills);
    // That skill has the ball already, and ends the attack by itself.
    if (this.hasSkill(Skill.ctzj, frame.skills)) return;
    // A skill that replaces the pass is looked for ahead of the spoilers, so no defender cuts in
    // on it.
    const takeover = this.skillAt('insteadOfPass', frame.skills);
    if (takeover) return workflow.playSkillFlow(takeover);
    for (const [code, spoil] of SPOILERS) {
      const defender = this.getNumberSkillActor(code, frame.numSkills);
      // For jzyp an actor is not enough, checkJZYFPlay must agree as well. If it does not, the
      // loop goes on and tqjw still has its chance.
      if (!defender || (code === NumberSkill.jzyp && !this.checkJZYFPlay(frame.numSkills))) continue;
      return this.cutIn(defender, () => spoil(this, { passer, receiver, defender }));
    }
    // An interception is asked for before the corner and the pass type, so those two settle only
    // how a pass that gets through is played.
    if (frame.pass?.intercept) workflow.playLine3Intercept(this.endFunction);
    else if (this.board.jiaoqiu_round) this.playJiaoqiu();
    else if (this.board.passType === PassType.floor) this.playFloor();
    else this.playOverHead();
  }

  private playFloor(): void {
    const { passer, receiver, ball } = this;
    const receive = () => {
      receiver.getBall(ball);
      this.board.shootter = receiver;
      this.finish();
    };
    receiver.moveForward(1, { seconds: 0.6, anim: Anim.move1 });
    this.beginSkill();
    this.kick(Anim.short_pass1, () => ball.shootPass(passer, receiver, { seconds: 0.6, ahead: 1.6 }, receive));
  }

  private playOverHead(): void {
    const { passer, receiver, ball, fired } = this;
    if (fired?.look?.animStartHideBall) ball.hide();
    this.beginSkill();
    const lob = this.ownSkillAt('lob', passer, this.frame.skills);
    // The passer's own lob replaces the whole kick below. It is handed this flow's `endFunction`,
    // as the timed finish at the end of the method is then not reached.
    if (lob) return this.workflow.playSkillFlow(lob, this.endFunction);

    const [x, row] = cellOf(receiver);
    // The receiver meets the ball one column on in the passer's direction: from column 30 to 31
    // when `forward` is 1.
    const column = x + passer.forward;
    receiver.move(column, row, { seconds: HIGH_BALL, anim: Anim.move1 });
    passer.lookAt(receiver);
    this.kick(Anim.shoot, () =>
      ball.shootted({ to: [column, row], seconds: HIGH_BALL, dir: directionOf(passer), arc: LOFT }),
    );
    // The order of the arguments turns round here: this call takes the row first, while move and
    // shootted take the column first.
    const landing = BattleUtils.converLogicPos2WorldPos(row, column);
    // The markers make for slots around the landing point, not around where the receiver stands
    // now. They need 1.1 seconds against his 1.2, so they take up their stance just before the
    // choice.
    for (const [slot, marker] of receiver.resists.entries())
      marker.moveDetailPos(
        BattleUtils.getDefPos(landing, slot, this.board.attSide),
        { seconds: 1.1, anim: Anim.move1 },
        () => {
          marker.lookAt(receiver);
          this.contest(marker);
        },
      );
    // This runs from the start of the kick's motion, while the ball leaves only when the kick
    // connects. If that took 0.3 seconds, the ball would have flown 0.9 of its 1.2 when the choice
    // comes.
    this.wait(HIGH_BALL, () => {
      this.holdForChoice();
      receiver.checkPassEquipSkill();
      this.finish();
    });
  }

  private playJiaoqiu(): void {
    const { passer, receiver, ball } = this;
    // With `forward` at 1, a receiver at x 400, y 200 gives an aim of x 500, y 250. The sideways
    // part turns with the passer's direction, the y part does not.
    const aim = { x: receiver.node.x + CORNER_AIM.x * passer.forward, y: receiver.node.y + CORNER_AIM.y };
    passer.lookAt(receiver);
    passer.shoot(Anim.shoot, Kick.normal, () => {
      passer.idle(Anim.idle);
      ball.ballMoveWorldPos({ to: aim, seconds: HIGH_BALL, dir: directionOf(passer), arc: LOFT });
    });
    // At a corner the markers do not run to slots but take their stance where they are. The
    // passer's fired skill is not shown either, as neither beginSkill nor kick is used here.
    for (const marker of receiver.resists) this.contest(marker);
    this.wait(HIGH_BALL, () => {
      this.holdForChoice();
      this.finish();
    });
  }

  /** What the passer's skill shows before the kick. */
  private beginSkill(): void {
    const { fired } = this;
    if (fired?.look?.showSkillView && fired.look.showSKillViewFlow === ShowSKillViewFlow.passShoot)
      this.banner(fired.entry);
    // The skill is released once for each kick: here if its step is 'begin', otherwise in kick at
    // the moment the ball leaves. The two conditions must stay opposites, or it would be released
    // twice or not at all.
    if (fired?.look?.playSkillStep === 'begin') this.releaseSkill();
  }

  private releaseSkill(): void {
    this.passer.activeSkillPassShoot();
    playSkillBallEffect(this, this.fired);
  }

  private kick(anim: Anim, onKick: () => void): void {
    const look = this.fired?.look;
    // The fired skill's look may replace the animation and the kick sequence; what it leaves out
    // falls back to the caller's animation and the normal kick.
    this.passer.shoot(look?.anim ?? anim, look?.sequence ?? Kick.normal, () => {
      if (!look?.dontPlayIdle) this.passer.idle(Anim.idle);
      if (this.fired && look?.playSkillStep !== 'begin') this.releaseSkill();
      onKick();
    });
  }

  private contest(marker: PlayerActor): void {
    marker.idle(Anim.defend3);
    marker.playDefend4(0);
  }

  /** The ball is still in the air. */
  private holdForChoice(): void {
    // The high ball and the corner are kicked without a landing callback, so nothing else on those
    // two paths would enter the receiver as owner and shooter.
    this.board.ballOwner = this.receiver;
    this.board.shootter = this.receiver;
    this.battle.field.pause();
  }
}
