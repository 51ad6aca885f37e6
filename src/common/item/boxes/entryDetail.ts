import { gcore } from '../../../core/gcore';
import type { BoxEntry } from '../../../model/records/bag';
import { DropTypes } from '../../../names/DropTypes';
import { Actions, Network } from '../../../net/Network';
import { openCoachDetail, openMemberDetail } from '../../../widgets/cards/detailDialogs';

/** Shows one of a box's choices. `more` follows the record in the arguments of the equipment's dialog. */
export function openEntryDetail({ item }: BoxEntry, ...more: unknown[]): void {
  const { dropType, equipId, lv, breakLv, star, numFlag } = item;
  const showEquipment = ({ data }: { data: unknown }) =>
    void gcore.uiMgr.openCommUI('item/prefab_itemEquipDetail', null, data, ...more);
  if (dropType === DropTypes.Equip)
    Network.Instance.send(Actions.EquipGetNpcInfo, showEquipment, equipId, lv, breakLv, star, numFlag);
  else if (dropType === DropTypes.Member) openMemberDetail(item);
  else if (dropType === DropTypes.coach) openCoachDetail(item);
  else void gcore.uiMgr.openCommUI('item/prefab_itemDetail', null, item);
}
