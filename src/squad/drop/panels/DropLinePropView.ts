import { type Tab, TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { POSITION_TEXTS } from '../../../model/const/display/positionName';
import type { DropModel } from '../DropModel';
import { oddsList } from './odds';

/** The chances of the draw by position, a tab for each. */
export class DropLinePropView extends WindowDialog {
  declare args: [model: DropModel];

  protected onOpen(): void {
    const [model] = this.args;
    const list = oddsList(this);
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

declare module '../../../core/view/Views' {
  interface Views {
    'drop:line/prefab_line_prop': DropLinePropView['args'];
  }
}
registerComponent('DropLinePropView', DropLinePropView);
