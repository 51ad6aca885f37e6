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
import { branchGuide, hasAlternativeGuide, mainGuide } from '../../model/guides';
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

const NO_MODULE = 0;
/** After this main task the host's messages are offered to the player. */
const SUBSCRIPTION_TASK = 4015;

const isGuided = () => hasAlternativeGuide() && !mainGuide.finish();
const isGuideAt = (step: string, index: number) =>
  mainGuide.currGuideEqual(step) && mainGuide.currSmallGuideEqual(index);
const tellLock = (id: FuncId) => () => TipManager.Instance.openTips(id);

/** The bar at the bottom of the main scene. It knows where the player is, and so when they are back in the town. */
export class TopNavView extends BaseView implements NavigationBar {
  private currModule: TopNavModule | typeof NO_MODULE = TopNavModule.Shequ;
  private buttons!: NavButtons;

  private readonly taps: Partial<Record<TopNavModule, () => void>> = {
    [TopNavModule.Union]: () => this.clickUnion(),
    [TopNavModule.Qiuyuan]: () => this.clickQiuyuan(),
    [TopNavModule.Shequ]: () => this.tapTown(),
    [TopNavModule.Liansai]: () => this.clickBisai(),
    [TopNavModule.Fuben]: () => this.clickFuben(),
    [TopNavModule.Kuaidi]: () => this.clickKuaidi(),
  };

  readonly unlockUnion = () => this.buttons.unlock(TopNavModule.Union);
  readonly unlockQiuyuan = () => this.buttons.unlock(TopNavModule.Qiuyuan);
  readonly unlockJiedao = () => this.buttons.unlock(TopNavModule.Shequ);
  readonly unlockBisai = () => this.buttons.unlock(TopNavModule.Liansai);
  readonly unlockFuben = () => this.buttons.unlock(TopNavModule.Fuben);
  readonly unlockKuaidi = () => this.buttons.unlock(TopNavModule.Kuaidi);
  readonly checkUnlock = () => this.buttons.unlockOpenTabs();
  readonly checkRedTips = () => this.buttons.showDots(this.currModule);

  override onCreate(): void {
    this.buttons = new NavButtons(this, tab => this.taps[tab]?.());
    this.buttons.mark(TopNavModule.Shequ);
    this.checkUnlock();
    WidgetUtil.padBot(this.node.get(PinnedEdges)!);
    this.listen();
    this.checkRedTips();
    this.showToLayer(LayerName.Popup);
  }

  getCurrModule(): number {
    return this.currModule;
  }

  setCurModule(module: TopNavModule): void {
    this.currModule = module;
  }

  updateUI(module: TopNavModule | typeof NO_MODULE, showNode = true): void {
    this.setShown('block', false);
    this.buttons.showDots(module);
    this.currModule = module || TopNavModule.Shequ;
    if (this.isInTown) showHeldBack();
    User.Instance.checkTask();
    if (showNode) this.show();
    this.buttons.mark(this.currModule);
    if (this.isInTown) core.message.dispatchEvent(Events.Event_EnterShequ);
    this.setShequSpecTip();
  }

  getNodeWorldPos(path: string): PointData | undefined {
    return this.getNode(path)?.worldPosition;
  }

  clickShequ(): void {
    const isHeld = isGuided() || (hasAlternativeGuide() && !branchGuide.checkGuideDown(GameConst.guide_branch_sign));
    if (isHeld || this.isInTown) return;
    gcore.uiMgr.clearPanelStack();
    this.updateUI(TopNavModule.Shequ);
    gcore.uiMgr.popPanel();
  }

  clickUnion(): void {
    if (!this.mayEnter(TopNavModule.Union, tellLock(FuncId.Union))) return;
    gcore.uiMgr.closeAllDialog();
    void gcore.uiMgr.openPanel(UI.union, GameModule.Union);
    this.updateUI(TopNavModule.Union);
  }

  clickQiuyuan(place?: SquadPlace): void {
    if (isGuided() && !isGuideAt('Guide_Step6', 3) && !isGuideAt('Guide_Step10', 1)) return;
    if (!this.mayEnter(TopNavModule.Qiuyuan, () => toast('text00528'))) return;
    void gcore.uiMgr.openPanel('prefab_role', GameModule.Role, place);
    this.updateUI(TopNavModule.Qiuyuan);
  }

  clickBisai(onShown?: () => void): void {
    if (!this.mayEnter(TopNavModule.Liansai, tellLock(FuncId.Arena))) return;
    void gcore.uiMgr.openPanel('prefab_bisaiEnter', GameModule.BisaiEnter, onShown);
    this.updateUI(TopNavModule.Liansai);
  }

  clickFuben(): void {
    if (!this.mayEnter(TopNavModule.Fuben, tellLock(FuncId.Fuben))) return;
    void gcore.uiMgr.openUI('prefab_mission', GameModule.Mission);
    this.updateUI(TopNavModule.Fuben);
  }

  /** The chests mark their tab themselves. */
  clickKuaidi(): void {
    if (isGuided() && !isGuideAt('Guide_Step9', 1)) return;
    if (!this.mayEnter(TopNavModule.Kuaidi, tellLock(FuncId.Delivery))) return;
    void gcore.uiMgr.openPanel('prefab_chest', GameModule.Chest);
  }

  private get isInTown(): boolean {
    return this.currModule === TopNavModule.Shequ;
  }

  private mayEnter(tab: TopNavModule, refuse: () => void): boolean {
    if (tab === this.currModule) return false;
    if (!isTabOpen(tab)) refuse();
    return isTabOpen(tab);
  }

  private tapTown(): void {
    if (User.Instance.getMainTaskId() > SUBSCRIPTION_TASK) User.Instance.order();
    this.clickShequ();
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
    message.on(Events.Event_SheQuCloseLastDialog, this.event_inShequ, this);
    message.on(EventMessage.GAME_POPPANEL, this.event_inShequ, this);
    message.on(EventMessage.GAME_POPPANEL, () => triggerWaitingGuides(this.isInTown), this);
  }

  /** For screens that close without a way back to a tab. */
  private reset(): void {
    this.checkRedTips();
    if (this.isInTown) showHeldBack();
    else this.currModule = NO_MODULE;
    User.Instance.checkTask();
    this.buttons.mark(TopNavModule.Shequ);
  }

  private setShequSpecTip(): void {
    this.buttons.showInvitation(this.currModule);
  }

  private event_inShequ(): void {
    if (this.isInTown) offerRecharge();
  }
}

registerComponent('TopNav', TopNavView);
