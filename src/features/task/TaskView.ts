import { anyDot } from '../../common/bars/dots';
import { claim } from '../../common/claim/claim';
import { TaskList } from '../../common/claim/TaskList';
import { type Tab, TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { ActiveBar } from './ActiveBar';
import { PAGES, type PageName } from './pages';
import type { TaskPage } from './records';

/** Daily tasks, weekly tasks and achievements. */
export class TaskView extends WindowDialog {
  protected override readonly settings = { closers: ['sprite_mask', 'window/btn_close'] };
  private tabs!: TabHost<PageName>;

  protected onOpen(): void {
    this.tabs = new TabHost(this, 'window/tags', {
      daily: this.tabFor('daily'),
      week: this.tabFor('week'),
      achievement: this.tabFor('achievement'),
    });
    this.tabs.select('daily');
    this.setShown('window/tags/achievement', User.Instance.isFuncOpen(FuncId.Achievement));
    this.updateTips();
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateTips, this);
  }

  private tabFor(name: PageName): Tab {
    const kind = PAGES[name];
    const page = `window/${name}`;
    const getReward = (id: number) => claim(kind.claim, [id], { refetch: this.tabs.refresh });
    const list = new TaskList(this, `${page}/tableview`, task => getReward(task.id));
    const bar = this.getNode(`${page}/active`) && new ActiveBar(this, `${page}/active`, getReward);
    const show = ({ tasks, active }: TaskPage) => {
      // A row shows what comes first: of a daily or weekly task, the active points.
      list.show(tasks.map(task => ({ ...task, reward: task.reward.slice(0, 1) })));
      if (active) bar?.updateActive(active);
    };
    return {
      page,
      onEnter: () => this.setLabel('window/label_title', getText(kind.title)),
      fetch: ready => kind.fetch(data => ready(() => show(data))),
    };
  }

  private updateTips(): void {
    for (const [name, { tip }] of Object.entries(PAGES))
      this.tabs.setDot(name as PageName, anyDot(`${tip}.hasFinishTask`));
  }
}

registerComponent('TaskView', TaskView);
