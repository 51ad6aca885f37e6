import { TipManager } from '../../../common/tips/TipManager';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import type { Prefab } from '../../../engine/prefab/Prefab';
import { branchGuide } from '../../../model/guides';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import { LaolunsiStep } from '../../../names/society/plazaScenes';
import { Actions, Network } from '../../../net/Network';
import { LaolunsiHost } from './LaolunsiHost';
import type { Performer, ShowRecord, StepRecord } from './records';
import { SceneLaolunsiView } from './SceneLaolunsiView';
import { SceneLLSScreen } from './SceneLLSScreen';
import { StageEffects } from './StageEffects';
import type { StageField } from './StageField';
import { StepRun } from './StepRun';
import { stageSteps } from './stageSteps';

/** What the show is built of, in the order in which `Loalunsi` takes it. */
export const STAGE_PREFABS = [
  'host/prefab_host',
  'prefab_light',
  'prefab_point',
  'prefab_flower',
  'prefab_screen',
  'ui/prefab_laolunsi',
];

/** Seconds after which the tutorial gives up on a step that the server does not end. */
const WATCHDOG: Partial<Record<LaolunsiStep, number>> = {
  [LaolunsiStep.comming]: 13,
  [LaolunsiStep.preview]: 12,
  [LaolunsiStep.onstage]: 12,
  [LaolunsiStep.praise]: 30,
  [LaolunsiStep.reward]: 13,
  [LaolunsiStep.end]: 13,
};
/** The step of the side tutorial that waits for the plaza. */
const BACK_IN_PLAZA = 2;

/** Runs the stage show as the server tells its steps. */
export class Loalunsi {
  /** There once the server has let the user in. */
  llsData?: ShowRecord;
  step?: LaolunsiStep;
  readonly host: LaolunsiHost;
  readonly effects: StageEffects;
  readonly screen: SceneLLSScreen;
  readonly view: SceneLaolunsiView;
  private readonly llsStepData = new Map<LaolunsiStep, StepRecord>();
  private currStep?: StepRun;
  private guideTimeOutTaskId?: number;

  constructor(
    readonly field: StageField,
    [host, light, point, flower, screen, overlay]: Prefab[],
  ) {
    this.host = new LaolunsiHost(field, host);
    this.effects = new StageEffects(field, light, point, flower);
    this.screen = new SceneLLSScreen(field, screen);
    this.view = new SceneLaolunsiView(this, overlay);
  }

  enter(): void {
    const { field } = this;
    const start = field.whileThere(({ data }: { data: ShowRecord }) => this.start(data));
    Network.Instance.safeAsk(
      field.inGuide ? Actions.LaolunsiGuideCreate : Actions.LaolunsiEnter,
      start,
      // There is nothing to see, and the tutorial's hall has no way out.
      field.close,
      ...field.userPlace,
    );
  }

  /** Asks where the show stands, and builds it anew. */
  refresh(): void {
    const { field } = this;
    const restart = field.whileThere(({ data }: { data: ShowRecord }) => {
      if (!field.inGuide || data.laurensFinish !== 1) return this.start(data);
      branchGuide.closeHighLight();
      gcore.uiMgr.closeAllDialog();
    });
    Network.Instance.sendWithoutModal(
      field.inGuide ? Actions.LaolunsiGuideRefresh : Actions.LaolunsiRefresh,
      restart,
      ...field.userPlace,
    );
  }

  /** The performers of the step's last record. */
  performersOf(step: LaolunsiStep): Performer[] {
    return this.llsStepData.get(step)?.players ?? [];
  }

  changeStep(record: StepRecord): void {
    if (record.step === LaolunsiStep.quit) return this.field.close();
    if (record.step === LaolunsiStep.preview) {
      if (this.llsData) this.llsData.myFlowerNum = 0;
      this.effects.clearFlowers();
    }
    // Who comes in during the praise has missed the step that brings the performers.
    if (record.step === LaolunsiStep.praise && this.step !== LaolunsiStep.onstage) {
      this.llsStepData.set(LaolunsiStep.onstage, record);
      this.screen.show({ ...record, step: LaolunsiStep.onstage }, 0);
    }
    this.step = record.step;
    this.llsStepData.set(record.step, record);
    if (this.field.inGuide) this.armWatchdog(record.step);
    this.currStep?.destroy();
    this.currStep = new StepRun(this);
    stageSteps[record.step]?.(this.currStep);
    this.screen.show(record, this.llsData?.cd ?? 0);
    this.view.changeStep();
  }

  addFlower(playerId: string, myFlowerNum: number): void {
    const sender = this.field.figureOf(playerId);
    if (sender?.isUser && this.llsData) {
      this.llsData.myFlowerNum = myFlowerNum;
      this.view.draw();
    }
    if (sender?.initFinish) this.effects.addFlower(sender.node);
  }

  takeBox(reward: RewardRecord): void {
    if (this.llsData) this.llsData.currBoxNum += 1;
    gcore.uiMgr.showDropReward([reward]);
    this.view.setBoxPulse(false);
    this.view.draw();
  }

  removePerformers(): void {
    for (const id of this.field.extras.keys()) this.field.removeExtra(id);
  }

  private start(record: ShowRecord): void {
    this.currStep?.destroy();
    this.effects.clear();
    this.removePerformers();
    this.llsStepData.clear();
    this.step = undefined;
    this.llsData = record;
    this.changeStep(record);
  }

  private armWatchdog(step: LaolunsiStep): void {
    const { field } = this;
    const seconds = WATCHDOG[step];
    const leave = () => {
      branchGuide.jump(BACK_IN_PLAZA);
      gcore.uiMgr.closeAllDialog();
    };
    const giveUp = () => {
      branchGuide.closeMask();
      field.inGuide = false;
      TipManager.Instance.showWindow(getText('text01537'), getText('text01790'), null, leave);
    };
    field.cancel(this.guideTimeOutTaskId);
    if (seconds) this.guideTimeOutTaskId = field.delay(giveUp, seconds);
  }
}
