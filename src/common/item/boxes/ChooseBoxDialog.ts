import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { BoxEntry } from '../../../model/records/bag';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { type AfterClaim, claim } from '../../claim/claim';
import { commonCells, RecordList } from '../../screen/RecordList';
import { toast } from '../../tips/toast';
import { ButtonLong } from '../../ui/ButtonLong';
import { type HeldItem, showItemHeading } from '../itemHeading';
import { type Usage, UseDialog } from '../UseDialog';
import { openEntryDetail } from './entryDetail';

const HOLD_SECONDS = 0.3;
const VIEW_ONLY = 1;

/** A box from which the player chooses: a tap chooses an entry, and holding it shows what it is. */
export abstract class ChooseBoxDialog extends UseDialog {
  declare args: [refresh: (() => void) | undefined, box: HeldItem, mode?: number];
  private entries!: RecordList<BoxEntry>;
  private chosen?: number;

  protected onOpen(): void {
    const [refresh, box, mode] = this.args;
    this.entries = new RecordList(this, 'window/contents', commonCells.card, (cell, entry) => this.fill(cell, entry));
    showItemHeading(this, box);
    Network.Instance.send(
      Actions.GetBoxItemInfo,
      this.whileOpen(({ data }) => this.entries.show(data.itemList)),
      box.itemId ?? box.id,
    );
    if (mode === VIEW_ONLY) this.hideUseBar();
    else this.showUseBar({ send: (count, after) => this.receive(count, after), refresh });
  }

  /** Adds the counts that this kind of box allows, and offers the use. */
  protected abstract showUseBar(usage: Omit<Usage, 'count'>): void;

  private fill(cell: Node, entry: BoxEntry): void {
    const press = cell.getOrAdd(ButtonLong);
    CardFactory.Instance.setCard(cell, entry.item, null, false, true);
    for (const mark of ['mask', 'tick']) setShown(cell.find(mark), entry.index === this.chosen);
    press.seconds = HOLD_SECONDS;
    press.onLongPress(() => openEntryDetail(entry, true));
    press.onClick(() => {
      this.chosen = entry.index === this.chosen ? undefined : entry.index;
      this.entries.show(this.entries.records);
    });
  }

  private receive(count: number, after: AfterClaim): void {
    if (this.chosen === undefined) toast('text00563');
    else claim(Actions.GetBoxItem, [this.args[1].itemId, this.chosen, count], after);
  }
}
