import { claim } from '../../../common/claim/claim';
import { fillTaskRow, hasClaimable, sortByState } from '../../../common/claim/taskRow';
import { RecordList } from '../../../common/screen/RecordList';
import { type Tab, TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { type TaskRecord, TaskState } from '../../../model/records/TaskRecord';
import { ClubTaskType } from '../../../names/society/club';
import { Actions, Network } from '../../../net/Network';
import type { ClubHome } from './UnionClubCtrl';

type Page = keyof typeof ClubTaskType;
const PAGES: Page[] = ['personal', 'club'];
/** So many rewards are things; the next one is the task's activity. */
const THINGS = 2;
const TEXTS = { undone: 'text00854', ready: 'text00275' };

/** The tasks of the whole club, and the member's own. */
export class UnionTeamTask extends WindowDialog {
  declare args: [home?: ClubHome];
  private readonly tasks: Record<Page, TaskRecord[]> = { personal: [], club: [] };
  private list!: RecordList<TaskRecord>;
  private tabs!: TabHost<Page>;

  override handleClose(): void {
    this.args[0]?.refresh();
    super.handleClose();
  }

  protected onOpen(): void {
    const tab = (page: Page): Tab => ({
      fetch: ready => this.updateInfo(page, () => ready(() => this.showTasks(page))),
      onEnter: () => this.list.scrollToLine(0),
    });
    this.list = new RecordList(this, 'window/table', 'node/prefab_taskNode', (row, task) => this.updateCard(row, task));
    this.tabs = new TabHost(this, 'window/tabs', { club: tab('club'), personal: tab('personal') });
    // The other tab's red dot needs its list, too.
    this.updateInfo('personal', () => this.tabs.select('club'));
  }

  private updateInfo(page: Page, then: () => void): void {
    Network.Instance.send(
      Actions.ClubGetTaskInfo,
      this.whileOpen(({ data }) => {
        this.tasks[page] = sortByState(data.taskList);
        then();
      }),
      ClubTaskType[page],
    );
  }

  private showTasks(page: Page): void {
    this.list.show(this.tasks[page]);
    for (const other of PAGES) this.tabs.setDot(other, other !== page && hasClaimable(this.tasks[other]));
  }

  private updateCard(row: Node, task: TaskRecord): void {
    const activity = task.state === TaskState.claimed ? undefined : task.reward[THINGS];
    const getReward = () => claim(Actions.ClubDoneTask, [task.id], { refetch: this.tabs.refresh });
    fillTaskRow(row, { ...task, reward: task.reward.slice(0, THINGS) }, getReward, TEXTS);
    setLabel(row.find('label_active'), activity ? getText('text01119', activity.num) : '');
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'unionteam:view/prefab_task': UnionTeamTask['args'];
  }
}
registerComponent('UnionTeamTask', UnionTeamTask);
