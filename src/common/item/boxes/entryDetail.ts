import { gcore } from '../../../core/gcore';
import type { ItemRecord } from '../../../model/records/ItemRecord';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import { DropTypes } from '../../../names/DropTypes';
import { Actions, Network } from '../../../net/Network';
import { openCoachDetail, openMemberDetail } from '../../../widgets/cards/detailDialogs';

/** Shows one of several choices. Equipment may be shown with all that it can become. */
export function openEntryDetail({ item }: { item: ItemRecord & { equipId?: number } }, isWhole?: boolean): void {
  const { dropType, equipId, lv, breakLv, star, numFlag } = item;
  const showEquipment = ({ data }: { data: EquipRecord }) =>
    void gcore.uiMgr.openCommUI('item/prefab_itemEquipDetail', null, data, undefined, isWhole);
  if (dropType === DropTypes.Equip)
    Network.Instance.send(Actions.EquipGetNpcInfo, showEquipment, equipId, lv, breakLv, star, numFlag);
  else if (dropType === DropTypes.Member) openMemberDetail(item);
  else if (dropType === DropTypes.coach) openCoachDetail(item, item.star);
  else void gcore.uiMgr.openCommUI('item/prefab_itemDetail', null, item);
}
