import { commonCells, RecordList } from '../../common/screen/RecordList';
import { fillPackRow, type PackStyle, sortPacks } from '../../common/shop/packRow';
import type { BaseView } from '../../core/view/BaseView';
import type { PackRecord } from '../../model/records/money/PackRecord';

/** Packs in a table of the kit's rows, the sold-out ones last. */
export class PackList extends RecordList<PackRecord> {
  constructor(view: BaseView, tablePath: string, buy: (pack: PackRecord) => void, style?: PackStyle) {
    super(view, tablePath, commonCells.pack, (row, pack) => fillPackRow(row, pack, () => buy(pack), style));
  }

  override show(packs: readonly PackRecord[]): void {
    super.show(sortPacks(packs));
  }
}
