import { TaskList } from '../../common/claim/TaskList';
import { hasClaimable } from '../../common/claim/taskRow';
import { TabHost } from '../../common/screen/TabHost';
import type { BaseView } from '../../core/view/BaseView';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { SubPanel } from '../frame/SubPanel';

const DAILY = 1;

/** The event's daily tasks and its targets. */
export class CoachTask extends SubPanel<TaskRecord[]> {
  protected readonly prefab = 'prefab_coach_task';
  private tabs!: TabHost<'btn_daily' | 'btn_target'>;
  private rows!: TaskList;

  constructor(
    root: BaseView,
    private readonly claim: (task: TaskRecord) => void,
  ) {
    super(root);
  }

  protected override init(): void {
    const onEnter = () => {
      this.rows.showFromStart([]);
      this.draw(this.data);
    };
    this.rows = new TaskList(this.root, this.path('window/tableview'), task => this.claim(task));
    this.tabs = new TabHost(this.root, this.path('window/tabs'), { btn_daily: { onEnter }, btn_target: { onEnter } });
    this.tabs.select('btn_daily');
  }

  protected draw(tasks: TaskRecord[]): void {
    const lists = {
      btn_daily: tasks.filter(({ type }) => type === DAILY),
      btn_target: tasks.filter(({ type }) => type !== DAILY),
    };
    this.part('window/tabs/btn_target').active = lists.btn_target.length > 0;
    if (lists.btn_target.length === 0) this.tabs.select('btn_daily');
    const { current = 'btn_daily' } = this.tabs;
    for (const name of ['btn_daily', 'btn_target'] as const)
      this.tabs.setDot(name, name !== current && hasClaimable(lists[name]));
    this.rows.show(lists[current]);
  }
}
