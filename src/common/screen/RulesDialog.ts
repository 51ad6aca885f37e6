import { registerComponent } from '../../engine/scene/registry';
import { WindowDialog } from './WindowDialog';

/** The view of every rules window: all that it says stands in its prefab. */
export class RulesDialog extends WindowDialog {
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    this.closeOn('window/sprite_btn');
  }
}

registerComponent('RulesDialog', RulesDialog);
