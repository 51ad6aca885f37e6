/*
 * Opens the interface around the town bit by bit as the main task's id grows, and lets the view
 * hide and show it. `init` compares the task with fixed ids and opens what has been reached; the
 * tutorial or the scripts can ask for single pieces through the other methods. The task bar opens
 * asynchronously, so two flags carry over what was asked or changed while it was on its way.
 */
import { openTopAround, openTopNav, openTopUI } from '../../common/bars/openBars';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { PointData } from '../../engine/pixi';
import { GameConst } from '../../model/const/GameConst';
import { TaskState } from '../../model/records/TaskRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { BrazilTask } from '../../names/town';
import { IncomeBar } from '../structures/income/IncomeBar';
import {
  CityBarbecueProgress,
  CityChaocaiProgress,
  CityQiuyiProgress,
  CityVideoProgress,
} from '../structures/income/incomeBars';
import { CityRoadPoint } from '../task/CityRoadPoint';
import { CityTask } from '../task/CityTask';
import { CityChangeChapter } from './CityChangeChapter';
import { isBrazil, isGuideType1 } from './CityConst';
import type { CityView } from './CityView';

const FIRST_TASK = 1001;
/** After it the buttons around the town show. */
const LAST_BARE_TASK = 1005;
/** After this main task the restaurant's income bar shows in the first town. */
const RESTAURANT_TASK = 2007;

/** What the town shows on the layers of the interface. */
export class CityUI {
  /** The bar of the main task, once it is open. */
  task?: CityTask;
  chaocaiProgress?: IncomeBar;
  cityBarbecueProgress?: IncomeBar;
  cityVideoProgress?: IncomeBar;
  cityqiuyiProgress?: IncomeBar;
  /**
   * True from the request until the answer; a second `showTask` in between opens nothing.
   */
  private isTaskAsked = false;
  /**
   * Kept as a flag because the town can be covered before the task bar exists; `openTask` applies
   * it on arrival.
   */
  private isCovered = false;
  private readonly roadPoint: CityRoadPoint;
  private readonly changeChapter: CityChangeChapter;

  constructor(private readonly rootView: CityView) {
    this.roadPoint = new CityRoadPoint(rootView);
    this.changeChapter = new CityChangeChapter(rootView);
  }

  init(): void {
    const { id, state } = User.Instance.getMainTaskData2();
    void openTopUI();
    // While the very first task is running, the task bar and the navigation bar stay away, except
    // in the shorter tutorial.
    if (isGuideType1() || id !== FIRST_TASK || state !== TaskState.running) {
      this.showTask();
      this.showBot();
    }
    // The comparison is strict: 1005 still shows no buttons, 1006 does.
    if (id > LAST_BARE_TASK) this.showAround();
    this.showIncomeBars();
    // In the first town it is the tutorial that brings the bar.
    if (isBrazil()) core.message.on(Events.Event_Update_Task, () => this.showIncomeBars(), this.rootView);
  }

  showChaocaiProgress(): void {
    // `??=` makes a repeated call harmless, which `showIncomeBars` relies on when it runs again at
    // each task update.
    this.chaocaiProgress ??= new IncomeBar(this.rootView, CityChaocaiProgress());
  }

  showBarbecueProgress(): void {
    this.cityBarbecueProgress ??= new IncomeBar(this.rootView, CityBarbecueProgress);
  }

  showVideoProgress(): void {
    this.cityVideoProgress ??= new IncomeBar(this.rootView, CityVideoProgress);
  }

  showQiuyiProgress(): void {
    this.cityqiuyiProgress ??= new IncomeBar(this.rootView, CityQiuyiProgress);
  }

  showTask(): void {
    // With this id there is no task left to show, so the bar is neither opened nor refreshed.
    if (User.Instance.getMainTaskId() === GameConst.finish_all_task_id) return;
    if (this.task) this.task.showTask();
    else if (!this.isTaskAsked) void this.openTask();
  }

  showBot(): void {
    if (gcore.uiMgr.topNav) gcore.uiMgr.topNav.show();
    else void openTopNav();
  }

  showAround(argument?: unknown): void {
    if (gcore.uiMgr.topAround) gcore.uiMgr.topAround.show();
    else void openTopAround(argument);
  }

  showChapter(chapter: number, textKey: string, onEnd?: (() => void) | null): void {
    this.changeChapter.show(chapter, textKey, onEnd);
  }

  showRoadPoint(target: PointData, seconds?: number): void {
    this.roadPoint.show(target, seconds);
  }

  closeRoadPoint(): void {
    this.roadPoint.hide();
  }

  show(): void {
    gcore.uiMgr.topNav?.show();
    this.show2();
  }

  hide(): void {
    gcore.uiMgr.topNav?.hide();
    this.hide2();
  }

  show2(): void {
    this.isCovered = false;
    this.task?.open();
  }

  hide2(): void {
    this.isCovered = true;
    this.task?.hide();
  }

  /** The bars of the scene stay. */
  destroy(): void {
    this.task?.close(true);
    this.roadPoint.hide();
    this.changeChapter.destroy();
  }

  private showIncomeBars(): void {
    const task = User.Instance.getMainTaskId();
    // In the first town 2007 brings no bar and 2008 does. The checks below don't exclude one
    // another, so a player who enters far ahead gets every bar whose task he has passed.
    if (task > (isBrazil() ? BrazilTask.chinatown : RESTAURANT_TASK)) this.showChaocaiProgress();
    if (!isBrazil()) return;
    if (task > BrazilTask.barbecue) this.showBarbecueProgress();
    if (task > BrazilTask.video) this.showVideoProgress();
    if (task > BrazilTask.qiuyi) this.showQiuyiProgress();
  }

  private async openTask(): Promise<void> {
    this.isTaskAsked = true;
    const node = await gcore.uiMgr.openUI('city/ui/prefab_city_task', GameModule.Main, null, this.rootView);
    // Cleared even if no node came, so that the next `showTask` can try again.
    this.isTaskAsked = false;
    this.task = node?.get(CityTask);
    // The town may have gone during the wait. Its `destroy` found no bar to close then, so the
    // late one is closed here.
    if (this.rootView.isDestroyed) return this.task?.close(true);
    if (this.isCovered) this.task?.hide();
    this.task?.showTask();
  }
}
