import { Logger } from '../../../core/log/Logger';
import type { Frame } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { BattleStep, ShowSKillViewFlow } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { NumberSkill, Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { keeperFacing } from '../../turns/sides';
import type { AnyFlow, FiredSkill } from '../BaseFlow';
import { ballOut } from '../shared/ballOut';
import { Spin } from '../shared/kicks';
import type { MarkersPart } from './MarkersPart';

/** Rows by which a player swerves past his marker. */
const SWERVE = -0.8;

const hasBannerHere = (fired: FiredSkill | undefined): fired is FiredSkill =>
  !!fired?.look?.showSkillView && (fired.look.showSKillViewFlow ?? ShowSKillViewFlow.pass) === ShowSKillViewFlow.pass;

/** The passer's own part of his duel: running free, getting through, or being stopped. */
export class PassDuel {
  private readonly fired?: FiredSkill;

  constructor(
    private readonly flow: AnyFlow,
    private readonly frame: Frame,
    private readonly passer: PlayerActor,
    private readonly markers: MarkersPart,
  ) {
    this.fired = flow.firedSkill(passer, frame.skills);
  }

  play(): void {
    const { flow, fired } = this;
    const isMarked = this.passer.resists.length > 0;
    const isStopped = isMarked && !flow.board.pass_result;
    if (fired?.look?.excuteSkill && !isStopped) fired.skill.excute(fired.entry);
    const dribble = flow.ownSkillAt('dribble', this.passer, this.frame.skills);
    if (dribble) flow.workflow.playSkillFlow(dribble, flow.endFunction);
    else if (isStopped) this.loseNormalDef();
    else if (isMarked) this.winNormalDef();
    else this.noDef();
  }

  private get receiver(): PlayerActor | undefined {
    const { pass_to_actor } = this.flow.board;
    return pass_to_actor === this.passer ? undefined : pass_to_actor;
  }

  private get breakAnim(): Anim {
    return this.fired?.look?.breakAnim ?? Anim.break_through;
  }

  private fires(code: NumberSkill): boolean {
    return this.flow.hasNumberSkill(code, this.frame.numSkills);
  }

  private noDef(): void {
    const { flow, passer, fired } = this;
    Logger.info('noDef');
    if (hasBannerHere(fired)) flow.passingBanner(fired.entry);
    this.receiver?.moveForward(1.5, { seconds: 1.2, anim: Anim.move1 });
    passer.moveForward(4, { seconds: 1.2, anim: Anim.break_through }, () => {
      if (this.fires(NumberSkill.cqby)) flow.cutIn(passer, () => this.shootFromAfar());
      else if (!this.playShirtShot()) flow.finish();
    });
  }

  private winNormalDef(): void {
    const { flow, passer, fired } = this;
    // Such a marker ends the attack himself. His skill's entry is soon used up.
    const isCountered = this.markers.winsBall;
    Logger.info('winNormalDef');
    if (hasBannerHere(fired)) flow.wait(0.5, () => flow.banner(fired.entry));
    flow.attack(passer, this.frame);
    this.receiver?.moveForward(1.5, { seconds: 1.35, anim: Anim.move1 });
    this.markers.playResist();
    passer.moveForward(2, { seconds: 0.5, anim: Anim.move1 }, () => {
      if (this.fires(NumberSkill.lqsb)) this.dodge(isCountered);
      else if (this.fires(NumberSkill.cqby)) flow.cutIn(passer, () => this.shootFromAfar());
      else this.breakThrough(isCountered);
      if (fired?.skill.action === Skill.mzz) this.playMZZ();
      this.showDamage();
      flow.wait(0.5, () => flow.tips.triggerBreakDie());
    });
  }

  private breakThrough(isCountered: boolean): void {
    const { flow, passer } = this;
    passer.moveBreak(1, SWERVE, { seconds: this.fired?.look?.breakTime ?? 0.6, anim: this.breakAnim }, () => {
      if (this.playShirtShot()) return;
      flow.breakFinish(passer, this.frame);
      if (!isCountered) flow.finish();
    });
  }

  private dodge(isCountered: boolean): void {
    const { flow, passer, frame } = this;
    const swivel = (then: () => void) =>
      passer.moveForward(1, { seconds: this.fired?.look?.breakTime ?? 0.6, anim: Anim.skill_line3_swivel }, then);
    const loseBall = () => {
      flow.breakFinish(passer, frame);
      passer.idle(Anim.idle);
    };
    flow.cutIn(flow.getNumberSkillActor(NumberSkill.lqsb, frame.numSkills) ?? passer, () =>
      swivel(() => {
        flow.tips.handleNumber11();
        if (isCountered) swivel(loseBall);
        else flow.finish();
      }),
    );
  }

  /** The two higher forms of the surprise shot. Answers whether one of them takes over. */
  private playShirtShot(): boolean {
    const { battle, workflow } = this.flow;
    if (this.fires(NumberSkill.cqby_1)) battle.view.showCQNumberSkill(this.passer, () => this.shootFromAfar());
    else if (this.fires(NumberSkill.cqby_2)) workflow.playNumberSkillFlow(NumberSkill.cqby_2);
    else return false;
    return true;
  }

  /** There is no pass and no choice: the pass frame is the shot. */
  private shootFromAfar(): void {
    const { flow, passer, frame } = this;
    if (passer.resists.length) flow.breakFinish(passer, frame);
    flow.board.shootResult = frame;
    flow.board.cqby_shoot = true;
    flow.board.doorKeeper = keeperFacing(passer);
    this.receiver?.idle(Anim.idle);
    flow.turn?.changeStep(BattleStep.shoot);
  }

  private loseNormalDef(): void {
    const { flow, passer, frame } = this;
    Logger.info('loseNormalDef');
    const isTakenOver = this.markers.playResist();
    const giveUp = () => {
      flow.tips.triggerPass();
      if (!isTakenOver) flow.wait(1, () => flow.finish());
    };
    flow.attack(passer, frame);
    passer.moveForward(2, { seconds: 0.5, anim: Anim.move1 }, () => {
      this.showDamage();
      passer.moveBreak(1, SWERVE, { seconds: 0.3, anim: this.breakAnim });
      flow.wait(0.3, () => {
        if (!isTakenOver && !ballOut(flow, passer, frame))
          flow.ball.shootForward(passer, { seconds: 0.6, ahead: 2, spin: Spin.rolling });
        if (passer.data.hp > 0) giveUp();
        else passer.playFallDown(giveUp);
        flow.breakLose(passer, frame);
      });
    });
  }

  private showDamage(): void {
    this.flow.battle.view.qte.showDam();
    this.passer.showDam(this.flow.board.passer_def_dam);
  }

  private playMZZ(): void {
    this.flow.playBodyEffect(this.passer.resists[0].node, Effect.skill_mzz, 'idle1', false, 1, node => {
      node.setPosition(0, 50);
      node.setScale(0.7);
    });
  }
}
