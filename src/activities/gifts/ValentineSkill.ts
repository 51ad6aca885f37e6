import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { skillIcon } from '../../widgets/cards/playerPictures';
import type { GiftSkill } from './records';

/** Tells what the gift does for its owner. */
export class ValentineSkill extends WindowDialog {
  declare args: [skill: GiftSkill];

  protected onOpen(): void {
    const [{ pic, skillName, intro }] = this.args;
    this.setSpriteNode('window/icon', ...skillIcon(pic));
    this.setLabel('window/txtName', skillName);
    this.setRichText('window/txtIntro', getText('text00327', intro));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-valentine:gift/prefab_valentine_skill': ValentineSkill['args'];
  }
}
registerComponent('ValentineSkill', ValentineSkill);
