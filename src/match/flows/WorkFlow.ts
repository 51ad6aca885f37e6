import { Logger } from '../../core/log/Logger';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import { LinkSkill } from '../../names/match/skills';
import type { BattleEngine } from '../BattleEngine';
import type { AnyFlow, OnEnd } from './BaseFlow';
import { type FlowFamily, flowClasses, type Play } from './registry';

/** Starts every flow. A new one takes the place of the one before; one that is given no callback ends the attack itself. */
export class WorkFlow {
  /** It stays here after its end, until the next one starts. */
  currFlow?: AnyFlow;
  /** A tackle that is played beside the main flow. */
  branchFlow?: AnyFlow;

  readonly playPassGuoren = this.starter('PassGuoren');
  readonly playPassShoot = this.starter('PassShoot');
  /** With true, the duel's damage is taken from the frame anew. */
  readonly playBreak = this.starter<boolean>('Break');
  readonly playMoveJGXL = this.starter('MoveJGXL');
  readonly playShoot = this.starter('ShootDoor');
  readonly playGoalKeeperSkill = this.starter('GoalKeeperSkill');
  readonly playJS = this.starter<SkillEntry>('JS');
  readonly playDianqiu = this.starter('Dianqiu');
  readonly playDianqiuDazhan = this.starter('DianqiuDazhan');
  readonly playRenyiqiu = this.starter('Renyiqiu');
  readonly playLine3HorizontalPassFlow = this.starter('Line3HorizontalPass');
  readonly playLine4HorizontalPassFlow = this.starter('Line4HorizontalPass');
  readonly playLine4GaoKongHorizontalPassFlow = this.starter('Line4GaokongHorizontalPass');
  readonly playLine3Intercept = this.starter('Line3Intercept');
  readonly playLine4Intercept = this.starter('Line4Intercept');
  readonly playXJZJ = this.starter('XJZJ');
  readonly playJWQ = this.starter('JWQ');
  readonly playBWCSCounter = this.starter('BWCSCounter');
  readonly playXJTTFJCounter = this.starter('XJTTFJCounter');
  readonly playQDBS = this.starter('QDBS');
  readonly playSPQFJ = this.starter('SPQFJ');
  readonly playYuanshe = this.starter('YuanShe');
  readonly playKSFJ = this.starter('KSFJ');
  readonly playWulong = this.starter('Wulong');

  constructor(private readonly battle: BattleEngine) {}

  get currFlowName(): string {
    return this.currFlow?.constructor.name ?? 'none';
  }

  playSkillFlow(code: string, onEnd?: OnEnd): void {
    this.start('skill', code, onEnd);
  }

  playLinkSkillFlow(code: string, onEnd?: OnEnd, entry?: SkillEntry): void {
    if (code !== LinkSkill.txfc) return this.start('link', code, onEnd, entry);
    const flow = this.make('link', code, onEnd);
    if (flow) this.playBranchFlow(flow, onEnd);
  }

  playNumberSkillFlow(code: string, onEnd?: OnEnd): void {
    this.start('number', code, onEnd);
  }

  playVedioSkillFlow(code: string, onEnd?: OnEnd, how?: { isvedio: boolean }): void {
    this.start('vedio', code, onEnd, how);
  }

  playBranchFlow(flow: AnyFlow, onEnd?: OnEnd): void {
    this.changeBranchFlow();
    flow.init(this.battle);
    this.branchFlow = flow;
    flow.play(onEnd);
  }

  /** Destroys the main flow. What it has set going runs on. */
  changeFlow(): void {
    if (!this.currFlow) return;
    Logger.info('[Battle][Flow] Destroy {}', this.currFlowName);
    this.currFlow.destroy();
  }

  changeBranchFlow(): void {
    if (!this.branchFlow) return;
    Logger.info('[Battle][Flow] BranchFlow Destroy {}', this.branchFlow.constructor.name);
    this.branchFlow.destroy();
  }

  /** For a skill that ends the attack in the main flow's stead. */
  removeCurrFlowEndFunction(): void {
    this.currFlow?.removeEndFunction();
  }

  private starter<Argument = never>(play: Play) {
    return (onEnd?: OnEnd, argument?: Argument): void => this.start('play', play, onEnd, argument);
  }

  private start(family: FlowFamily, code: string, onEnd: OnEnd, argument?: unknown): void {
    const flow = this.make(family, code, onEnd);
    if (!flow) return;
    // It reads the blackboard as the flow before has left it.
    flow.init(this.battle);
    // Without a callback it ends the attack, and the one before must not lead on beside it.
    if (!onEnd) this.removeCurrFlowEndFunction();
    this.changeFlow();
    this.currFlow = flow;
    // One step may play many skills, one after the other.
    this.battle.pushHandler.report(`flow:${code}执行`);
    flow.play(onEnd, argument);
  }

  /** Without a flow for the code, the attack ends, as the rest of it can't be shown; a shoot-out goes on to its next kick. */
  private make(family: FlowFamily, code: string, onEnd: OnEnd): AnyFlow | undefined {
    const type = flowClasses.get(`${family}:${code}`);
    if (type) {
      Logger.info('[Battle][Flow] Play {}', type.name);
      return new type();
    }
    Logger.error('[Battle][Flow] no {} flow {}', family, code);
    const turn = this.battle.turnManager.currTurn;
    const goOn = this.battle.blackBoard.dianqiuDazhan ? onEnd : undefined;
    this.battle.task.delayTask(goOn ?? (() => turn?.abandon()), 0);
    return undefined;
  }
}
