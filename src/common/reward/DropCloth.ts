import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import type { DropRecord } from './DropRecord';
import { RewardView } from './RewardView';

/** A new jersey number, on a screen of its own. */
export class DropCloth extends RewardView {
  declare args: [record: DropRecord];

  override onCreate(): void {
    const [{ action, skillName = '' }] = this.args;
    this.setSpriteNode('sprite_cloth_icon', `role/sprite_cloth_icon_number${action}/spriteFrame`, GameModule.Common);
    this.setLabel('label_name', skillName);
    this.setLabel('label_title', getText('text00512', action));
    this.turnLight();
    this.closeOnTap('sprite_mask');
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:drop/prefab_drop_cloth': DropCloth['args'];
  }
}
registerComponent('DropCloth', DropCloth);
