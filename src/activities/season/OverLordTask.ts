import { ActivityManager } from '../../common/activity/ActivityManager';
import { claim } from '../../common/claim/claim';
import { fillStateCard } from '../../common/claim/fillSlots';
import { showProgress } from '../../common/claim/taskRow';
import { RecordList } from '../../common/screen/RecordList';
import type { Tab } from '../../common/screen/TabHost';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { ScrollView } from '../../engine/widgets/ScrollView';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { type TaskRecord, TaskState } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import { StageState } from '../../names/activities/activity';
import { Actions, Network } from '../../net/Network';
import { openTipDetail } from './notes';
import { OverLordCardsPreview } from './OverLordCardsPreview';
import type { Stage } from './records';

const TABLE = 'window/content/task/tbview';
const LONGEST_COUNTDOWN = 8_640_000_000;
const SCROLL = { second: 275, pitch: 410 };
const REWARDED_AT_FINISH = 1;

/** The stages of the contest side by side, each with two tasks. */
export class OverLordTask {
  readonly tab: Tab = {
    page: 'window/content/task',
    fetch: ready =>
      Network.Instance.send(Actions.HegemonyGetInfo, ({ data }) => ready(() => this.draw(data.hegemonyList))),
  };
  private readonly stages: RecordList<Stage>;
  private readonly cardsPreview: OverLordCardsPreview;

  constructor(
    private readonly view: BaseView,
    private readonly refetch: () => void,
  ) {
    this.stages = new RecordList(view, TABLE, 'tbNode/prefab_taskNode', (cell, stage) => this.fillStage(cell, stage));
    this.cardsPreview = new OverLordCardsPreview(view);
  }

  private draw(stages: Stage[]): void {
    const isFirst = this.stages.records.length === 0;
    const onStage = stages.filter(({ state }) => state === StageState.running).at(-1)?.stage ?? 0;
    const offset = SCROLL.second + SCROLL.pitch * (onStage - 2);
    this.stages.show(stages);
    if (isFirst && onStage >= 2)
      this.view.delayTask(() => this.view.findComponent(TABLE, ScrollView)?.scrollToOffset(offset, 0, 0.2), 0.2);
  }

  private fillStage(cell: Node, { stageName, state, leftTime, taskList, openIntro, openPreview }: Stage): void {
    const isWaiting = state === StageState.waiting;
    const [notes, previews] = [openIntro?.split(';'), openPreview?.split(';')];
    setLabel(cell.find('txtName'), stageName);
    setShown(cell.find('lock'), isWaiting);
    if (state !== StageState.running)
      setLabel(cell.find('txtState'), getText(isWaiting ? 'text01262' : 'text01263'), '#FFFFFF');
    else setLabel(cell.find('txtState'), leftTime > LONGEST_COUNTDOWN ? '' : (Tool.ms2DHM3(leftTime) ?? ''), '#42E527');

    for (const index of [0, 1]) {
      this.fillTask(cell.find(`reward${index + 1}`)!, isWaiting ? undefined : taskList[index], state);
      this.fillNote(cell.find(`intro/txt${index + 1}`)!, notes?.[index] ?? '', previews?.[index] ?? '');
    }
  }

  private fillTask(slot: Node, task: TaskRecord | undefined, stageState: number): void {
    slot.active = !!task;
    if (!task) return;
    const isOpen = task.state === TaskState.running;
    const isLost = isOpen && stageState === StageState.ended;
    const refetch = () => {
      ActivityManager.Instance.updateActiviyTip(ActivityId.OverLord, false);
      this.refetch();
    };
    setLabel(slot.find('txtIntro'), task.intro);
    showProgress(slot.find('slider'), task.request);
    fillStateCard(slot.find('card')!, task.reward[0], task.state, () =>
      claim(Actions.HegemonyDoneTask, [task.id], { refetch }),
    );
    for (const part of ['card/mask', 'lose']) setShown(slot.find(part), isLost);
    setShown(slot.find('finishGet'), isOpen && !isLost && task.type === REWARDED_AT_FINISH);
  }

  private fillNote(label: Node, line: string, preview: string): void {
    label.active = line !== '';
    setLabel(label, line);
    setShown(label.find('btnTip'), preview !== '');
    this.view.onClickNode(label.find('btnTip'), () => this.openNote(line, preview));
  }

  private openNote(line: string, preview: string): void {
    const title = /["“]([^"”]+)["”]/.exec(line)?.[1] ?? '';
    const [word, activityId] = preview.split(':');
    if (word !== 'activity_id' || !activityId) return openTipDetail(this.view, preview, title);
    const show = ({ data }: { data: unknown }) =>
      this.cardsPreview.open({
        title,
        members: (data as { normalCall: { members: PlayerRecord[] } }).normalCall.members,
      });
    Network.Instance.send(Actions.ActivityGetProb, this.view.whileOpen(show), activityId);
  }
}
