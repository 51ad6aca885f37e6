import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { GameModule } from '../../../names/GameModule';
import type { Attrs } from '../../../names/squad/attrs';
import { fillRisenLines, PLAYER_LINES } from '../risenLines';

/** The attributes that a player has gained. It comes through the popup queue. */
export class RoleUpResult extends WindowDialog {
  declare args: [memberId: number, memberType: number, gain: { mainAttrsBefore: Attrs; mainAttrsAfter: Attrs }];
  protected override readonly settings = { grows: true, isPopup: true };

  protected onOpen(): void {
    const { mainAttrsBefore: before, mainAttrsAfter: after } = this.args[2];
    fillRisenLines(this.getNode('window/resultGroup')!.children, PLAYER_LINES, before, after, (line, key, name) => {
      const rise = `<color=#36526A>${before[key]}</color> <img src='sprite_right_arrow' /> <color=#2AA325>${after[key]}</color>`;
      this.setSpriteNode(line.find('sprite_attr'), `textures/sprite_icon_Affect_${key}`, GameModule.Role);
      this.setRichText(line.find('intro'), `<b><color=#616161>${getText(name)}</color></b> ${rise}`);
    });
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'role:prefab_roleUpResult': RoleUpResult['args'];
  }
}
registerComponent('RoleUpResult', RoleUpResult);
