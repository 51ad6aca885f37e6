import { WindowDialog } from '../../../common/screen/WindowDialog';
import { registerComponent } from '../../../engine/scene/registry';
import type { Odds } from '../records';
import { listOdds, oddsList } from './odds';

/** All that a pool holds, each with its chance. */
export class DropPropView extends WindowDialog {
  declare args: [title: string, odds: Odds];

  protected onOpen(): void {
    const [title, { normalCall }] = this.args;
    this.setLabel('window/label_title', title);
    oddsList(this).show(listOdds(normalCall.members));
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'drop:prefab_drop_prop': DropPropView['args'];
  }
}
registerComponent('DropPropView', DropPropView);
