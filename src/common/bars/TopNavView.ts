/*
 * Turns taps on the navigation bar into screens to open, and keeps its marks, dots and locks in
 * step with where the player is. The current tab lives in gcore.uiMgr, not here, so methods name
 * the tab there first and redraw from it afterwards. NavButtons does the drawing. Taps pass
 * through guide checks and mayEnter before a panel opens, while events from the rest of the game
 * lead to showPlace or to one of its smaller parts. Returning to the town also releases held back
 * news, offers and guides.
 */
import { core } from '../../core/core';
import { EventMessage } from '../../core/EventMessage';
import { gcore } from '../../core/gcore';
import { WidgetUtil } from '../../core/util/WidgetUtil';
import { BaseView } from '../../core/view/BaseView';
import type { NavigationBar } from '../../core/view/bars';
import { LayerName } from '../../core/view/Layer';
import type { PointData } from '../../engine/pixi';
import { registerComponent } from '../../engine/scene/registry';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { GameConst } from '../../model/const/GameConst';
import { branchGuide, hasAlternativeGuide, isLedTo, mainGuide } from '../../model/guides';
import { isIdleInTown } from '../../model/pushes/whereabouts';
import type { SquadPlace } from '../../model/records/squad/SquadPlace';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { UI } from '../../names/UI';
import { TipManager } from '../tips/TipManager';
import { toast } from '../tips/toast';
import { isTabOpen, NavButtons } from './NavButtons';
import { offerRecharge, showHeldBack, triggerWaitingGuides } from './townReturn';

/**
 * Falsy on purpose of the fallback in updateUI, which then names the town.
 */
const NO_TAB = 0;
/** After this main task the host's messages are offered to the player. */
const SUBSCRIPTION_TASK = 4015;

/**
 * True while there is an alternative guide and the main guide has not finished; several taps are
 * ignored during that time.
 */
const isGuided = () => hasAlternativeGuide() && !mainGuide.finish();
/**
 * Returns a function, so that the tip opens only if mayEnter really refuses.
 */
const tellLock = (id: FuncId) => () => TipManager.Instance.openTips(id);

/** The bar at the bottom of the main scene. It shows where the player is, and tells what has waited for them once that is the town. */
export class TopNavView extends BaseView implements NavigationBar {
  /**
   * Set in onCreate; the unlock and check functions below must not be called before that.
   */
  private buttons!: NavButtons;

  private readonly taps: Partial<Record<TopNavModule, () => void>> = {
    [TopNavModule.Union]: () => this.clickUnion(),
    [TopNavModule.Qiuyuan]: () => this.clickQiuyuan(),
    [TopNavModule.Shequ]: () => this.tapTown(),
    [TopNavModule.Liansai]: () => this.clickBisai(),
    [TopNavModule.Fuben]: () => this.clickFuben(),
    [TopNavModule.Kuaidi]: () => this.clickKuaidi(),
  };

  /**
   * These are arrow functions in fields, so they keep their this when they are handed on as
   * callbacks.
   */
  readonly unlockUnion = () => this.buttons.unlock(TopNavModule.Union);
  readonly unlockQiuyuan = () => this.buttons.unlock(TopNavModule.Qiuyuan);
  readonly unlockJiedao = () => this.buttons.unlock(TopNavModule.Shequ);
  readonly unlockBisai = () => this.buttons.unlock(TopNavModule.Liansai);
  readonly unlockFuben = () => this.buttons.unlock(TopNavModule.Fuben);
  readonly unlockKuaidi = () => this.buttons.unlock(TopNavModule.Kuaidi);
  readonly checkUnlock = () => this.buttons.unlockOpenTabs();
  readonly checkRedTips = () => this.buttons.showDots(this.getCurrModule());

  override onCreate(): void {
    // The buttons come first, as the steps after this draw through them. Locks are lifted here for
    // functions that are already open; later ones arrive through Event_UpdateOpenFunc.
    this.buttons = new NavButtons(this, tab => this.taps[tab]?.());
    this.buttons.mark(this.getCurrModule());
    this.checkUnlock();
    WidgetUtil.padBot(this.node.get(PinnedEdges)!);
    this.listen();
    this.checkRedTips();
    this.showToLayer(LayerName.Popup);
  }

  getCurrModule(): number {
    return gcore.uiMgr.currentTab;
  }

  setCurModule(module: TopNavModule): void {
    gcore.uiMgr.nameTab(module);
  }

  updateUI(module: TopNavModule | typeof NO_TAB, showNode = true): void {
    // With NO_TAB the town becomes the current tab, but showPlace still gets the 0, so the town's
    // own dot is not left out. The tab is named before isInTown is read, because that getter asks
    // uiMgr.
    gcore.uiMgr.nameTab(module || TopNavModule.Shequ);
    if (showNode) this.show();
    this.showPlace(this.isInTown, module);
  }

  getNodeWorldPos(path: string): PointData | undefined {
    return this.getNode(path)?.worldPosition;
  }

  clickShequ(): void {
    // The way to the town is also barred after the main guide, for as long as the alternative
    // guide's branch sign is not down.
    const isHeld = isGuided() || (hasAlternativeGuide() && !branchGuide.checkGuideDown(GameConst.guide_branch_sign));
    if (isHeld || this.isInTown) return;
    this.show();
    gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  }

  clickUnion(): void {
    // Dialogs are closed only once entry is granted, so a refused tap leaves them open.
    if (!this.mayEnter(TopNavModule.Union, tellLock(FuncId.Union))) return;
    gcore.uiMgr.closeAllDialog();
    void gcore.uiMgr.openPanel(UI.union, GameModule.Union);
  }

  clickQiuyuan(place?: SquadPlace): void {
    // While guided, a tap counts only if the guide leads to it at one of these two points.
    // Otherwise it ends here, without a toast.
    if (isGuided() && !isLedTo('Guide_Step6', 3) && !isLedTo('Guide_Step10', 1)) return;
    if (!this.mayEnter(TopNavModule.Qiuyuan, () => toast('text00528'))) return;
    void gcore.uiMgr.openPanel('prefab_role', GameModule.Role, place);
  }

  clickBisai(onShown?: () => void): void {
    // The tab opens with League or Arena, so this tip appears only when both are closed.
    if (!this.mayEnter(TopNavModule.Liansai, tellLock(FuncId.Arena))) return;
    void gcore.uiMgr.openPanel('prefab_bisaiEnter', GameModule.BisaiEnter, onShown);
  }

  clickFuben(): void {
    if (!this.mayEnter(TopNavModule.Fuben, tellLock(FuncId.Fuben))) return;
    void gcore.uiMgr.openUI('prefab_mission', GameModule.Mission);
  }

  clickKuaidi(): void {
    // Checked before mayEnter, so a guided player gets no lock tip either.
    if (isGuided() && !isLedTo('Guide_Step9', 1)) return;
    if (!this.mayEnter(TopNavModule.Kuaidi, tellLock(FuncId.Delivery))) return;
    void gcore.uiMgr.openPanel('prefab_chest', GameModule.Chest);
  }

  private get isInTown(): boolean {
    return this.getCurrModule() === TopNavModule.Shequ;
  }

  /**
   * Refuses silently for the tab the player is in, and calls refuse for one that is locked.
   * Callers open their screen only on true.
   */
  private mayEnter(tab: TopNavModule, refuse: () => void): boolean {
    if (tab === this.getCurrModule()) return false;
    if (!isTabOpen(tab)) refuse();
    return isTabOpen(tab);
  }

  private tapTown(): void {
    // Strictly greater: task 4015 itself does not count yet, 4016 does.
    if (User.Instance.getMainTaskId() > SUBSCRIPTION_TASK) User.Instance.order();
    this.clickShequ();
    // Sent even when clickShequ has returned early, for instance because the player is in the town
    // already.
    core.message.dispatchEvent(Events.Event_ManualClickShequ);
  }

  private listen(): void {
    const { message } = core;
    message.on(Events.Event_TipsPushInfoHasInit, this.checkRedTips, this);
    message.on(Events.Event_ResetTopNav, this.reset, this);
    message.on(Events.Event_UpdateOpenFunc, this.checkUnlock, this);
    message.on(Events.Event_BlockTopNav, () => this.setShown('block', true), this);
    message.on(Events.Event_HideBlockTopNav, () => this.setShown('block', false), this);
    message.on(Events.Event_TopAround_updateLLS, this.setShequSpecTip, this);
    message.on(Events.Event_TopAround_updateInviteBuble, this.setShequSpecTip, this);
    message.on(Events.Event_TopAround_updateCoffeeBuble, this.setShequSpecTip, this);
    // The arrow drops whatever the event carries; passed directly, showPlace would take it for
    // isHome. The same holds for tellNews below.
    message.on(EventMessage.GAME_CHANGEPLACE, () => this.showPlace(), this);
    message.on(EventMessage.GAME_POPPANEL, () => this.showPlace(), this);
    message.on(Events.Event_SheQuCloseLastDialog, () => this.tellNews(), this);
    message.on(Events.Event_SheQuCloseLastDialog, this.event_inShequ, this);
    message.on(EventMessage.GAME_POPPANEL, this.event_inShequ, this);
    message.on(EventMessage.GAME_POPPANEL, () => triggerWaitingGuides(this.isInTown), this);
  }

  /**
   * Callers may override both defaults. The tab without a dot can differ from the marked one,
   * since the mark is always read from uiMgr.
   */
  private showPlace(isHome = isIdleInTown(User.Instance), tabWithoutDot = this.getCurrModule()): void {
    this.setShown('block', false);
    this.buttons.showDots(tabWithoutDot);
    this.tellNews(isHome);
    this.buttons.mark(this.getCurrModule());
    if (isHome) core.message.dispatchEvent(Events.Event_EnterShequ);
    this.setShequSpecTip();
  }

  private tellNews(isHome = isIdleInTown(User.Instance)): void {
    if (isHome) showHeldBack();
    // Runs wherever the player is; only the held back news waits for the town.
    User.Instance.checkTask();
  }

  /** For screens that close. Until the one below them shows, the player is in no tab. */
  private reset(): void {
    gcore.uiMgr.nameTab();
    // Dots are drawn between the two namings, so they leave out the tab that the first one settled
    // on. After NO_TAB no such tab would be known.
    this.checkRedTips();
    if (!this.isInTown) gcore.uiMgr.nameTab(NO_TAB);
    this.tellNews();
    // The mark goes to the town even though the current tab may now be NO_TAB.
    this.buttons.mark(TopNavModule.Shequ);
  }

  private setShequSpecTip(): void {
    this.buttons.showInvitation(this.getCurrModule());
  }

  private event_inShequ(): void {
    // Looks at the tab alone, not at isIdleInTown.
    if (this.isInTown) offerRecharge();
  }
}

registerComponent('TopNav', TopNavView);
