import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { FocusResult } from '../../../names/activities/summer';
import type { FocusMatch } from '../records';
import { showSides } from './sides';

function outcomeOf({ result, myResult, cd }: FocusMatch): [text: string, color: string, mark?: 'right' | 'wrong'] {
  if (result === FocusResult.draw) return ['text01887', '#FF7000'];
  if (!result) return [cd > 0 ? 'text00468' : 'prefab.prefab_jingcai_recordItem.lb_state2856', '#e55e16'];
  return result === myResult ? ['text01888', '#FF7000', 'right'] : ['text01889', '#e52222', 'wrong'];
}

/** The focus matches so far, the newest first, with what has come of the player's picks. */
export class DLSJSDSSRecord extends WindowDialog {
  declare args: [matches?: FocusMatch[] | null];

  protected onOpen(): void {
    const list = new RecordList<FocusMatch>(this, 'window/ItemList', 'jdss/prefab_dls_jdss_recordItem', (row, match) =>
      this.createTableNode(row, match),
    );
    const [matches] = this.args;
    list.show([...(matches ?? [])].sort((a, b) => b.matchTime - a.matchTime));
    this.setShown('window/ItemList/empty', !matches);
  }

  private createTableNode(row: Node, match: FocusMatch): void {
    const [text, color, mark] = outcomeOf(match);
    showSides(this, row, match);
    setLabel(row.find('label_title'), match.title);
    setLabel(row.find('lb_state'), getText(text), color);
    for (const name of ['right', 'wrong']) setShown(row.find(`sprite_${name}`), name === mark);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'activity-dls:jdss/prefab_dls_jdss_record': DLSJSDSSRecord['args'];
  }
}
registerComponent('DLSJSDSSRecord', DLSJSDSSRecord);
