import { fillStateCard } from '../../common/claim/fillSlots';
import { fillTaskRow, hasClaimable, sortByState } from '../../common/claim/taskRow';
import { RecordList } from '../../common/screen/RecordList';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { DateUtil } from '../../core/util/DateUtil';
import { Tool } from '../../core/util/Tool';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { Button } from '../../engine/widgets/Button';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import type { RushTask, SevenRushInfo } from './records';

const DAYS = [1, 2, 3, 4, 5, 6, 7];
const MILESTONES = 0;
const TASKS = 1;
const TASK_STYLE = { undone: 'text01259', ready: 'text01259' };

const tasksOn = ({ taskList }: SevenRushInfo, day: number) => sortByState(taskList.filter(task => task.day === day));

const timeText = (ms: number) => (ms >= DateUtil.DAY_MS ? getText('text01691', Tool.ms2D(ms)) : Tool.msTurnToHMS(ms));

/** Seven days of tasks, and milestones for the score that they bring. */
export class SevenRush extends ActivityWindow<SevenRushInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.SevenRush, opening: 'dialogFirst' };
  private tasks!: RecordList<RushTask>;
  private currTag = 1;

  override handleClose(): void {
    finishGuideAction(GameConst.GuideFunc_CitySpecial_openMission_Finish, null);
    super.handleClose();
  }

  protected onOpen(): void {
    this.tasks = new RecordList(this, 'window/tableview', 'prefab_taskNode', (row, task) => this.fillTask(row, task));
    for (const day of DAYS) this.onClickNode(`window/tabGroup/btn${day}`, () => this.select(day));
    core.message.on(Events.Event_Guide_CloseBlackView, this.handleClose, this);
  }

  protected draw(info: SevenRushInfo): void {
    this.countDown('window/cd/txt', info.endTime - info.now, left => getText('text00313', timeText(left)));
    this.showMilestones(info);
    this.showDay(info);
  }

  private select(day: number): void {
    if (!this.info) return;
    this.currTag = day;
    this.tasks.showFromStart([]);
    this.showDay(this.info);
  }

  private showDay(info: SevenRushInfo): void {
    for (const day of DAYS) {
      const tab = this.getNode(`window/tabGroup/btn${day}`)!;
      const isOpen = day <= info.currDay;
      tab.get(Button)!.interactable = isOpen;
      setShown(tab.find('selected'), day === this.currTag);
      setShown(tab.find('lock'), !isOpen);
      setShown(tab.find('redTip'), isOpen && day !== this.currTag && hasClaimable(tasksOn(info, day)));
    }
    this.tasks.show(tasksOn(info, this.currTag));
  }

  private showMilestones(info: SevenRushInfo): void {
    const milestones = tasksOn(info, MILESTONES).sort((a, b) => a.request.target - b.request.target);
    const highest = milestones.at(-1)?.request.target;
    const strip = this.getNode('window/progressReward')!;
    setLabel(strip.find('head/txt'), info.currScore);
    strip.find('head/slider/sprite_progress')!.get(Sprite)!.fillRange = highest
      ? Math.min(1, info.currScore / highest)
      : 0;
    for (const place of DAYS) {
      const [holder, milestone] = [strip.find(`node${place}`)!, milestones[place - 1]];
      holder.active = !!milestone;
      if (!milestone) continue;
      setLabel(holder.find('txt'), milestone.request.target);
      fillStateCard(holder.find('card')!, milestone.reward[0], milestone.state, () => this.claim(MILESTONES));
    }
  }

  private fillTask(row: Node, task: RushTask): void {
    const last = task.reward.at(-1);
    const reward = task.reward.slice(0, task.reward.length === 3 ? 2 : 1);
    fillTaskRow(row, { ...task, reward }, () => this.claim(TASKS), TASK_STYLE);
    setRichText(row.find('txt_get'), last ? getText('text00312', last.pic, last.num) : '');
  }
}

registerComponent('SevenRush', SevenRush);
