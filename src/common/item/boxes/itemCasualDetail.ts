import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { BoxOdds } from '../../../model/records/bag';
import { Actions, Network } from '../../../net/Network';
import { claim } from '../../claim/claim';
import { fillSlot } from '../../claim/fillSlots';
import { commonCells, RecordList } from '../../screen/RecordList';
import { type HeldItem, showItemHeading } from '../itemHeading';
import { UseDialog } from '../UseDialog';

const propOf = ({ dropType, itemId, id }: HeldItem, count: number) => `${dropType}:${itemId ?? id}:${count}`;

/** A random box: what it may hold, and in the bag the way to open it. */
export class itemCasualDetail extends UseDialog {
  declare args: [refresh: (() => void) | undefined, box: HeldItem, mayUse?: boolean];

  protected onOpen(): void {
    const [refresh, box, mayUse] = this.args;
    const { num = 0 } = box;
    showItemHeading(this, { ...box, dontShowNum: true });
    Network.Instance.send(
      Actions.PreviewItemInfo,
      this.whileOpen(({ data }) => this.showContents(data.rewardList)),
      propOf(box, 1),
    );
    if (!mayUse) return this.hideUseBar();
    this.offerUse({
      count: [num, num],
      send: (count, after) => claim(Actions.UseCasualItem, [propOf(box, count)], after),
      refresh,
    });
  }

  private showContents(contents: BoxOdds[]): void {
    new RecordList<BoxOdds>(this, 'window/contents', commonCells.card, (cell, { reward }) =>
      fillSlot(cell, reward),
    ).show(contents);
    this.onClickNode('window/item/btn_odds', () =>
      gcore.uiMgr.openCommUI('prefab_previewPrp', null, contents, getText('text01337')),
    );
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:item/prefab_itemCasualDetail': itemCasualDetail['args'];
  }
}
registerComponent('itemCasualDetail', itemCasualDetail);
