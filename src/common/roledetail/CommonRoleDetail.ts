import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { BaseDialog } from '../../core/view/BaseDialog';
import { registerComponent } from '../../engine/scene/registry';
import { Button } from '../../engine/widgets/Button';
import { triggerStep } from '../../model/guideEvents';
import { mainGuide } from '../../model/guides';
import type { CardDetail, OwnCardDetail } from '../../model/records/squad/GrowthRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { CAN_LEVEL_UP } from '../../names/guide/tutorial';
import { AnimUtil } from '../ui/AnimUtil';
import { CardFace } from './CardFace';
import type { CardHost } from './CardHost';
import { type CardArgs, CardMode, CardSource } from './CardSource';
import { CardTabs } from './CardTabs';
import { type LevelCheck, meetsLevel } from './cardRules';
import { OutfitSlots } from './OutfitSlots';

const LEVEL_CHECK = 'Guide_Check_PlayerDetailMemberLv';
const CLOSERS = ['mask', 'window/btn_close'];
const BANNER_FADE = 0.5;
/** What the pages and their tabs take of the window. */
const PAGES_HEIGHT = 324;

/** The dialog of one player card: anybody's to look at, or one of the user's to work on. */
export class CommonRoleDetail extends BaseDialog implements CardHost {
  declare args: CardArgs;
  source!: CardSource;
  /** Absent until the first reply; nothing that reads it can be tapped before. */
  roleInfo!: CardDetail;
  /** Only where the card can be changed. */
  tabs?: CardTabs;
  private face!: CardFace;
  private outfit!: OutfitSlots;
  private state: 'closed' | 'growing' | 'standing' | 'announced' = 'closed';

  get playerMemberId(): number {
    return this.args[1];
  }

  get memberType(): number {
    return this.roleInfo.memberType;
  }

  get pioneerType(): number {
    return this.roleInfo.pioneerType;
  }

  get isRoleDetail(): boolean {
    return this.args[0] === CardMode.edit;
  }

  override onCreate(): void {
    gcore.uiMgr.showDialog(this);
    // A tutorial has turned it away.
    if (this.markClose) return;
    this.state = 'growing';
    this.source = new CardSource(this.args);
    this.face = new CardFace(this);
    this.outfit = new OutfitSlots(this);
    if (this.isRoleDetail) this.tabs = new CardTabs(this, this.face);
    else this.dropPages();
    this.updateMemberInfo(null, true);
    gcore.uiMgr.scaleWindowAnim(this, this.node, () => this.stand());
  }

  override onClose(): void {
    if (this.state === 'closed') return;
    this.state = 'closed';
    for (const check of [LEVEL_CHECK, CAN_LEVEL_UP]) mainGuide.removeGuideFunc(check);
    triggerStep(Events.Event_Guide_Trigger_CloseCommonRoleDetail);
    User.Instance.setRoleDialog(false);
    User.Instance.inRoleDialogId = 0;
    const [, , updateRoleView] = this.args;
    if (this.isRoleDetail) updateRoleView?.();
  }

  handleClose(): void {
    core.message.dispatchEvent(Events.Event_ExitRoleDetail);
    gcore.uiMgr.closeDialog(this);
  }

  updateMemberInfo(done?: (() => void) | null, refetch = false): void {
    const show = (record: CardDetail) => {
      if (!this.markClose) this.updateView(record);
      done?.();
    };
    if (this.roleInfo && (!refetch || this.markClose)) show(this.roleInfo);
    else this.source.getRoleData(show);
  }

  animSuitNumber(): void {
    AnimUtil.scaleAndFade(this, this.getNode('window/suitNumber')!, BANNER_FADE);
  }

  animSuitEquip(): void {
    AnimUtil.scaleAndFade(this, this.getNode('window/suitEquip')!, BANNER_FADE);
  }

  private updateView(record: CardDetail): void {
    this.roleInfo = record;
    User.Instance.inRoleDialogId = record.memberId;
    this.face.show(record);
    this.outfit.show(record);
    // In this mode the server has answered for one of the user's own cards.
    this.tabs?.show(record as OwnCardDetail);
    this.announce();
  }

  private stand(): void {
    this.state = 'standing';
    const close = () => this.handleClose();
    for (const path of CLOSERS) this.onClickNode(path, close);
    User.Instance.setRoleDialog(true);
    core.message.on(Events.Event_BanRoleClose, () => this.allowClosing(false), this);
    core.message.on(Events.Event_ResumeRoleClose, () => this.allowClosing(true), this);
    this.announce();
  }

  /** Tutorials point at its parts, so they hear of it when it stands and is filled. */
  private announce(): void {
    if (this.state !== 'standing' || !this.roleInfo) return;
    this.state = 'announced';
    mainGuide.addGuideFunc(LEVEL_CHECK, (check: LevelCheck) => meetsLevel(this.roleInfo.memberLv, check));
    triggerStep(Events.Event_Guide_Trigger_EnterCommonRoleDetail);
    core.message.dispatchEvent(Events.Event_EnterRoleDetail, null);
  }

  private allowClosing(isAllowed: boolean): void {
    for (const path of CLOSERS) this.findComponent(path, Button)!.interactable = isAllowed;
  }

  private dropPages(): void {
    this.getNode('window/frame')!.height -= PAGES_HEIGHT;
    this.getNode('window')!.y -= PAGES_HEIGHT / 2;
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:role/prefab_commonRoleDetail': CommonRoleDetail['args'];
  }
}
registerComponent('CommonRoleDetail', CommonRoleDetail);
