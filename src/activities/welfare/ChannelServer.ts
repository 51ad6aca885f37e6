import { ActivityManager } from '../../common/activity/ActivityManager';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import type { BaseView } from '../../core/view/BaseView';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { ActivityModel } from '../frame/ActivityModel';
import { dailyPage, firstPage, ladderPage, limitedPage, type Page } from './pages';
import type { LimitedWelfare } from './records';

const TABS = {
  btnDaily: { id: ActivityId.ChannelServerDaily, page: 'node_daily', art: 'meiri' },
  btnFrist: { id: ActivityId.ChannelServerFirst, page: 'node_first', art: 'shouchong' },
  btnLimit: { id: ActivityId.ChannelServerLimit, page: 'node_limit', art: 'xianshi' },
  btnBigGift: { id: ActivityId.ChannelServerBigGift, page: 'node_bigGift', art: 'liangou' },
};
type TabName = keyof typeof TABS;
const NAMES = Object.keys(TABS) as TabName[];

/** Only the limited pack may be missing while its activity runs. */
const isOffered = ({ state, activityId }: LimitedWelfare) =>
  state != null || activityId === ActivityId.ChannelServerLimit;

/** The four welfare activities of a channel's server, one on each tab. */
export class ChannelServer extends WindowDialog {
  protected override readonly settings = { grows: true };
  private tabs!: TabHost<TabName>;
  private hasLimited = true;

  protected onOpen(): void {
    this.tabs = new TabHost(this, 'window/btnGroup', {
      btnDaily: this.tabOf('btnDaily', dailyPage),
      btnFrist: this.tabOf('btnFrist', firstPage),
      btnLimit: this.tabOf('btnLimit', (view, model: ActivityModel<LimitedWelfare>) => {
        const draw = limitedPage(view, model);
        return info => {
          this.hasLimited = isOffered(info);
          if (this.hasLimited) draw(info);
          else this.showTabs();
        };
      }),
      btnBigGift: this.tabOf('btnBigGift', ladderPage),
    });
    core.message.on(Events.Event_Activity_UpdateTip, this.showTabs, this);
    this.showTabs();
  }

  private tabOf<Info>(name: TabName, pageOf: (view: BaseView, model: ActivityModel<Info>) => Page<Info>) {
    const { id, page, art } = TABS[name];
    // A server may say nothing of what it doesn't offer.
    const model = new ActivityModel<Info>(this, id, { onInfo: info => draw(info ?? ({} as Info)) });
    const draw = pageOf(this, model);
    const onEnter = () => {
      this.setSpriteNode('window/sprite_name', `common/title_${art}`, this.module, false);
      this.setSpriteNode('window/sprite_txt', `common/img_${art}`, this.module, false);
      if (name === 'btnLimit') model.setTip(false);
      model.fetch();
    };
    return { page: `window/${page}`, onEnter };
  }

  private runs(name: TabName): boolean {
    return ActivityManager.Instance.isListedAsRunning(TABS[name].id) && (name !== 'btnLimit' || this.hasLimited);
  }

  /** Goes to the first tab that runs when the current one does not, and closes when none does. */
  private showTabs(): void {
    for (const name of NAMES) {
      this.setShown(`window/btnGroup/${name}`, this.runs(name));
      this.tabs.setDot(name, ActivityManager.Instance.getActivityTip(TABS[name].id));
    }
    if (this.tabs.current && this.runs(this.tabs.current)) return;
    const first = NAMES.find(name => this.runs(name));
    if (first) this.tabs.select(first);
    else this.handleClose();
  }
}

registerComponent('ChannelServer', ChannelServer);
