import { fillStateCard } from '../../common/claim/fillSlots';
import { TaskList } from '../../common/claim/TaskList';
import { type CellPrefab, RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { showMoneyPrice, showPriceText } from '../../common/shop/prices';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setPressable, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import type { PassDetail, PassLevel, PassTask } from '../../model/records/activities/PassDetail';
import { TaskState } from '../../model/records/TaskRecord';
import { User } from '../../model/User';
import { PassTab, TRACKS, TrackState } from '../../names/activities/activity';
import { PayState } from '../../names/hosts/host';
import { type ActivitySettings, ActivityWindow } from './ActivityWindow';
import { canClaim, levelsOf, passBuyInfo, placeOf, tasksOf } from './pass';
import { showTrackLine, TRACK_PITCH, type TrackPlace } from './tracks/trackLine';

/** How one pass differs from the others. Which tabs and tracks it has follows from its prefab and its details. */
export interface PassSettings extends ActivitySettings {
  /** What the bar says at the top level. */
  topText?: string;
  /** A `trackRow`; "prefab_lineNode" of its own module when absent. */
  levelRow?: CellPrefab;
  /** A tap on a glowing card only shows what it is. */
  hasPlainCards?: boolean;
  /** Both paid tracks are offered in the same words. */
  offersAlike?: boolean;
}

const TABS = {
  btn_reward: PassTab.progressReward,
  btn_task: PassTab.taskReward,
  btn_daytask: PassTab.taskRewardDay,
};
type TabName = keyof typeof TABS;

/** How a card shows the state of its track; any other state is a plain card. */
export const CARD_STATES: Partial<Record<TrackState, TaskState | 'locked'>> = {
  [TrackState.locked]: 'locked',
  [TrackState.claimable]: TaskState.done,
  [TrackState.claimed]: TaskState.claimed,
};

/** From this level on the list opens scrolled, with that level's row a little above the view. */
const FIRST_SCROLLED = { level: 3, offset: 90 };

/** The window of a pass, on a `passWindow` of the kit: level bar, tracks, tasks, and the purchase of the paid tracks. */
export abstract class PassWindow<Info extends PassDetail = PassDetail> extends ActivityWindow<Info> {
  protected abstract override readonly settings: PassSettings;
  protected levels!: RecordList<PassLevel>;
  protected tab = PassTab.progressReward;
  private tasks!: TaskList<PassTask>;
  private tabs!: TabHost<TabName>;
  private place!: TrackPlace;

  protected onOpen(): void {
    const { levelRow = 'prefab_lineNode' } = this.settings;
    this.levels = new RecordList(this, 'window/progressView/progressRewardList', levelRow, (row, level) =>
      this.fillLevel(row, level),
    );
    this.tasks = new TaskList(this, 'window/taskView/tableview', () => this.claimTab());
    const tabs = this.tabNames.map(name => {
      const page = `window/${name === 'btn_reward' ? 'progressView' : 'taskView'}`;
      return [name, { page, onEnter: () => this.enterTab(TABS[name]) }];
    });
    this.tabs = new TabHost(this, 'window/tabGroup', Object.fromEntries(tabs));
    this.tabs.select('btn_reward');
    for (const track of ['mid', 'high'] as const)
      if (this.buyButton(track)) this.onClickNode(this.buyButton(track), () => this.offerTrack(track));
    for (const button of [this.greyingClaimButton, this.plainClaimButton])
      if (button) this.onClickNode(button, () => this.claimTab());
  }

  protected draw(info: Info): void {
    const isFirst = this.levels.records.length === 0;
    const canClaimOn = (tab: PassTab) => canClaim(info, tab, this.hasDailyTab);
    this.place = placeOf(info);
    for (const name of this.tabNames) this.tabs.setDot(name, TABS[name] !== this.tab && canClaimOn(TABS[name]));
    this.showLevelBar(info);
    this.showBuyButtons(info);
    this.levels.show(levelsOf(info));
    this.tasks.show(tasksOf(info, this.tab, this.hasDailyTab));
    if (isFirst) this.addOnceTask(() => this.scollToCurLv());
    if (!this.greyingClaimButton) return;
    const isDue = canClaimOn(PassTab.progressReward);
    setPressable(this.greyingClaimButton, isDue);
    setLabel(this.greyingClaimButton.find('txt'), getText(isDue ? 'text00264' : 'text00227'));
    setShown(this.plainClaimButton, isDue);
  }

  protected override hasTip(info: Info): boolean {
    return this.tabNames.some(name => canClaim(info, TABS[name], this.hasDailyTab));
  }

  /** Claims all that can be claimed on the current tab. */
  protected claimTab(): void {
    this.claim(this.tab, { order: 'fetchFirst' });
  }

  protected scollToCurLv(): void {
    const above = (this.info?.lv ?? 0) - FIRST_SCROLLED.level;
    this.levels.scrollToOffset(above < 0 ? 0 : FIRST_SCROLLED.offset + TRACK_PITCH * above, 0.2);
  }

  private get tabNames(): TabName[] {
    return (Object.keys(TABS) as TabName[]).filter(name => this.getNode(`window/tabGroup/${name}`)?.active);
  }

  private get hasDailyTab(): boolean {
    return this.tabNames.includes('btn_daytask');
  }

  /** Only some passes have this one. */
  private get greyingClaimButton(): Node | undefined {
    return this.getNode('window/progressView/btnGetLowAll');
  }

  /** Beside the other, it shows while something is due; alone, it can always be pressed. */
  private get plainClaimButton(): Node | undefined {
    return this.getNode('window/progressView/btn_getLow');
  }

  private buyButton(track: 'mid' | 'high'): Node | undefined {
    return this.getNode(`window/progressView/btn_${track}`);
  }

  private enterTab(tab: PassTab): void {
    this.tab = tab;
    this.tasks.showFromStart([]);
    this.redraw();
  }

  private showLevelBar(info: Info): void {
    const next = levelsOf(info)[info.lv];
    const { topText = 'text00288' } = this.settings;
    this.setLabel('window/lvIcon/txt_level', info.lv);
    this.findComponent('window/topSlider/progress', Sprite)!.fillRange = Math.min(1, this.place.fraction);
    this.setLabel('window/topSlider/txt', next ? getText('text00217', info.exp, next.needExp) : getText(topText));
  }

  /** A single paid track has a button that says whether it is open; two have their prices, until they are bought. */
  private showBuyButtons(info: Info): void {
    const canPay = User.Instance.payEnable !== PayState.disable;
    for (const [track, isBought] of [['mid', info.openSmall] as const, ['high', info.openBig] as const]) {
      const [button, offer] = [this.buyButton(track), passBuyInfo(info, track)];
      setShown(button, canPay && !!offer && !isBought);
      if (offer) showMoneyPrice(button?.find('txt'), offer.costInfo.costNum, offer.costInfo);
    }
    if (info.open !== 0 && info.open !== 1) return;
    setPressable(this.buyButton('high'), info.open === 0);
    showPriceText(this.buyButton('high')?.find('txt'), getText(info.open ? 'text00229' : 'text00228'));
  }

  private offerTrack(track: 'mid' | 'high'): void {
    const offer = this.info && passBuyInfo(this.info, track, this.settings.offersAlike);
    if (offer) void gcore.uiMgr.openCommUI('buy/prefab_commonList_buyWindow', null, offer, this.refresh);
  }

  protected fillLevel(row: Node, level: PassLevel): void {
    const onClaim = this.settings.hasPlainCards ? undefined : () => this.claimTab();
    setLabel(row.find('icon/txt_lv'), level.level);
    setShown(row.find('icon/cur'), level.level === this.place.reached);
    showTrackLine(row, level.level, this.levels.records.length, this.place);
    for (const track of TRACKS) {
      const card = row.find(`${track}Card`);
      const state = CARD_STATES[level[`${track}Lock`] ?? TrackState.ahead] ?? TaskState.running;
      if (card) fillStateCard(card, level[`${track}Reward`]?.[0], state, onClaim);
    }
  }
}
