import { registerComponent } from '../../../engine/scene/registry';
import type { BoxEntry } from '../../../model/records/bag';
import { Actions, Network } from '../../../net/Network';
import { fillSlot } from '../../claim/fillSlots';
import { commonCells, RecordList } from '../../screen/RecordList';
import { type HeldItem, showItemHeading } from '../itemHeading';
import { UseDialog } from '../UseDialog';
import { openEntryDetail } from './entryDetail';

/** What a mixed choose box holds, outside the bag. */
export class itemMixShowDetail extends UseDialog {
  declare args: [unused: unknown, box: HeldItem];

  protected onOpen(): void {
    const [, box] = this.args;
    const entries = new RecordList<BoxEntry>(this, 'window/contents', commonCells.card, (cell, entry) => {
      fillSlot(cell, entry.item);
      this.onClickNode(cell, () => openEntryDetail(entry));
    });
    showItemHeading(this, { ...box, dontShowNum: true });
    this.hideUseBar();
    Network.Instance.send(
      Actions.GetBoxItemInfo,
      this.whileOpen(({ data }) => entries.show(data.itemList)),
      box.itemId ?? box.id,
    );
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:item/prefab_itemMixShowDetail': itemMixShowDetail['args'];
  }
}
registerComponent('itemMixShowDetail', itemMixShowDetail);
