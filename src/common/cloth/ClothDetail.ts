import { registerComponent } from '../../engine/scene/registry';
import type { NumberSkillRecord } from '../../model/records/squad/NumberSkillRecord';
import { WindowDialog } from '../screen/WindowDialog';
import { showJerseyCard } from './jersey';

/** Tells of a number that has no legend to go on with. */
export class ClothDetail extends WindowDialog {
  declare args: [number: NumberSkillRecord];

  protected onOpen(): void {
    showJerseyCard(this, this.getNode('window/clothCard')!, ...this.args);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:role/cloth/prefab_clothDetail': ClothDetail['args'];
  }
}
registerComponent('ClothDetail', ClothDetail);
