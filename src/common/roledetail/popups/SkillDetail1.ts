import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { GameModule } from '../../../names/GameModule';
import { skillIcon } from '../../../widgets/cards/playerPictures';
import { WindowDialog } from '../../screen/WindowDialog';

/** The skill that a coach brings to a line-up. */
export class SkillDetail1 extends WindowDialog {
  declare args: [{ skillName: string; skillQuality: number; skillPic: string; skillIntro: string }];

  protected onOpen(): void {
    const [{ skillName, skillQuality, skillPic, skillIntro }] = this.args;
    this.setLabel('window/label_name', skillName);
    this.setSpriteNode('window/sprite_frame', `texture/bg/sprite_item_bg${skillQuality}`, GameModule.Common);
    this.setSpriteNode('window/sprite_skill', ...skillIcon(skillPic));
    this.setRichText('window/rich_intro', getText('text00272', skillIntro));
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/prefab_skillDetail1': SkillDetail1['args'];
  }
}
registerComponent('SkillDetail1', SkillDetail1);
