import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { Actions, Network } from '../../../net/Network';
import { type LogLine, logLines } from './logLines';

function fillLine(row: Node, line: LogLine): void {
  setShown(row.find('day'), 'day' in line);
  setShown(row.find('text'), 'text' in line);
  if ('day' in line) setLabel(row.find('day/txt'), line.day);
  else setRichText(row.find('text'), line.text);
}

/** What has happened in the club. */
export class UnionClubNote extends WindowDialog {
  protected onOpen(): void {
    const list = new RecordList(this, 'window/table', 'node/prefab_noteNode', fillLine);
    Network.Instance.send(
      Actions.ClubGetLog,
      this.whileOpen(({ data }) => list.show(logLines(data.list))),
    );
  }
}

registerComponent('UnionClubNote', UnionClubNote);
