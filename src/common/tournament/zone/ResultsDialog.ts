import { getText } from '../../../core/text/LanguageMgr';
import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { Generation, PastResults } from '../../../model/records/zone';
import { FINALS } from '../../../names/cup';
import { WindowDialog } from '../../screen/WindowDialog';
import { serverText } from '../teams';

const LINE_HEIGHT = 75.2;

/** How the user's side has finished: by stages in the first generation, by seasons in the second. */
export abstract class ResultsDialog<Results extends PastResults<unknown>> extends WindowDialog {
  protected abstract readonly generation: Generation;

  protected abstract fetch(done: (results: Results) => void): void;

  /** Its picture and its name. */
  protected abstract showSide(team: Node, results: Results): void;

  /** All of a line but its heading. */
  protected abstract setLineNode(line: Node, entry: Results['list'][number]): void;

  /** It shows only with its data. */
  override onCreate(): void {
    this.fetch(
      this.whileOpen(results => {
        super.onCreate();
        this.updateUI(results);
      }),
    );
  }

  protected onOpen(): void {}

  private updateUI(results: Results): void {
    const { list, serverName, fifaInfo } = results;
    const isFirst = this.generation === 1;
    const content = this.getNode(isFirst ? 'window/content' : 'window/content/list/view/content')!;
    this.showSide(this.getNode('window/team')!, results);
    this.setLabel('window/team/txtServer', serverText(serverName));
    this.setLabel('window/team/txtFifa', fifaInfo.name);
    this.setShown('window/empty', list.length === 0);
    for (const [i, line] of content.children.entries()) {
      const entry = list[i];
      line.active = !!entry;
      if (!entry) continue;
      const number = isFirst ? entry.matchRound : entry.season;
      setLabel(
        line.find('txtMatch'),
        isFirst && number === FINALS ? getText('text00743') : getText('text00744', number),
      );
      this.setLineNode(line, entry);
    }
    if (!isFirst) content.height = LINE_HEIGHT * Math.min(list.length, content.children.length);
  }
}
