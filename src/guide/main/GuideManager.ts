import { guideWidgets } from '../../common/guide/guideWidgets';
import { failedCheck, finishesStep, placeOf, releasesStep } from '../../common/guide/matching';
import type {
  GuideActionEntry,
  GuideBigStepRecord,
  GuideCheckRecord,
  GuideEventRecord,
  GuideFinishRecord,
  GuideStepRecord,
} from '../../common/guide/records';
import { saveProgress } from '../../common/guide/saveProgress';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { GameConst } from '../../model/const/GameConst';
import { hasAlternativeGuide, mainGuide } from '../../model/guides';
import type { MainGuide } from '../../model/modelSlots';
import { GUIDE_FINISHED } from '../../model/PlayerState';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { Network } from '../../net/Network';
import { StuckGuard } from '../engine/StuckGuard';
import { MainMask } from './MainMask';
import { mainActions } from './mainActions';
import { mainChecks } from './mainChecks';
import { RunningStep } from './RunningStep';
import { isRepeatable } from './requests';
import { GuideData } from './tables/GuideData';
import { GuideDataType1, reportTeam } from './tables/GuideDataType1';

const FIRST_STEP = 'Guide_Step1';

/** The tutorial of a new player: a chain of big steps, each a list of small ones. It is saved by big steps. */
export class GuideManager implements MainGuide {
  private static instance?: GuideManager;

  static get Instance(): GuideManager {
    GuideManager.instance ??= new GuideManager();
    return GuideManager.instance;
  }

  /** The running small step; none before the start and after the end. */
  smallStepData?: RunningStep;
  readonly mask = new MainMask(() => this.smallStepData?.record);
  private bigStep?: string;
  /** A working copy: the tables serve the next account, too. */
  private bigStepData?: GuideBigStepRecord;
  private smallStepIndex = 0;
  private readonly guard = new StuckGuard(() => this.skip());
  private readonly func_map = new Map(Object.entries({ ...mainChecks, ...mainActions(this) }));

  /** Waits for the town, and then starts at the saved big step. */
  init(progress: string): void {
    const { message } = core;
    this.clear();
    message.on(Events.Event_Guide_ShowCustomMask, (_event, time: number | null) => this.mask.showFor(time ?? 1), this);
    message.on(Events.Event_ChangeScene, this.clear, this);
    if (progress === GUIDE_FINISHED) return reportTeam();
    guideWidgets.preload();
    Network.Instance.connMgr.insistsOn = (command, isSafe) => !!this.smallStepData && (isSafe || isRepeatable(command));
    message.once(Events.Event_Guide_Trigger_EnterMain, () => this.start(progress || FIRST_STEP), this);
    message.on(Events.Event_Guide, (_event, record: GuideEventRecord) => this.handle(record), this);
    message.on(Events.Event_Guide_Finish, (_event, record: GuideFinishRecord) => this.finishGuide(record), this);
  }

  clear(): void {
    core.message.offOwner(this);
    this.leaveStep();
    this.mask.forget();
    this.bigStep = undefined;
    this.bigStepData = undefined;
    guideWidgets.clear();
  }

  finish(): boolean {
    return this.guideEnd();
  }

  guideEnd(): boolean {
    return this.currGuideEqual(GUIDE_FINISHED);
  }

  /** Before the start, the saved progress answers. */
  currGuideEqual(bigStep: string): boolean {
    return (this.bigStep ?? User.Instance.guide) === bigStep;
  }

  currSmallGuideEqual(index: number): boolean {
    return !!this.smallStepData && this.smallStepIndex === index;
  }

  handlePreStep(): void {
    this.runEntries(this.bigStepData?.preStep);
  }

  /** Replaces a small step of the current big step, from the next time that it is set. */
  changeStepData(index: number | string, step: GuideStepRecord): void {
    const { steps } = this.bigStepData ?? {};
    if (steps) steps[placeOf(steps, index)] = step;
  }

  stopCheckInBug(): void {
    this.guard.stop();
  }

  /** An action or a check: one that an open screen offers, or a built-in one. */
  funcOf(name: string): ((arg: unknown) => unknown) | undefined {
    return (mainGuide.funcs.get(name) ?? this.func_map.get(name)) as ((arg: unknown) => unknown) | undefined;
  }

  /** Nothing happens once the guide has left that step. */
  finishSmallStep(step = this.smallStepData): void {
    if (!step || step !== this.smallStepData) return;
    this.log('完成小步骤');
    const { steps, next } = this.bigStepData!;
    if (this.smallStepIndex + 1 < steps.length) return this.setSmallStep(this.smallStepIndex + 1);
    Logger.info('[引导] 完成大步骤 bigStep:{}', this.bigStep);
    this.saveGuide(next);
    this.enterBigStep(next);
    if (this.bigStepData?.preStepFinishAutoExcuteStep1) this.execute();
  }

  private getGuideDataMap(): Readonly<Record<string, GuideBigStepRecord>> {
    return hasAlternativeGuide() ? GuideDataType1.map : GuideData.map;
  }

  private start(bigStep: string): void {
    this.enterBigStep(bigStep, 0, true);
    this.runEntries(this.bigStepData?.initFuncs);
  }

  /** One that the table lacks ends the guide: nobody could go on from there. */
  private enterBigStep(key: string, index = 0, init = false): void {
    Logger.info('[引导] 设置大引导为：{}', key);
    const table = this.getGuideDataMap();
    const record = Object.hasOwn(table, key) ? table[key] : undefined;
    this.leaveStep();
    this.bigStep = record ? key : GUIDE_FINISHED;
    this.bigStepData = record && { ...record, steps: [...record.steps], init };
    if (record) return this.setSmallStep(index);
    if (key === GUIDE_FINISHED) Logger.info('[引导] 引导已经全部完成');
    else Logger.error('[引导] 找不到大引导：{}', key);
    this.mask.close();
  }

  private setSmallStep(index: number): void {
    const record = this.bigStepData!.steps[index];
    this.leaveStep();
    this.smallStepIndex = index;
    this.smallStepData = new RunningStep(record);
    this.log('设置引导小步骤');
    if (this.jumpsBy(record.check)) return;
    this.mask.set(record.startMask);
    if (record.autoExcute) this.execute();
  }

  private leaveStep(): void {
    this.guard.stop();
    this.smallStepData?.timers.clear();
    this.smallStepData = undefined;
  }

  private handle(record: GuideEventRecord): void {
    const step = this.smallStepData;
    if (!step) return;
    if (step.hasExecuted) return step.overhear(record);
    const { trigger1, trigger2 } = step.record;
    if (releasesStep(trigger1, record) || releasesStep(trigger2, record)) step.awaited--;
    if (step.awaited > 0) return;
    step.triggerArgs = record;
    this.execute();
  }

  private execute(): void {
    const step = this.smallStepData;
    if (!step) return;
    const { name, preStep, excuteCheck, action, actionArg } = step.record;
    step.hasExecuted = true;
    this.runEntries(preStep);
    if (this.jumpsBy(excuteCheck)) return;
    const func = this.funcOf(action);
    if (func) gcore.statMgr?.report('MainGuide', `${this.bigStep}_${this.smallStepIndex}_${name}`);
    func?.(actionArg);
    this.afterAction();
  }

  /** Of the step that is current now: a later one, when the action has ended its own at once. */
  private afterAction(): void {
    const step = this.smallStepData;
    if (!step) return;
    const { excuteMask, send, finishCondition } = step.record;
    this.mask.set(excuteMask && step.light !== 'missing');
    if (excuteMask) this.guard.start();
    if (send) this.saveGuide(this.bigStepData!.next);
    if (!finishCondition) this.finishSmallStep();
  }

  private finishGuide(record: GuideFinishRecord): void {
    const step = this.smallStepData;
    if (!step) return;
    Logger.info('[引导] finishGuide action:{}', record.action);
    if (!finishesStep(step.record.finishCondition, step.hasExecuted, record) || step.isLightUp) return;
    this.finishSmallStep();
    for (const event of step.overheard) this.handle(event);
  }

  /** Whether a check has led to another step. */
  private jumpsBy(check?: GuideCheckRecord | null): boolean {
    const { steps, init = false } = this.bigStepData!;
    const failed = check && failedCheck(check, this.funcOf(check.action), init);
    if (!failed) return false;
    const { jump2BigStep, jump2LastStep, jump2Step = jump2LastStep ? steps.length - 1 : undefined } = failed;
    if (jump2BigStep) this.enterBigStep(jump2BigStep.step, jump2BigStep.index);
    else if (jump2Step !== undefined) this.setSmallStep(placeOf(steps, jump2Step));
    else return false;
    if (failed.excuteJumpStep) this.execute();
    return true;
  }

  /** The light first: closing it must not take the next step's with it. */
  private skip(): void {
    guideWidgets.light.close();
    // Past a task that is still to be claimed, the guide would run ahead of the tasks for good: it is reported once more.
    if (this.smallStepData?.record.finishCondition?.action === GameConst.MainView_DownTaskFinish) return this.execute();
    this.finishSmallStep();
    if (!this.smallStepData?.hasExecuted) this.mask.close();
  }

  private runEntries(entries: readonly GuideActionEntry[] = []): void {
    for (const entry of entries) this.funcOf(entry.func)?.(entry);
  }

  private saveGuide(bigStep: string): void {
    User.Instance.saveGuide(bigStep);
    Logger.info('[引导] 向后端保存 str:{}', User.Instance.getGuideStr());
    if (!gcore.config.isSoloMode) saveProgress();
  }

  private log(what: string): void {
    const name = this.smallStepData?.record.name;
    Logger.info('[引导] {} bigStep:{} index:{} name:{}', what, this.bigStep, this.smallStepIndex, name);
  }
}
