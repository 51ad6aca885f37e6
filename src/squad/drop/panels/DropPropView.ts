import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { registerComponent } from '../../../engine/scene/registry';
import type { OddsEntry } from '../../../model/records/DrawRecord';
import type { Odds } from '../records';
import { fillOddsCell, listOdds } from './odds';

/** All that a pool holds, each with its chance. */
export class DropPropView extends WindowDialog {
  declare args: [title: string, odds: Odds];

  protected onOpen(): void {
    const [title, { normalCall }] = this.args;
    this.setLabel('window/label_title', title);
    new RecordList<OddsEntry>(this, 'window/list', 'prefab_drop_prop_node', (cell, entry) =>
      fillOddsCell(this, cell, entry),
    ).show(listOdds(normalCall.members));
  }
}
registerComponent('DropPropView', DropPropView);
