import { Tool } from '../../../core/util/Tool';
import { Anim } from '../../../names/match/Anim';
import { BallEffectType, Buff } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { LinkSkill, NumberSkill, Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { heal } from '../../skills/healing';
import { keeperFacing } from '../../turns/sides';
import { MarkersPart } from '../duel/MarkersPart';
import { SkillFlow } from '../SkillFlow';
import { ballOut } from '../shared/ballOut';
import { floorMarkers } from '../shared/blows';
import { BLUR, Kick } from '../shared/kicks';
import { beside } from '../shared/places';
import { quickCounter, startsCounter } from '../shared/quickCounter';

/** In pixels from the passer: where the ball leaves, where it lands, and how far its bow is pulled up. */
const CHIP = { seconds: 0.5, ahead: 30, up: 90, length: 200, bow: 300 };
/** From the start of the trick: its effect comes, he runs, and the effect has gone. */
const TRICK = { effect: 0.3, run: 0.5, gone: 1.5 };

/** A midfielder flicks the ball over his markers, runs onto it, and sends a forward through. */
export class CHGRFlow extends SkillFlow {
  protected readonly code = Skill.chgr;

  protected playSkill(): void {
    const { carrier: passer } = this;
    this.banner(this.skillData, () => {
      if (new MarkersPart(this, passer).winsBall) this.removeEndFunction();
      for (const [slot, marker] of passer.resists.entries()) this.playResist(marker, slot);
      this.ball.hide();
      passer.playAnim(Anim.skill_chgr, false);
      this.wait(TRICK.effect, () => {
        const look = { at: passer.node.position, anim: 'idle', scale: { x: passer.forward, y: 1 } };
        this.playEffect(Effect.skill_chgr, TRICK.gone - TRICK.effect, look);
      });
      this.wait(TRICK.run, () => {
        this.attack(passer, this.frame);
        passer.moveForward(4, { seconds: 0.5, anim: Anim.break_through });
        if (this.hasNumberSkill(NumberSkill.dlss, this.frame.numSkills)) this.wait(0.3, () => this.loseToThrowIn());
        else this.ballBezier();
      });
    });
  }

  private playResist(marker: PlayerActor, slot: number): void {
    const { carrier: passer, board } = this;
    marker.playLine2Resist(passer, slot, false, slot === 0);
    if (!startsCounter(this, marker)) return;
    const counter = () => quickCounter(this, marker, passer, slot);
    const byPartner = this.findLink(LinkSkill.dzsy, marker);
    board.ksfj_round = true;
    this.wait(0.02, () => (byPartner ? counter() : this.cutIn(marker, counter)));
  }

  private loseToThrowIn(): void {
    const { carrier: passer } = this;
    passer.showDam(this.board.passer_def_dam);
    this.ball.show();
    if (passer.data.hp <= 0) passer.playFallDown();
    ballOut(this, passer, this.frame);
  }

  private ballBezier(): void {
    const { carrier: passer, ball } = this;
    const start = beside(passer, CHIP.ahead * passer.forward, CHIP.up);
    const end = beside(passer, CHIP.length * passer.forward, 0);
    const control = { x: (start.x + end.x) / 2, y: start.y + CHIP.bow };
    const place = { x: 0, y: 0 };
    const fly = (ratio: number) => {
      Tool.curve(ratio, start, control, end, place);
      // A marker may have taken it out of the air.
      if (ball.owner === passer) ball.setPosition(place);
    };
    ball.show();
    ball.hideShadow();
    ball.backField();
    ball.setPosition(start);
    this.battle.tween.doNum(0, 1, CHIP.seconds, fly, 0, () => this.land());
    this.wait(0.2, () => {
      passer.showDam(this.board.passer_def_dam);
      if (passer.data.hp > 0) return;
      this.breakLose(passer, this.frame);
      passer.playFallDown();
    });
  }

  private land(): void {
    const { pass, attDead } = this.frame;
    const receiver = this.battle.field.getActor(pass?.toPlayer);
    this.ball.showShadow();
    if (pass?.intercept) return this.workflow.playLine3Intercept();
    if (!attDead) heal(this.carrier, this.skillData.recoverHP);
    // Who ends the attack in its stead has the ball.
    if (!this.endFunction) return;
    if (attDead || !receiver) this.wait(1, () => this.finish());
    else this.pass(receiver);
  }

  private pass(receiver: PlayerActor): void {
    const { carrier: passer, board, ball } = this;
    const receive = () => {
      receiver.getBall(ball);
      ball.endEffect(BallEffectType.front);
      ball.show();
    };
    board.doorKeeper = keeperFacing(passer);
    receiver.moveForward(4.5, { seconds: 0.75, anim: Anim.break_through });
    for (const marker of receiver.resists) marker.moveForward(4, { seconds: 0.75, anim: Anim.break_through });
    passer.shoot(Anim.short_pass1, Kick.normal, () => {
      ball.hide2();
      ball.playEffect(Effect.ball_chgr, { timeScale: BLUR });
      passer.idle(Anim.idle);
      board.shootter = receiver;
      board.ballOwner = receiver;
      ball.shootPass(passer, receiver, { seconds: 0.4, ahead: 1.6, fromHere: true }, receive);
    });
    this.wait(0.8, () => {
      this.toChoice();
      floorMarkers(receiver);
      for (const marker of receiver.resists) marker.addBuff(Buff.controlled);
    });
  }
}
