/*
 * Joins the bar of the main task to the town around it. The bar gets callbacks: a task that is
 * shown goes to `updateUI`, which also tidies the street and may call for the hand, and a finished
 * one goes to `celebrate`. Messages from elsewhere hide or show the view, ask for the hand, or
 * start a tour through `TaskTour`, which a special task id can redirect.
 */
import { MainTaskBar } from '../../common/claim/MainTaskBar';
import { core } from '../../core/core';
import { WidgetUtil } from '../../core/util/WidgetUtil';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { GameConst } from '../../model/const/GameConst';
import { branchGuide } from '../../model/guides';
import { currentTab } from '../../model/pushes/whereabouts';
import type { MainTaskRecord } from '../../model/records/TaskRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { LAST_GUIDE_TASK } from '../../names/guide/tutorial';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { BrazilStructure, BrazilTask, StructureType } from '../../names/town';
import { isGuideType1 } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import { showResAnim, showRewardFlyToBag } from './flyingRewards';
import { TaskTour } from './TaskTour';

/** The main tasks of the second town that put up the sign of a structure. */
const SITES: Record<number, number> = {
  [BrazilTask.barbecue]: BrazilStructure.barbecue,
  [BrazilTask.ticket]: StructureType.ticket,
  [BrazilTask.video]: BrazilStructure.video,
};

/** Tasks of the tutorial to which its own steps lead. */
const LED_BY_GUIDE = [
  1002, 1004, 1006, 1007, 2001, 2002, 2003, 2004, 2005, 2006, 3001, 3002, 3003, 3004, 3006, 3007, 4001, 4002,
];
/** The first tasks after the tutorial, which still get the hand. */
const POINTED_AT = [4007, 4008, 4009, 4010, 4011, 4013, 4014, 4015];
const HAND_AFTER = 1;

/**
 * Task 4012 is not listed and gets no hand here; 4007 does, but under guide type 1 only once the
 * branch guide's check passes.
 */
const wantsHand = ({ id }: MainTaskRecord) =>
  POINTED_AT.includes(id) && (!isGuideType1() || branchGuide.checkGuideDown(GameConst.guide_branch_guidetype1_buycar));

/** The bar of the main task in the town. It is opened with the town. */
export class CityTask extends BaseView {
  declare args: [city: CityView];

  private rootView!: CityView;
  private bar!: MainTaskBar;
  private tour!: TaskTour;

  override onCreate(): void {
    const { message } = core;
    // Taken first: the tour is built from it, and `updateUI`, which the bar is given below, reads
    // it.
    [this.rootView] = this.args;
    this.tour = new TaskTour(this.rootView);
    this.bar = new MainTaskBar(this.node, {
      text: 'btn_task/label_task_content',
      handAt: { x: 0, y: -30 },
      wantsHand,
      onShow: task => this.updateUI(task),
      onFinish: task => this.celebrate(task),
    });
    WidgetUtil.padTop(this.node.get(PinnedEdges)!);
    this.showToLayer(LayerName.UI);
    message.on(Events.Event_hideTask, this.hide, this);
    message.on(Events.Event_showTask, this.showTaskNode, this);
    message.on(Events.Event_CityTask_showHand, this.showHand, this);
    message.on(Events.Event_CityTask_street_tip, this.showTip, this);
  }

  override onClose(): void {
    this.bar.destroy();
  }

  showTask(): void {
    this.bar.showTask();
  }

  open(): void {
    this.show();
  }

  /** Until `revertSpecialTask`, a tap shows the tour of this id. */
  setSpecialTaskId(id: number): void {
    // While this is set, the tour is looked up by this id, whatever the current task, even from
    // the task on where goto words would decide.
    this.tour.specialTask = id;
  }

  revertSpecialTask(): void {
    this.tour.specialTask = undefined;
  }

  private showTip(_event: string, task: MainTaskRecord): void {
    this.tour.show(task);
  }

  private showTaskNode(): void {
    // On another tab the message is ignored, so the bar does not appear over a different screen.
    if (currentTab() === TopNavModule.Shequ) this.show();
  }

  private showHand(): void {
    const id = User.Instance.getMainTaskId();
    // Goes by the user's current main task, not by one handed in. Task 1004 is in the list and
    // gets no hand from here; an unlisted one gets it after a second.
    if (id <= LAST_GUIDE_TASK && !LED_BY_GUIDE.includes(id)) this.delayTask(() => this.bar.showPointHand(), HAND_AFTER);
  }

  private updateUI({ id, name = '' }: MainTaskRecord): void {
    this.setLabel('btn_task/label_task_name', name);
    this.rootView.cityUI.closeRoadPoint();
    this.showHand();
    // Most tasks have no entry in `SITES`; the sign is set only where a building is found.
    this.rootView.cityBuildingStructure.getBuilding(SITES[id])?.setLvUp();
  }

  private celebrate({ name = '', reward }: MainTaskRecord): void {
    this.setLabel('btn_task/label_task_name', name);
    // Without a draw ticket among the rewards this does nothing, so an empty list will do. The
    // icons of `showResAnim` fly for each finished task, whatever it gave.
    showRewardFlyToBag(this, reward ?? []);
    showResAnim(this);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'main:city/ui/prefab_city_task': CityTask['args'];
  }
}
registerComponent('CityTask', CityTask);
