import { ClubPage } from '../../../common/goto/enterClub';
import { FullPanel } from '../../../common/screen/FullPanel';
import { RecordList } from '../../../common/screen/RecordList';
import { toast } from '../../../common/tips/toast';
import { CommonUtil } from '../../../common/ui/CommonUtil';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { EditBox } from '../../../engine/widgets/EditBox';
import { triggerGuide } from '../../../model/guideEvents';
import { isUser } from '../../../model/isUser';
import type { MatchEnd } from '../../../model/records/match/MatchResult';
import type { ClubMember, OwnClub } from '../../../model/records/society/ClubInfo';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { Outcome } from '../../../names/match/battle';
import { TopUILayout } from '../../../names/screens/topBar';
import { ChatType, ShareType } from '../../../names/society/chat';
import { UI } from '../../../names/UI';
import { sendable } from '../../../net/frame/argumentText';
import { Actions, Network } from '../../../net/Network';
import { confirmTwice, coverWhileModerated, openClubView, showFlag } from '../parts';
import { hasCodeNews, hasGroupCodes } from './groupCode';
import { fillMemberSlot } from './memberSlot';
import { UnionClubBtnList } from './UnionClubBtnList';
import { type ClubHome, UnionClubCtrl } from './UnionClubCtrl';
import { UnionClubEdit } from './UnionClubEdit';
import { UnionClubModel } from './UnionClubModel';

const FEATURES = 'botBg/content1';
const OFFICE = 'botBg/content2';
const CLUB_SHOP = 3;
/** The page of armies at which the player stands. */
const CURRENT_ARMIES = 0;

/** The home of the player's club: its card, its members, and the ways to all that it does. */
export class UnionClubView extends FullPanel implements ClubHome {
  declare args: [club?: OwnClub | null, enterTag?: ClubPage];
  readonly model = new UnionClubModel();
  readonly ctrl: UnionClubCtrl = new UnionClubCtrl(this);
  protected readonly settings = { name: 'UnionClubView', layout: TopUILayout.unionClub };
  private slots!: RecordList<ClubMember | undefined>;
  private edit?: UnionClubEdit;

  refresh(): void {
    this.ctrl.getClubInfo(() => this.ctrl.getClubMemberInfo(() => this.updateUI()));
  }

  updaTateTips(): void {
    this.addOnceTask(() => {
      const { clubTask, clubRent, clubApply } = User.Instance.TipsMap;
      this.setShown(`${FEATURES}/btnTask/redTip`, !!clubTask?.hasTaskTips);
      this.setShown(`${FEATURES}/btnMember/redTip`, !!clubRent?.hasRentTips);
      this.setShown(`${OFFICE}/btnAgree/redTip`, !!clubApply?.hasApplyTips);
      this.setShown(`${OFFICE}/btnQrCode/redTip`, hasCodeNews(this.model.isCap));
    });
  }

  override handleClose(): void {
    triggerGuide(Events.Event_Guide_Trigger_CloseUnionTeam);
    super.handleClose();
  }

  /** Positions may have changed by the time the player comes back, and a page opens only once. */
  protected override argsOnReturn(): unknown[] {
    return [];
  }

  protected onOpen(): void {
    const [club] = this.args;
    const menu = new UnionClubBtnList(this.getNode('grid')!, this);
    this.slots = new RecordList(this, 'board/table', 'view/prefab_club_member', (slot, member) =>
      fillMemberSlot(this, menu, slot, member),
    );
    this.bindEntries();
    core.message.on(Events.Event_TanheBattle_End, this.onImpeachment, this);
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updaTateTips, this);
    const load = () => this.ctrl.getClubMemberInfo(() => this.onLoaded());
    if (!club) return this.ctrl.getClubInfo(load);
    this.model.setClubInfo(club);
    load();
  }

  protected override onLeave(): void {
    core.message.offOwner(this);
  }

  private onLoaded(): void {
    this.updateUI();
    if (this.args[1] === ClubPage.rentals) this.openRentals();
    if (this.args[1] === ClubPage.tasks) openClubView('view/prefab_task', this);
    triggerGuide(Events.Event_Guide_Trigger_EnterTeam);
    core.message.on(Events.Event_ClubTeam, this.onClubNews, this);
  }

  private bindEntries(): void {
    const { uiMgr } = gcore;
    const entries = {
      'card/btnRank': () => void uiMgr.openUI(UI.rank_unionteam, GameModule.Rank_UnionTeam),
      'card/btnEdit': this.openSettings,
      [`${FEATURES}/btnTask`]: () => openClubView('view/prefab_task', this),
      [`${FEATURES}/btnMember`]: this.openRentals,
      [`${FEATURES}/btnHot`]: () => CommonUtil.clickFuncBtn(FuncId.Hot, () => this.openHotMatch()),
      [`${FEATURES}/btnShop`]: () => void uiMgr.openUI('prefab_unionShop', GameModule.UnionShop, null, CLUB_SHOP),
      [`${OFFICE}/btnAgree`]: () => openClubView('view/prefab_agree', this),
      [`${OFFICE}/btnShare`]: this.share,
      [`${OFFICE}/btnNote`]: () => openClubView('view/prefab_note'),
      [`${OFFICE}/btnQrCode`]: this.openGroupCode,
      [`${OFFICE}/btnQuit`]: this.quit,
    };
    for (const [path, action] of Object.entries(entries)) this.onClickNode(path, action);
    this.notice.events.on('ended', text => this.ctrl.setNotice(sendable(text)));
    coverWhileModerated(this, this.getNode('card/moderation'), getText('text02139'));
  }

  private get notice(): EditBox {
    return this.findComponent('card/notice', EditBox)!;
  }

  private updateUI(): void {
    const { clubInfo, memberInfo, isCap, isMember } = this.model;
    if (!clubInfo) return;
    showFlag(this.getNode('card/flag'), clubInfo.pic);
    this.setLabel('card/name', getText('text01112', clubInfo.name));
    this.setLabel('card/lv', getText('text00348', clubInfo.lv));
    this.setLabel('card/power', clubInfo.battlePoint);
    this.setLabel('card/id', clubInfo.id);
    this.setLabel('card/rank', clubInfo.rank);
    this.setLabel('card/active', getText('text01115', clubInfo.activePoint));
    this.notice.text = clubInfo.notice ?? '';
    this.setShown('card/noticeMask', isMember);
    this.setShown('card/btnEdit', isCap);
    this.setShown(`${OFFICE}/btnAgree`, !isMember);
    this.setShown(`${OFFICE}/btnShare`, !isMember);
    this.updaTateTips();
    this.setLabel('board/title', getText('text01123', clubInfo.memberNum, clubInfo.memberMaxNum));
    this.setShown(`${OFFICE}/btnQrCode`, hasGroupCodes());
    this.slots.show(Array.from({ length: clubInfo.memberMaxNum }, (_, index) => memberInfo.memberList[index]));
  }

  private openRentals(): void {
    CommonUtil.clickFuncBtn(FuncId.UnionRent, () => openClubView('view/prefab_rent', this));
  }

  private openHotMatch(): void {
    Network.Instance.send(
      Actions.HotGetPowerInfo,
      this.whileOpen(({ data }) => void gcore.uiMgr.openPanel('prefab_hot', GameModule.Hot, data)),
      CURRENT_ARMIES,
    );
  }

  private openGroupCode(): void {
    this.setShown(`${OFFICE}/btnQrCode/redTip`, false);
    const { clubInfo } = this.model;
    if (clubInfo) openClubView('view/prefab_union_qrCode', { clubInfo });
  }

  private openSettings(): void {
    this.loadPrefab('view/prefab_editClub', GameModule.UnionTeam, prefab => {
      this.edit ??= new UnionClubEdit(this, this.node.addChild(prefab.instantiate()));
      this.edit.show();
    });
  }

  private share(): void {
    const shared = () => toast('text00725');
    Network.Instance.send(Actions.ShareShare, shared, ChatType.local, ShareType.unionTeam, '');
  }

  private quit(): void {
    const isInLeague =
      this.model.memberInfo.memberList.find(({ playerId }) => isUser(playerId))?.clubLeagueMatchState === 1;
    confirmTwice(isInLeague && getText('text01953'), getText('text01599'), () =>
      this.ctrl.quitClub(() => this.handleClose()),
    );
  }

  private onClubNews(_event: string, news?: { kickout?: boolean }): void {
    if (!news?.kickout) return;
    toast('text01120');
    this.handleClose();
  }

  private onImpeachment(_event: string, { leagueResult }: MatchEnd): void {
    toast(Number(leagueResult?.result) === Outcome.won ? 'text01121' : 'text01122');
    this.refresh();
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'unionteam:view/prefab_club': UnionClubView['args'];
  }
}
registerComponent('UnionClubView', UnionClubView);
