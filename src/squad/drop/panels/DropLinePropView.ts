import { RecordList } from '../../../common/screen/RecordList';
import { type Tab, TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { POSITION_TEXTS } from '../../../model/const/display/positionName';
import type { OddsEntry } from '../../../model/records/DrawRecord';
import type { DropModel } from '../DropModel';
import { fillOddsCell } from './odds';

/** The chances of the draw by position, a tab for each. */
export class DropLinePropView extends WindowDialog {
  declare args: [model: DropModel];

  protected onOpen(): void {
    const [model] = this.args;
    const list = new RecordList<OddsEntry>(this, 'window/list', 'prefab_drop_prop_node', (cell, entry) =>
      fillOddsCell(this, cell, entry),
    );
    const tabs = POSITION_TEXTS.map((title, line): [string, Tab] => [
      `line${line}`,
      {
        fetch: ready => model.getLineProp(line, odds => ready(() => list.showFromStart(odds))),
        onEnter: () => {
          model.chooseLine = line;
          this.setLabel('window/label_title', getText(title));
        },
      },
    ]);
    new TabHost(this, 'window/tabs', Object.fromEntries(tabs)).select(`line${model.chooseLine}`);
  }
}
registerComponent('DropLinePropView', DropLinePropView);
