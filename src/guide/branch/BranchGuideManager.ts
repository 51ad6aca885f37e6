import { startsGuide } from '../../common/guide/matching';
import type { GuideEventRecord } from '../../common/guide/records';
import { saveProgress } from '../../common/guide/saveProgress';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import { mainGuide } from '../../model/guides';
import type { BranchGuide } from '../../model/modelSlots';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { BranchGuides } from './BranchGuides';
import { BranchWidgets } from './BranchWidgets';
import { GuideQueue } from './GuideQueue';
import { RunningGuide } from './RunningGuide';

/** Seconds in which guides with a weight come together before the first starts. */
const GATHER_TIME = 0.3;
/** Seconds without a further step, after which a guide no longer holds up popups. */
const PATIENCE = 30;

/** Runs the guides to single features, one at a time, when the player first meets those. */
export class BranchGuideManager implements BranchGuide {
  private static instance?: BranchGuideManager;

  static get Instance(): BranchGuideManager {
    BranchGuideManager.instance ??= new BranchGuideManager();
    return BranchGuideManager.instance;
  }

  running?: RunningGuide;
  private queue = new GuideQueue();
  widgets?: BranchWidgets;
  private waitTaskId?: number;
  private patienceTaskId?: number;
  private holdsPopups = false;

  init(finished: readonly string[]): void {
    const { message } = core;
    const { guideType } = User.Instance;
    this.clear();
    this.queue = new GuideQueue(
      BranchGuides.map.filter(row => !finished.includes(row.id) && (row.guideType ?? guideType) === guideType),
    );
    message.on(Events.Event_Guide, (_event, record: GuideEventRecord) => this.handle(record), this);
    message.on(Events.Event_Guide_CheckInGuide, () => gcore.uiMgr.setGuideState(this.isGuiding()), this);
    message.on(Events.Event_ChangeScene, this.clear, this);
  }

  clear(): void {
    core.message.offOwner(this);
    for (const id of [this.waitTaskId, this.patienceTaskId]) core.scheduler.removeTask(id);
    this.running?.stop();
    this.widgets?.destroy();
    this.releasePopups();
    this.running = this.widgets = this.waitTaskId = undefined;
  }

  isGuiding(): boolean {
    return !!this.running;
  }

  isCurrGuideEqual(id: string): boolean {
    return this.running?.guideData.id === id;
  }

  isCurrGuideSmallStepEqual(id: string): boolean {
    return this.running?.smallStepData?.id === id;
  }

  checkGuideDown(id: string): boolean {
    return !this.queue.guideMap.has(id);
  }

  insertNextGuide(id: string): void {
    this.queue.addNextGuide(id);
  }

  directFinishBranchGuide(id: string): void {
    this.queue.remove(id);
    if (!User.Instance.hasBranchGuide(id)) this.saveGuide(id);
  }

  jump(index: number): void {
    this.running?.jump(index);
  }

  checkNeedBattleEndBackMain(): void {
    this.running?.retryBackMain();
  }

  closeMask(): void {
    this.widgets?.mask.close();
  }

  closeHighLight(): void {
    this.widgets?.light.close();
  }

  /** While the main guide leads the player, nothing else starts to. */
  private handle(record: GuideEventRecord): void {
    const pending = mainGuide.finish() ? [...this.queue.guideMap.values()] : [];
    for (const row of pending.filter(({ trigger1 }) => startsGuide(trigger1, record))) {
      this.queue.add(row);
      if (row.weight) this.waitTaskId ??= core.scheduler.delayTask(() => this.startGathered(), GATHER_TIME);
      else this.excuteGuide();
    }
    this.running?.handle(record);
  }

  private startGathered(): void {
    this.waitTaskId = undefined;
    this.excuteGuide();
  }

  private excuteGuide(): void {
    const row = this.running ? undefined : this.queue.take();
    if (!row) return;
    if (row.next) this.queue.addNextGuide(row.next);
    this.widgets ??= new BranchWidgets();
    this.running = new RunningGuide(row, this.widgets, {
      onStep: () => {
        this.bePatient();
        if (row.popDisable) this.holdPopups();
      },
      onSave: () => this.saveGuide(row.id),
      onEnd: () => this.finishBranchGuide(),
      onSkip: () => this.skip(),
    });
    this.running.start();
  }

  private finishBranchGuide(): void {
    const { running } = this;
    if (!running) return;
    const row = running.guideData;
    this.running = undefined;
    running.stop();
    running.widgets.close();
    if (row.endPopEnable || (row.next && this.checkGuideDown(row.next))) this.releasePopups();
    this.saveGuide(row.id);
    this.bePatient();
    this.excuteGuide();
  }

  /** The rest of its chain would not come either. */
  private skip(): void {
    this.queue.dropStale();
    this.releasePopups();
    this.finishBranchGuide();
  }

  private bePatient(): void {
    core.scheduler.removeTask(this.patienceTaskId);
    this.patienceTaskId = core.scheduler.delayTask(() => {
      if (this.widgets?.isShowing) this.bePatient();
      else this.releasePopups();
    }, PATIENCE);
  }

  /** Not during a match: its rewards would wait for a lesson that waits for them. */
  private holdPopups(): void {
    if (this.holdsPopups || User.Instance.inBattle) return;
    this.holdsPopups = true;
    popMgr.Instance.disable();
  }

  private releasePopups(): void {
    if (this.holdsPopups) popMgr.Instance.enable();
    this.holdsPopups = false;
  }

  private saveGuide(id: string): void {
    User.Instance.saveBranchGuide(id);
    saveProgress();
  }
}
