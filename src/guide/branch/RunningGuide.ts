import { failedCheck, placeOf, releasesStep } from '../../common/guide/matching';
import type { GuideCheckRecord, GuideEventRecord, GuideStepRecord } from '../../common/guide/records';
import { rewardShows } from '../../common/reward/rewardShows';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { GameConst } from '../../model/const/GameConst';
import { branchGuide, type GuideFunc } from '../../model/guides';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { StepTimers } from '../engine/StepTimers';
import { StuckGuard } from '../engine/StuckGuard';
import type { BranchGuideRow } from './BranchGuides';
import type { BranchWidgets } from './BranchWidgets';
import { branchActions } from './branchActions';

/** What a running guide tells its engine. */
export interface GuideListener {
  onStep(): void;
  /** It need never come again. */
  onSave(): void;
  onEnd(): void;
  /** The player has asked to be let out. */
  onSkip(): void;
}

/** One branch guide, from its first step to its end. */
export class RunningGuide {
  smallStep = 0;
  /** None once it has stopped. */
  smallStepData?: GuideStepRecord;
  /** The event that has last released a step. */
  handleArg?: GuideEventRecord;
  /** They end with the guide: some steps are over before their window opens. */
  readonly timers = new StepTimers();
  private smallStepExcute = false;
  /** The latest step that has run. */
  private lastRun?: GuideStepRecord;
  /** What the current step can do. */
  private actions?: Record<string, GuideFunc>;
  /** For the next step: a screen or a scene may be quicker than the step that has started it. */
  private overheard: GuideEventRecord[] = [];
  /** A node was not there to be pressed, so what it would have opened is not awaited under a mask. */
  private hasLostWay = false;
  private readonly guard = new StuckGuard(() => this.listener.onSkip());

  constructor(
    readonly guideData: BranchGuideRow,
    readonly widgets: BranchWidgets,
    private readonly listener: GuideListener,
  ) {}

  start(): void {
    this.setSmallStepGuideInfo(0);
  }

  stop(): void {
    this.smallStepData = undefined;
    this.timers.clear();
    this.guard.stop();
  }

  jump(index: number): void {
    if (this.smallStepData) this.setSmallStepGuideInfo(index);
  }

  handle(record: GuideEventRecord): void {
    const step = this.smallStepData;
    if (!step) return;
    if (step.endTrigger?.event === record.event) return this.listener.onEnd();
    if (this.smallStepExcute) return void this.overheard.push(record);
    if (!releasesStep(step.trigger1, record) && !releasesStep(step.trigger2, record)) return;
    this.handleArg = record;
    this.excuteGuideFunc();
  }

  /** Runs the current step, once. */
  excuteGuideFunc(): void {
    const step = this.smallStepData;
    if (!step || this.smallStepExcute) return;
    this.smallStepExcute = true;
    this.hasLostWay = false;
    if (this.excuteGuideCheckFunc(step.excuteCheck, this.handleArg)) return;
    this.lastRun = step;
    gcore.statMgr?.report('BranchGuide', `${this.guideData.name}_${step.name}`);
    this.funcOf(step.action, step)?.(step.actionArg);
    // A later step has its own mask by now. Without that, a player could open its screen before it is ready for it.
    if (step !== this.smallStepData) return;
    this.setMask(step.excuteMask);
    if (!step.finishCondition) this.finishSmallStep(step);
  }

  /** Nothing happens once the guide has left that step. */
  finishSmallStep(step: GuideStepRecord): void {
    if (step !== this.smallStepData) return;
    const { overheard } = this;
    if (step.send) this.listener.onSave();
    this.setSmallStepGuideInfo(this.smallStep + 1);
    this.handOn(overheard);
  }

  /**
   * For a step that has waited to show something: whether the player has done by himself what it asks for. He has, too, when a
   * later step has run meanwhile.
   */
  isNeedless(step: GuideStepRecord): boolean {
    return step !== this.lastRun || this.excuteGuideCheckFunc(step.excuteCheck);
  }

  /** For a step whose node is not there. */
  goOnWithout(goOn: () => void): void {
    Logger.info('[引导] 找不到节点 guide:{} index:{}', this.guideData.id, this.smallStep);
    this.hasLostWay = true;
    this.setMask(false);
    goOn();
  }

  /** The way back to the town had to wait for a match. */
  retryBackMain(): void {
    const step = this.smallStepData;
    if (step?.action !== GameConst.Guide_Func_BackMain) return;
    // It may wait for rewards, too, and must not go twice.
    this.timers.clear();
    this.funcOf(step.action, step)?.(null);
  }

  /** The screen is the player's until the step shows something. */
  uncover(): void {
    this.guard.stop();
    this.widgets.mask.close();
  }

  /** After `uncover`, for a step that still has to show something. */
  coverAgain(step: GuideStepRecord): void {
    if (step === this.smallStepData) this.setMask(step.excuteMask && !this.hasLostWay);
  }

  checkInBug(): void {
    this.guard.start();
  }

  showMask(onTap?: () => void): void {
    const { mask } = this.widgets;
    const { overLimitShowMaskTime, overLimitClickMaskTimes } = this.smallStepData ?? {};
    mask.show(onTap, overLimitShowMaskTime, overLimitClickMaskTimes, () => mask.close());
    this.checkInBug();
  }

  private setSmallStepGuideInfo(index: number): void {
    const step = this.guideData.steps[index];
    if (!step) return this.listener.onEnd();
    Logger.info('[引导] 设置分支引导 {} index:{} name:{}', this.guideData.name, index, step.name);
    this.smallStep = index;
    this.smallStepData = step;
    this.smallStepExcute = false;
    this.actions = undefined;
    this.overheard = [];
    this.guard.stop();
    this.listener.onStep();
    if (step.closeBlackView) core.message.dispatchEvent(Events.Event_Guide_CloseBlackView);
    if (this.excuteGuideCheckFunc(step.check)) return;
    this.setMask(step.startMask && !this.hasLostWay);
    if (this.widgets.isShowing) this.checkInBug();
    if (step.autoExcute) this.excuteGuideFunc();
  }

  /** A step that waits for the end of a match, or of rewards, leaves those to the player. */
  private setMask(isWanted?: boolean): void {
    const isBusy = User.Instance.inBattle || rewardShows.size > 0;
    const awaitsPlayer = isBusy && this.smallStepData?.action === GameConst.Guide_Func_BackMain;
    if (isWanted && !awaitsPlayer) this.showMask();
    else this.widgets.mask.close();
  }

  private handOn(records: readonly GuideEventRecord[]): void {
    for (const record of records) if (!this.smallStepExcute) this.handle(record);
  }

  /** Whether the check has led away from the step. What has `released` that one may release the one that it leads to. */
  private excuteGuideCheckFunc(check?: GuideCheckRecord | null, released?: GuideEventRecord): boolean {
    const failed = check && failedCheck(check, this.funcOf(check.action, this.smallStepData!), false);
    if (!failed) return false;
    const { steps } = this.guideData;
    const end = failed.jump2LastStep ? steps.length - 1 : failed.jump2finish ? steps.length : undefined;
    const step = failed.jump2Step ?? end;
    if (step === undefined) return false;
    this.jump(placeOf(steps, step));
    if (released) this.handOn([released]);
    return true;
  }

  /** An action or a check: one that an open screen offers, or a built-in one. */
  private funcOf(name: string, step: GuideStepRecord): ((arg: unknown) => unknown) | undefined {
    this.actions ??= branchActions(this, step);
    return (branchGuide.funcs.get(name) ?? this.actions[name]) as ((arg: unknown) => unknown) | undefined;
  }
}
