import { UpType } from '../../../common/growth/starUp';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { registerComponent } from '../../../engine/scene/registry';
import { AttrConst } from '../../../model/const/display/AttrConst';
import type { StarUpRecord } from '../../../model/records/squad/GrowthRecord';
import { GameModule } from '../../../names/GameModule';
import { qualityTag } from '../../../widgets/cards/playerPictures';
import { fillRisenLines, PLAYER_LINES } from '../risenLines';

/** A star-up as a plain comparison in a window. It comes through the popup queue. */
export class RoleUpStar extends WindowDialog {
  declare args: [result: StarUpRecord, upType: UpType];
  protected override readonly settings = { grows: true, isPopup: true };

  protected onOpen(): void {
    const [{ attrsBefore, attrsAfter, beforeQuality, afterQuality, sp }, upType] = this.args;
    const lines = this.getNode('window/content/resultGroup')!.children;
    fillRisenLines(lines, PLAYER_LINES, attrsBefore, attrsAfter, (line, key) => {
      this.setSpriteNode(line.find('sprite_attr'), `textures/sprite_icon_${key}`, GameModule.Role);
      this.setLabel(line.find('label_intro'), AttrConst.getAttrConst(key).tag);
      this.setLabel(line.find('label_Num'), attrsBefore[key]);
      this.setLabel(line.find('label_newNum'), attrsAfter[key]);
    });
    this.setSpriteNode('window/sprite_title', `texture/bg/sprite_upStar_${upType}`, GameModule.Common);
    this.setShown('window/content/change', upType === UpType.quality);
    this.setSpriteNode('window/content/change/tag_before', ...qualityTag(beforeQuality, sp));
    this.setSpriteNode('window/content/change/tag_after', ...qualityTag(afterQuality, sp));
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'role:prefab_roleUpStar': RoleUpStar['args'];
  }
}
registerComponent('RoleUpStar', RoleUpStar);
