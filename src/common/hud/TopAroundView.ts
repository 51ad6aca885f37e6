import { core } from '../../core/core';
import type { EventName } from '../../core/events/EventArguments';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { WidgetUtil } from '../../core/util/WidgetUtil';
import { BaseView } from '../../core/view/BaseView';
import type { HomeHud, PlazaInfo } from '../../core/view/bars';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { countOf } from '../bars/dots';
import { view } from '../goto/openers';
import { GuideHand } from '../guide/GuideHand';
import { PreloadManager } from '../preload/PreloadManager';
import { showsNew } from '../screen/secondTap';
import { autoOpenActivities } from './buttons/activityRules';
import { BrazilButton } from './buttons/BrazilButton';
import { Rack } from './buttons/HudButton';
import { hasTip, queued } from './buttons/rules';
import { TopArroundDynamicBtns } from './buttons/TopArroundDynamicBtns';
import { DialogView } from './DialogView';
import { HudButtons } from './HudButtons';
import { miniGameBackFromDesk, miniGameBackFromSidebar } from './hostReturns';
import { Invitations } from './notices/Invitations';
import { watchCompetitions } from './notices/watchCompetitions';
import { watchPacks } from './notices/watchPacks';

const CORNERS = ['left_top', 'right_top', 'left_bot', 'right_bot'];
const LEAGUE_OPEN = `${Rack.right}/btn_leagueopen`;
const SHOP_PLACE = { x: 8, y: 164 };
/** On the stage the chat stands where the navigation bar was. */
const STAGE_DROP = 140;
/** The row of activities hangs below the main task's bar and the hand that points at it, while there is one. */
const TASK_BAR_ROOM = 130;
const FULL_TEAM = 11;
const RIPPLE_SCALE = 0.8;
const SETTLE_SECONDS = 0.05;

/** The buttons around the town. What each of them does stands in the tables of `buttons/`. Opened with true, it starts hidden. */
export class TopAroundView extends BaseView implements HomeHud {
  declare args: [isHidden?: boolean];

  private buttons!: HudButtons;
  private dynamicsLeftTopHorizontal!: TopArroundDynamicBtns;
  private brazil!: BrazilButton;
  private dialog?: DialogView;
  private readonly hand = new GuideHand();
  private chatMargin = 0;
  /** What the game was started by was noted before anybody listened: it is reported once, with the list that has the reward. */
  private startReports = [miniGameBackFromSidebar, miniGameBackFromDesk];

  override onCreate(): void {
    this.buttons = new HudButtons(this);
    this.dynamicsLeftTopHorizontal = new TopArroundDynamicBtns(this);
    this.brazil = new BrazilButton(this);
    const invitations = new Invitations(this);
    this.listen(invitations);
    this.keepClearOfEdges();
    this.setBuildTeam();
    this.placeActivityRow();
    this.initActivity();
    this.checkOpenFunc();
    invitations.updateInviteBubble();
    invitations.updateCoffeeBubble();
    finishGuideAction(GameConst.Guide_Func_TopAround_Show_Finish);
    watchCompetitions(this);
    watchPacks(this);
    this.showToLayer(LayerName.Popup);
    if (this.args[0] || gcore.uiMgr._hideTopAround) this.hide();
    else this.dialog?.resume();
    this.delayTask(() => {
      core.message.dispatchEvent(Events.Event_FinishInitTopAround);
      finishGuideAction(GameConst.TopAroundView_FinishInitTopAround);
    }, SETTLE_SECONDS);
  }

  override onClose(): void {
    this.hand.destroy();
  }

  /** What a button opens may take a moment to come. The second of two quick taps would ask for it again. */
  override onClickNode(...[target, handler, sound]: Parameters<BaseView['onClickNode']>): void {
    const press: typeof handler = touch => {
      handler.call(this, touch);
      showsNew();
    };
    super.onClickNode(target, press, sound);
  }

  override show(): void {
    if (gcore.uiMgr._hideTopAround) return;
    super.show();
    this.dialog?.resume();
  }

  override hide(): void {
    this.dialog?.pause();
    super.hide();
  }

  showUnion(plazaInfo?: PlazaInfo | null): void {
    this.buttons.enterPlaza();
    if (!plazaInfo) return;
    const { serverOpenDay = 0, qrCodeAppPath } = plazaInfo;
    const button = this.getNode('left_top/btn_union_list/btn_wxgroup');
    const open = view('prefab_wxgroup', GameModule.Activity_WxGroup, qrCodeAppPath ?? '');
    this.setShown(button, serverOpenDay > 1 && Boolean(qrCodeAppPath));
    this.onClickNode(button, queued(popType.wxgroup, popWeight.normalActivity, open));
  }

  closeUnion(): void {
    if (this.markClose) return;
    this.buttons.leavePlaza();
    this.initActivity();
  }

  showLLS(): void {
    for (const corner of CORNERS) this.setShown(corner, false);
    this.edgesOf('mid_bot').bottom = this.chatMargin - STAGE_DROP;
  }

  closeLLS(): void {
    if (this.markClose) return;
    for (const corner of CORNERS) this.setShown(corner, true);
    this.edgesOf('mid_bot').bottom = this.chatMargin;
  }

  hideBotBubbleNode(): void {
    this.setShown(this.getNode('mid_bot/top'), false);
  }

  showBotBubbleNode(): void {
    this.setShown(this.getNode('mid_bot/top'), true);
  }

  showShop(): void {
    this.buttons.showShop();
  }

  resetShopPos(): void {
    this.getNode('left_bot/btn_shop')!.position = SHOP_PLACE;
  }

  setRedTip(): void {
    if (!this.markClose) this.buttons.showDots();
  }

  setHasOpenedGotoBrazil(hasOpened: boolean): void {
    this.brazil.hasOpenedGotoBrazil = hasOpened;
  }

  private listen(invitations: Invitations): void {
    const handlers: [EventName, () => void][] = [
      [Events.Event_UpdateOpenFunc, this.checkOpenFunc],
      [Events.Event_Update_Task, this.placeActivityRow],
      [Events.Event_TipsPushInfoHasInit, this.setRedTip],
      [Events.Event_UpdateDialogTips, this.setRedTip],
      [Events.Event_Activity_UpdateTip, this.updateAllTip],
      [Events.Event_Activity_Refresh, this.initActivity],
      [Events.Event_Review, () => this.buttons.showActivities()],
      [Events.Event_TopAround_BuildTeam, this.setBuildTeam],
      [Events.Event_TopAround_activeLeagueOpen, () => this.setShown(LEAGUE_OPEN, true)],
      [Events.Event_DLC_Update, () => this.brazil.updateDlc()],
      [Events.Event_MiniGameBackFromSidebar, miniGameBackFromSidebar],
      [Events.Event_MiniGameBackFromDesk, miniGameBackFromDesk],
      [Events.Event_TopAround_updateInviteBuble, invitations.updateInviteBubble],
      [Events.Event_TopAround_updateCoffeeBuble, invitations.updateCoffeeBubble],
      [Events.Event_TopAround_updateLLS, invitations.updateLLs],
      [Events.Event_EnterLLS, invitations.hideLLsTip],
    ];
    for (const [event, handler] of handlers) core.message.on(event, () => handler.call(this), this);
    core.message.on(Events.Event_TopArround_Func, this.onMessage, this);
  }

  private onMessage(_event: string, { action }: { action: string }): void {
    core.log.info('[引导] topArround 执行引导 action:{}', action);
    if (action === GameConst.TopArround_Func_ShowAllLeftBtns) this.buttons.setExpanded(true);
  }

  private checkOpenFunc(): void {
    const user = User.Instance;
    this.buttons.showFeatures();
    if (user.isFuncOpen(FuncId.Socail)) this.checkDialogOpen();
    PreloadManager.Instance.loadChildGameModuleWithFuncId(GameModule.Activity_Mingrentang, FuncId.MingRenTang);
  }

  private checkDialogOpen(): void {
    const make = this.whileOpen(() => {
      this.dialog ??= new DialogView(this, this.getNode('mid_bot/dialog')!);
    });
    const { social } = User.Instance;
    if (!social) User.Instance.initSocialData(make);
    else if (social.initNum >= social.needInitNum) make();
    else core.message.on(Events.Event_SocialUpdateFriendList, make, this);
  }

  private initActivity(): void {
    this.brazil.updateBrazilNodeShow();
    this.buttons.showActivities();
    this.dynamicsLeftTopHorizontal.initActivity();
    autoOpenActivities();
    this.startReports = this.startReports.filter(report => !report());
    this.updateAllTip();
  }

  private updateAllTip(): void {
    this.setRedTip();
    this.dynamicsLeftTopHorizontal.updateTip();
    this.hand.close();
    if (hasTip(ActivityId.LeagueOpen)()) this.hand.onlyShowBo({ x: 0, y: 0 }, this.getNode(LEAGUE_OPEN), RIPPLE_SCALE);
  }

  private setBuildTeam(): void {
    const count = countOf('collectMember.currNum');
    const color = count >= FULL_TEAM ? ColorAuto.White : ColorAuto.Red;
    this.setRichText(`${Rack.right}/btn_buildteam/txt_num`, getText('text00527', color, count));
  }

  private placeActivityRow(): void {
    const hasTaskBar = User.Instance.getMainTaskId() !== GameConst.finish_all_task_id;
    this.getNode(Rack.middle)!.y = hasTaskBar ? -TASK_BAR_ROOM : 0;
  }

  private keepClearOfEdges(): void {
    for (const part of ['right_top', 'mid_top', 'left_top']) WidgetUtil.padTop(this.edgesOf(part));
    for (const part of ['left_bot', 'mid_bot', 'right_bot']) WidgetUtil.padBot(this.edgesOf(part));
    this.chatMargin = this.edgesOf('mid_bot').bottom ?? 0;
  }

  private edgesOf(path: string): PinnedEdges {
    return this.findComponent(path, PinnedEdges)!;
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:topui/prefab_toparound': TopAroundView['args'];
  }
}
registerComponent('TopAround', TopAroundView);
