import { SDKShareType } from '../../../common/share/SDKShareCompt';
import { getText } from '../../../core/text/LanguageMgr';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { GameModule } from '../../../names/GameModule';
import { ShareType } from '../../../names/society/chat';
import { fullPortrait } from '../../../widgets/cards/playerPictures';
import { ShareDialog } from './ShareDialog';

type Card = { pic: string; memberType: number; name: string };

/** Offers to share the stars that a draw has brought. */
export class ShareDrop extends ShareDialog<Card> {
  protected readonly kind = {
    type: ShareType.card,
    hostShare: SDKShareType.SuperMember,
    slots: 'role',
    spread: { two: 125, three: 225 },
  };

  protected onOpen(): void {
    const call = this.args[0]?.memberCall;
    if (call) this.offer(call.id, call.cards, getText('text00936', call.cards.length));
    else this.handleClose();
  }

  protected fillSlot(slot: Node, { pic, memberType, name }: Card): void {
    this.setSpriteNode(slot.find('mask/sprite_role'), ...fullPortrait(pic));
    this.setSpriteNode(slot.find('sprite_line'), `sprite_label_line${memberType}/spriteFrame`, GameModule.Share_Drop);
    this.setLabel(slot.find('label_name'), name);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'sharedrop:prefab_share_drop': ShareDrop['args'];
  }
}
registerComponent('ShareDrop', ShareDrop);
