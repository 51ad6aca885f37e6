import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { BaseNode } from '../../core/view/BaseNode';
import { setShown } from '../../core/view/widgets';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameManager } from '../../model/GameManager';
import { currentTab } from '../../model/pushes/whereabouts';
import { type MainTaskRecord, type TaskRecord, TaskState } from '../../model/records/TaskRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { GotoType } from '../../names/GotoType';
import { MusicRes } from '../../names/MusicRes';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { GuideHand } from '../guide/GuideHand';
import { guideWidgets } from '../guide/guideWidgets';
import { openTaskScreen } from './taskScreens';

/** What differs between the bar of the town and that of the campaign. */
export interface MainTaskBarSettings {
  /** Path of the label with the task's progress. */
  text: string;
  /** Where the hand points, from the middle of "btn_task". */
  handAt: PointData;
  /** Asks for the hand on a task that would not get it by itself. */
  wantsHand?(task: MainTaskRecord): boolean;
  onShow?(task: MainTaskRecord): void;
  onFinish?(task: MainTaskRecord): void;
}

const HAND_SCALE = 0.8;

/** The task that some bar has claimed since the last news of tasks: of two bars, only one claims. */
let claimed: TaskRecord | undefined;

/** Shows the main task, leads to it at a tap, and celebrates and claims it when it is done. Its node has "btn_task", "sprite_light" and "finish". */
export class MainTaskBar extends BaseNode {
  private readonly pointHand = new GuideHand();
  private state: 'resting' | 'growing' | 'finishing' = 'resting';

  constructor(
    readonly ui: Node,
    private readonly settings: MainTaskBarSettings,
  ) {
    super('MainTaskBar');
    // After a refusal, the next bar asks again.
    claimed = undefined;
    const { message } = core;
    this.onClick(ui.find('btn_task'), this.clickTask);
    message.on(Events.Event_Update_Task, this.takeNews, this);
    message.on(Events.Event_CityTask_showPointHand, this.showPointHand, this);
    message.on(Events.Event_CityTask_showTargetPointHand, this.showTargetPointHand, this);
    message.on(Events.Event_CityTask_closePointHand, this.hidePointHand, this);
    message.on(Events.Event_CityTask_AutoGuide, this.clickTask, this);
  }

  showTask(): void {
    const task = User.Instance.getMainTaskData2();
    if (this.state === 'finishing') return;
    if (task.state === TaskState.done) return this.finishAnim(task);
    if (task.state !== TaskState.running || !task.request) return this.vanish();
    this.showAnim(task);
    if (!GameManager.Instance.hasFinishGuide() || !task.gotoStr) return;
    const isStructure = Number(task.gotoType) === GotoType.tour && task.gotoStr.includes('Structure');
    if (isStructure || this.settings.wantsHand?.(task)) this.showPointHand();
  }

  clickTask(): void {
    const task = User.Instance.getMainTaskData2();
    this.hidePointHand();
    if (task.state !== TaskState.running) return;
    if (Number(task.gotoType) === GotoType.screen) return openTaskScreen(task);
    if (Number(task.gotoType) !== GotoType.tour) return;
    if (currentTab() !== TopNavModule.Shequ) gcore.uiMgr.topNav?.clickShequ();
    core.message.dispatchEvent(Events.Event_CityTask_street_tip, task);
  }

  showPointHand(): void {
    this.pointHand.show(this.settings.handAt, this.ui.find('btn_task'), null, HAND_SCALE);
  }

  hidePointHand(): void {
    this.pointHand.close();
  }

  override onDestroy(): void {
    this.pointHand.destroy();
  }

  private takeNews(): void {
    claimed = undefined;
    this.showTask();
  }

  private showTargetPointHand(_event: string, { pos, parent }: { pos: PointData; parent: Node }): void {
    this.pointHand.show(pos, parent, null, HAND_SCALE);
  }

  private showAnim(task: MainTaskRecord): void {
    this.showDone(false);
    this.setLabel(
      this.ui.find(this.settings.text),
      getText('text00804', task.intro, task.request?.curr, task.request?.target),
    );
    this.settings.onShow?.(task);
    if (this.state === 'growing') return;
    this.state = 'growing';
    this.addTween(
      tween(this.ui)
        .delay(0.2)
        .to(0.3, { scale: 1 })
        .call(() => this.rest())
        .start(),
    );
  }

  private finishAnim(task: MainTaskRecord): void {
    const light = this.ui.find('sprite_light')!;
    this.tweenContainer.stopAllTween();
    this.state = 'finishing';
    core.audioMgr.playEffect(MusicRes.MissionComplete, GameModule.Music);
    guideWidgets.circle.close();
    guideWidgets.closeHand();
    this.hidePointHand();
    this.setLabel(this.ui.find(this.settings.text), '');
    this.ui.setScale(1);
    this.showDone(true);
    this.addTween(tween(light).set({ scale: 1, opacity: 255 }).to(0.5, { scaleX: 1.15, scaleY: 1.4 }).start());
    const leave = tween(this.ui).delay(1).to(0.2, { scale: 0 });
    this.addTween(
      tween(light)
        .delay(0.2)
        .to(0.31, { opacity: 0 })
        .sequence(leave)
        .call(() => this.claim(task.id))
        .start(),
    );
    this.settings.onFinish?.(task);
  }

  private claim(id: number): void {
    const { getMainTaskData, getTaskReward } = User.Instance;
    const task = getMainTaskData();
    this.rest();
    if (task?.id !== id) return this.showTask();
    if (claimed === task) return;
    claimed = task;
    getTaskReward(id);
  }

  private vanish(): void {
    this.tweenContainer.stopAllTween();
    this.rest();
    this.ui.setScale(0);
  }

  private rest(): void {
    this.state = 'resting';
  }

  private showDone(isDone: boolean): void {
    for (const name of ['sprite_light', 'finish']) setShown(this.ui.find(name), isDone);
  }
}
