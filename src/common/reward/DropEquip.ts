import { getText } from '../../core/text/LanguageMgr';
import { pad2 } from '../../core/util/texts/durationTexts';
import { setLabel } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { isPosition, positionPath } from '../../widgets/cards/positions';
import { offerShare, SDKShareType } from '../share/SDKShareCompt';
import type { DropRecord } from './DropRecord';
import { RewardView } from './RewardView';

export const BEST_QUALITY = 6;

/** A rare piece of equipment, on a screen of its own. */
export class DropEquip extends RewardView {
  declare args: [record: DropRecord];

  override onCreate(): void {
    const [{ pic, name = '', quality = 0, memberType, numFlag = 0 }] = this.args;
    const isBest = quality === BEST_QUALITY;
    this.setSpriteNode('sprite_equip_icon', `texture/equip/${pic}/spriteFrame`, GameModule.Common);
    this.getNode('sprite_equip_icon')?.setScale(isBest ? 2 : 1);
    setLabel(this.getNode('label_name'), name, isBest ? 'ff35b5' : 'FB1515');
    this.setLabel('label_title', getText('text00513'));
    if (isBest && isPosition(memberType)) this.setSpriteNode('sprite_pos', positionPath(memberType), GameModule.Common);
    this.setShown('sprite_equip_icon/numBg', numFlag > 0);
    this.setLabel('sprite_equip_icon/numBg/txt', pad2(numFlag));
    this.turnLight();
    this.closeOnTap('sprite_mask');
    offerShare(this.node, SDKShareType.ColorEquip, quality >= BEST_QUALITY);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:drop/prefab_drop_equip': DropEquip['args'];
  }
}
registerComponent('DropEquip', DropEquip);
