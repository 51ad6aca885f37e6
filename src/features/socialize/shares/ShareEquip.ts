import { SDKShareType } from '../../../common/share/SDKShareCompt';
import { getText } from '../../../core/text/LanguageMgr';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { GameModule } from '../../../names/GameModule';
import { ShareType } from '../../../names/society/chat';
import { ShareDialog } from './ShareDialog';

/** Seconds that a piece's light takes to open; then it only shimmers. */
const FLASH = 1;

/** Offers to share the equipment that a draw has brought. */
export class ShareEquip extends ShareDialog<{ pic: string }> {
  protected readonly kind = {
    type: ShareType.equip,
    hostShare: SDKShareType.ColorEquip,
    slots: 'equip',
    spread: { two: 150, three: 235 },
  };

  protected onOpen(): void {
    const call = this.args[0]?.equipCall;
    if (call) this.offer(call.id, call.equips, getText('text00937', call.equips.length));
    else this.handleClose();
  }

  protected fillSlot(slot: Node, { pic }: { pic: string }): void {
    this.setSpriteNode(slot.find('sprite_equip'), `texture/equip/${pic}/spriteFrame`, GameModule.Common);
    this.delayTask(() => slot.find('effect')?.get(Skeleton)?.play('idle2', true), FLASH);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'shareequip:prefab_share_equip': ShareEquip['args'];
  }
}
registerComponent('ShareEquip', ShareEquip);
