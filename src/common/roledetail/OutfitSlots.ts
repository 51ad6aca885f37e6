import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import type { EquipSlot } from '../../model/records/squad/EquipRecord';
import type { CardDetail } from '../../model/records/squad/GrowthRecord';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { jerseyPicture } from '../cloth/jersey';
import { asItem } from '../growth/equipFace';
import { refetchOutfit } from '../growth/RoleCardHandle';
import { CommonUtil } from '../ui/CommonUtil';
import type { CardHost } from './CardHost';
import { CardMode } from './CardSource';
import { Role_SkillVideoSlot } from './video/Role_SkillVideoSlot';

const BAR = {
  btn_wear: Actions.EquipOneKeyTakeEquip,
  btn_upLv: Actions.EquipOneKeyUpLv,
  btn_takeOff: Actions.EquipTakeOffAllEquip,
};
/** The version of the content that brings skill videos. */
const WITH_VIDEOS = 1;

function allowTaps(node: Node | undefined, isAllowed: boolean): void {
  const button = node?.get(Button);
  if (button) button.interactable = isAllowed;
}

/** What a card wears and is tied to: equipment, jersey, great member and skill video. */
export class OutfitSlots {
  private readonly detail: Node;

  constructor(private readonly host: CardHost) {
    this.detail = host.getNode('window/top/detail')!;
    for (const [name, action] of Object.entries(BAR))
      host.onClickNode(this.detail.find(`equip/bar/${name}`), () =>
        Network.Instance.send(action, () => refetchOutfit(host), host.playerMemberId),
      );
    host.onClickNode(this.detail.find('btn_cloth'), () =>
      CommonUtil.clickFuncBtn(
        FuncId.NumberSkill,
        () => void gcore.uiMgr.openCommUI('role/cloth/prefab_clothView', null, host),
      ),
    );
    host.onClickNode(this.detail.find('btn_mingrentang'), () => {
      const { greatMember } = host.roleInfo;
      void gcore.uiMgr.openUI(
        'prefab_mingrentangWindow',
        GameModule.Mingrentang,
        null,
        greatMember,
        null,
        this.refetch,
      );
    });
  }

  show(card: CardDetail): void {
    const [mode, , , isNpc] = this.host.args;
    this.detail.active = !isNpc || mode === CardMode.rental;
    if (!this.detail.active) return;
    this.setEquip(card);
    this.setCloth(card);
    this.setmingrentang(card);
    this.setVideo(card, !isNpc && User.Instance.dlcVersion === WITH_VIDEOS);
  }

  private readonly refetch = (): void => this.host.updateMemberInfo(null, true);

  private setEquip({ memberLv, equipLimitLv = 0, equipInfo, group }: CardDetail): void {
    const block = this.detail.find('equip')!;
    block.active = !!equipInfo && User.Instance.isFuncOpen(FuncId.Equip) && memberLv >= equipLimitLv;
    if (!block.active) return;
    for (const [k, node] of block.find('slots')!.children.entries()) {
      const slot = equipInfo?.[k];
      node.active = !!slot;
      if (slot) this.showPiece(node, slot);
      setShown(node.find('redTip'), this.host.isRoleDetail && group === 1 && !!slot?.hasTips);
    }
  }

  private showPiece(node: Node, slot: EquipSlot): void {
    const { host } = this;
    const [card, add] = [node.find('card')!, node.find('btn_add')!];
    card.active = !slot.isEmpty;
    add.active = !!slot.isEmpty;
    if (slot.isEmpty)
      host.onClickNode(add, () => gcore.uiMgr.openUI('prefab_equipListView', GameModule.Equip, null, host, slot.type));
    else {
      CardFactory.Instance.setCard(card, asItem(slot), null, true, false, true);
      host.onClickNode(card, () => gcore.uiMgr.openUI('prefab_equipDetail', GameModule.Equip, null, host, slot.id, 1));
    }
    for (const button of [card, add]) allowTaps(button, host.isRoleDetail);
    setShown(add.find('plus'), host.isRoleDetail);
  }

  private setCloth({
    numSkillInfo,
    memberLv,
    limitNumberSkillLv = 0,
    canWearNumberSkill,
    equipInfo,
  }: CardDetail): void {
    const { host } = this;
    const slot = this.detail.find('btn_cloth')!;
    const isOpen = User.Instance.isFuncOpen(FuncId.NumberSkill);
    const worn = isOpen ? numSkillInfo : undefined;
    const isTooLow = isOpen && !worn && limitNumberSkillLv > memberLv;
    const hasNumberedPiece = !!equipInfo?.some(piece => !piece.isEmpty && piece.numState === 1);
    slot.active = host.isRoleDetail || !!worn;
    allowTaps(slot, host.isRoleDetail && !isTooLow);
    setLabel(
      slot.find('txt'),
      worn?.skillName ?? (isTooLow ? getText('text00566', limitNumberSkillLv) : getText('text00565')),
    );
    setShown(slot.find('empty'), !worn);
    setShown(slot.find('plus'), isOpen && !worn);
    slot.find('plus')!.get(Sprite)!.gray = isTooLow;
    setShown(slot.find('redTip'), isOpen && host.isRoleDetail && !!canWearNumberSkill);
    setShown(slot.find('suitActive'), worn?.suitInfo?.state === 1);
    setShown(slot.find('suitTip'), worn?.suitInfo?.state === 0 && hasNumberedPiece);
    setShown(slot.find('cloth'), !!worn);
    CardFactory.Instance.setStar2(slot.find('starGroup'), worn?.star);
    if (worn) host.setSpriteNode(slot.find('cloth'), jerseyPicture(worn), GameModule.Common, false);
  }

  private setmingrentang({ greatMember, greatMemberInfo }: CardDetail): void {
    const slot = this.detail.find('btn_mingrentang')!;
    slot.active = !!greatMember && !!greatMemberInfo;
    const path = `role/mingrentangPiece/sprite_${greatMemberInfo?.pic}_jiban`;
    if (slot.active) this.host.setSpriteNode(slot.find('sprite_bg'), path, GameModule.Common, false);
  }

  private setVideo(card: CardDetail, isShown: boolean): void {
    const slot = this.detail.find('btn_skillVideo')!;
    slot.active = isShown;
    if (isShown) slot.get(Role_SkillVideoSlot)?.setData(card, reason => reason !== 'goVideo' && this.refetch());
  }
}
