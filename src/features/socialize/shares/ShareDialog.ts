import { WindowDialog } from '../../../common/screen/WindowDialog';
import { offerShare, type SDKShareType } from '../../../common/share/SDKShareCompt';
import { toast } from '../../../common/tips/toast';
import { popMgr } from '../../../core/view/popup/popMgr';
import type { Node } from '../../../engine/scene/Node';
import type { ShareOffer } from '../../../model/records/society/ChatShares';
import { ChatType, type ShareType } from '../../../names/society/chat';
import { Actions, Network } from '../../../net/Network';

/** How the prizes of one kind of draw are offered. */
export interface ShareSettings {
  type: ShareType;
  hostShare: SDKShareType;
  /** The parent of the slots "1" to "3". */
  slots: string;
  /** How far from the middle two prizes stand, and the outer ones of three. */
  spread: { two: number; three: number };
}

const SLOT_Y = 5;

/** Offers to show the prizes of a lucky draw in the world channel. It stands in the popup queue. */
export abstract class ShareDialog<Prize> extends WindowDialog {
  declare args: [offer: ShareOffer];
  protected override readonly settings = { closers: ['btn_cancel'] };
  protected abstract readonly kind: ShareSettings;

  override onClose(): void {
    super.onClose();
    popMgr.Instance.closePopup();
  }

  protected offer(id: number, prizes: readonly Prize[], tip: string): void {
    const { type, hostShare, slots, spread } = this.kind;
    const places = prizes.length === 2 ? [-spread.two, spread.two] : [-spread.three, 0, spread.three];
    for (const [index, slot] of this.getNode(slots)!.children.entries()) {
      slot.active = index < prizes.length;
      if (!slot.active) continue;
      slot.setPosition(places[index], SLOT_Y);
      this.fillSlot(slot, prizes[index]);
    }
    this.setLabel('tip/label_tip', tip);
    offerShare(this.node, hostShare);
    this.onClickNode('btn_share', () =>
      Network.Instance.send(Actions.ShareShare, () => this.shared(), ChatType.local, type, id),
    );
  }

  protected abstract fillSlot(slot: Node, prize: Prize): void;

  private shared(): void {
    toast('text00725');
    this.handleClose();
  }
}
