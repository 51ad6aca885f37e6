import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { setLabel } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';

/** The servers that are merged with this one. */
export class MergaServerList extends WindowDialog {
  declare args: [names?: string[] | null];

  protected onOpen(): void {
    const lines = new RecordList<string>(this, 'window/tbview', 'prefab_serverNode', (line, name) =>
      setLabel(line.find('txtName'), name),
    );
    lines.show(this.args[0] ?? []);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-seasonresults:prefab_mergaServerList': MergaServerList['args'];
  }
}
registerComponent('MergaServerList', MergaServerList);
