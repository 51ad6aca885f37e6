import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { NumberSkillRecord } from '../../model/records/squad/NumberSkillRecord';
import { GameModule } from '../../names/GameModule';
import { fitsPosition } from '../../names/squad/equip';
import { LegendState } from '../../names/squad/legend';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { type RoleCardHandle, refetchOutfit } from '../growth/RoleCardHandle';
import { RecordList } from '../screen/RecordList';
import { WindowDialog } from '../screen/WindowDialog';
import { askThen } from '../tips/askThen';
import { toast } from '../tips/toast';
import { branchInUse, jerseyPicture, showJerseyCard } from './jersey';
import { BranchMode } from './legend/ClothChuanQiTanChuang';

/** The numbers that the player of the card dialog could wear. */
export class ClothView extends WindowDialog {
  declare args: [card: RoleCardHandle];
  protected override readonly settings = { grows: true };
  private list!: RecordList<NumberSkillRecord>;
  private selected?: NumberSkillRecord;

  protected onOpen(): void {
    const fill = (cell: Node, number: NumberSkillRecord) => this.fill(cell, number);
    this.list = new RecordList(this, 'window/content/clothList', 'role/cloth/prefab_clothNode', fill);
    this.onClickNode('window/btn_confirm', this.confirm);
    this.onClickNode('window/detail/clothCard/btn_change', this.changeBranch);
    this.fetch();
  }

  private isHis({ equipMemberId }: NumberSkillRecord): boolean {
    return equipMemberId === this.args[0].playerMemberId;
  }

  /** Selects the number of this id; without one, his own or the first. */
  private fetch(skillId?: number): void {
    const [{ memberType }] = this.args;
    const show = (all: NumberSkillRecord[]) => {
      const offered = all.filter(({ have, condition }) => have && fitsPosition(condition, memberType));
      this.setShown('window/label_none', offered.length === 0);
      this.select(offered, offered.find(one => (skillId ? one.skillId === skillId : this.isHis(one))) ?? offered[0]);
    };
    Network.Instance.send(
      Actions.GetNumberSkill,
      this.whileOpen(({ data }) => show((data.numberSkillInfo ?? []).map(entry => entry.numSkillInfo))),
    );
  }

  private select(offered: readonly NumberSkillRecord[], number?: NumberSkillRecord): void {
    this.selected = number;
    this.list.show(offered);
    for (const path of ['window/detail', 'window/btn_confirm']) this.setShown(path, !!number);
    if (!number) return;
    const card = this.getNode('window/detail/clothCard')!;
    const branch = branchInUse(number);
    showJerseyCard(this, card, number);
    this.setShown(card.find('sprite_tag'), number.legend?.state > LegendState.coronation);
    for (const path of ['btn_change', 'texts/rich_branch']) this.setShown(card.find(path), !!branch);
    if (branch)
      this.setRichText(card.find('texts/rich_branch'), `<b>${branch.name}:</b>${getText('text00345', branch.intro)}`);
  }

  private fill(cell: Node, number: NumberSkillRecord): void {
    const isHis = this.isHis(number);
    this.setLabel(cell.find('label_name'), number.skillName);
    this.setSpriteNode(cell.find('btn_cloth/sprite_cloth'), jerseyPicture(number), GameModule.Common, false);
    CardFactory.Instance.setStar2(cell.find('starGroup'), number.currStar);
    this.setShown(cell.find('selected'), number === this.selected);
    this.setShown(cell.find('btn_off'), isHis);
    this.setShown(cell.find('hasOn'), isHis);
    this.setShown(cell.find('hasByOn'), number.state === 1 && !isHis);
    this.onClickNode(cell.find('btn_cloth'), () => this.select(this.list.records, number));
    this.onClickNode(cell.find('btn_off'), this.takeOff);
  }

  private confirm(): void {
    const [card] = this.args;
    const { selected } = this;
    if (!selected) return toast('text00601');
    const close = this.whileOpen(() => this.handleClose());
    const worn = () => refetchOutfit(card, close);
    const wear = () => Network.Instance.send(Actions.EquipNumberSkill, worn, card.playerMemberId, selected.skillId);
    if (this.isHis(selected)) toast('text00602');
    else if (selected.state === 1) askThen(getText('text01245'), wear);
    else wear();
  }

  private takeOff(): void {
    const [card] = this.args;
    const refresh = () => {
      this.fetch(this.selected?.skillId);
      card.updateMemberInfo(null, true);
    };
    Network.Instance.send(Actions.RemoveNumberSkill, refresh, card.playerMemberId);
  }

  private changeBranch(): void {
    const [card] = this.args;
    const { selected } = this;
    const switched = () => card.updateMemberInfo(() => this.fetch(), true);
    if (!selected) return;
    const dialog = 'role/clothchuanqi/prefab_chuanqitanchuang';
    void gcore.uiMgr.openCommUI(dialog, null, BranchMode.choice, selected, switched);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:role/cloth/prefab_clothView': ClothView['args'];
  }
}
registerComponent('ClothView', ClothView);
