/*
 * Lists the pieces for one slot that fit a player's position, and shows the one he wears above
 * them. `updateInfo` fetches and `updateUI` filters, sorts and hands the pieces to the list, which
 * fills its cells through `fill`. A tap takes off his own piece or opens the details of another.
 * `EquipDetail` gets this window as an argument, so that it can refresh or close it.
 */
import { showEquipCard, showEquipHead } from '../../../common/growth/equipFace';
import { openForge } from '../../../common/growth/openForge';
import type { RoleCardHandle } from '../../../common/growth/RoleCardHandle';
import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { askThen } from '../../../common/tips/askThen';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import type { EquipList } from '../../../model/records/squad/equipReplies';
import { GameModule } from '../../../names/GameModule';
import { equipForge, fitsPosition } from '../../../names/squad/equip';
import { Actions, Network } from '../../../net/Network';
import { forWearer, ranked } from '../orders';

/** All that a player could wear in one slot. */
export class EquipListView extends WindowDialog {
  declare args: [card: RoleCardHandle, slot: number];
  private list!: RecordList<EquipRecord>;

  /** Fetches and redraws. */
  updateInfo(): void {
    const [card, slot] = this.args;
    // An answer without a list counts as an empty one.
    const show = this.whileOpen(({ data }: { data: EquipList }) => this.updateUI(data.playerEquipList ?? []));
    Network.Instance.send(Actions.EquipGetEquipList, show, card.playerMemberId, slot);
  }

  protected onOpen(): void {
    this.list = new RecordList(this, 'window/ItemList', 'prefab_equipNode', (cell, piece) => this.fill(cell, piece));
    this.onClickNode('window/btn_forge', () => openForge(equipForge.star));
    this.updateInfo();
  }

  private updateUI(all: EquipRecord[]): void {
    const [{ memberType, playerMemberId }, slot] = this.args;
    const fitting = all.filter(piece => fitsPosition(piece.memberType, memberType));
    // Searched among the fitting pieces only. If none is his, the head is hidden and the hint
    // names the slot.
    const worn = fitting.find(({ pmId }) => pmId === playerMemberId);
    this.setShown('window/head', !!worn);
    this.setLabel('window/label_hint', worn ? getText('text00676') : getText('text00690', slot));
    if (worn) showEquipHead(this.getNode('window/head')!, worn);
    // With quality 3 and score 500, his own piece ranks at 103500, a free one at 3500 and one worn
    // by another at -6500.
    this.list.show(ranked(fitting, forWearer(playerMemberId)));
  }

  private fill(cell: Node, piece: EquipRecord): void {
    const [card] = this.args;
    const isHis = piece.pmId === card.playerMemberId;
    showEquipCard(cell.find('node'), piece);
    // The mask lies over every worn piece; `self` and `other` then tell whose it is, and a free
    // piece shows none of the three.
    this.setShown(cell.find('mask'), piece.pmId > 0);
    this.setShown(cell.find('self'), isHis);
    this.setShown(cell.find('other'), piece.pmId > 0 && !isHis);
    this.onClickNode(cell, () => {
      // The 2 stands for `OpenedFrom.list` in `EquipDetail`, which gives that window its button
      // for wearing.
      if (isHis) askThen(getText('text01401'), () => this.takeOff(piece));
      else void gcore.uiMgr.openUI('prefab_equipDetail', GameModule.Equip, null, card, piece.id, 2, this);
    });
  }

  private takeOff({ pmId, id }: EquipRecord): void {
    const [card] = this.args;
    // Both views show what was worn, so both are updated, and only once the server has answered.
    const refresh = () => {
      this.updateInfo();
      card.updateMemberInfo(null, true);
    };
    Network.Instance.send(Actions.EquipTakeOffEquip, refresh, pmId, id);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'equip:prefab_equipListView': EquipListView['args'];
  }
}
registerComponent('EquipListView', EquipListView);
