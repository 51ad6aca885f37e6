import { core } from '../../core/core';
import { User } from '../../model/User';
import { Stage } from '../../names/competitions/tournament';
import { Events } from '../../names/Events';
import { FullPanel } from '../screen/FullPanel';
import { type Tab, TabHost } from '../screen/TabHost';
import { toast } from '../tips/toast';
import { BetView } from './betting/BetView';
import { Bracket } from './bracket/Bracket';
import { GroupView } from './GroupView';
import type { BracketSettings, CupSettings } from './settings';

type TabName = 'btn_jingcai' | 'btn_xiaozu' | 'btn_taotai';

type PageLook = Pick<BracketSettings, 'title' | 'background'>;

/** What the page asks of the view behind a tab. */
interface TabView {
  init(onReady: () => void): void;
  fetch: NonNullable<Tab['fetch']>;
  hide(): void;
  destroy(): void;
}

/** The panel of a cup: bets, groups and bracket behind three tabs. */
export abstract class CupPage extends FullPanel {
  cup!: CupSettings;
  private tabs?: TabHost<TabName>;
  private views: TabView[] = [];

  /** From the arguments. */
  protected abstract describe(): CupSettings;

  protected onOpen(): void {
    this.cup = this.describe();
    const { groups, isInGroups, firstStage, bracket } = this.cup;
    this.setShown('bot/btn_xiaozu', !!groups);
    const refused = { fetch: () => toast('text00975') };
    this.tabs = new TabHost<TabName>(this, 'bot', {
      btn_jingcai: this.tabOf(new BetView(this)),
      btn_taotai: this.tabOf(new Bracket(this), bracket),
      btn_xiaozu: groups && isInGroups ? this.tabOf(new GroupView(this, groups), groups) : refused,
    });
    this.tabs.select(groups && isInGroups && firstStage === Stage.groups ? 'btn_xiaozu' : 'btn_taotai');
    this.updateTip();
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateTip, this);
  }

  protected override onLeave(): void {
    for (const view of this.views.splice(0)) view.destroy();
  }

  private tabOf(view: TabView, { title = this.cup.title, background }: PageLook = {}): Tab {
    this.views.push(view);
    return {
      fetch: ready => view.init(() => view.fetch(ready)),
      onEnter: () => {
        this.setLabel('top/label_title', title);
        if (background) this.setSpriteNode('bg', background, this.module, false);
        this.updateTip();
      },
      onLeave: () => view.hide(),
    };
  }

  private updateTip(): void {
    const { rewardTip, hasReward } = this.cup.bets;
    const tip = User.Instance.TipsMap[rewardTip];
    this.tabs?.setDot('btn_jingcai', this.tabs.current !== 'btn_jingcai' && !!tip && hasReward(tip));
  }
}
