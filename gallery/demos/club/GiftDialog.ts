/*
 * Shows the gifts of the day as cards in a dialog and wires what closes it. Cards and clicks are
 * set up first, then the dialog is shown and its window scaled. The confirm button closes it and
 * shows a message; the list of gifts stays as it is.
 */
import { gcore } from '../../../src/core/gcore';
import { BaseView } from '../../../src/core/view/BaseView';
import { registerComponent } from '../../../src/engine/scene/registry';
import { Factory } from '../../../src/widgets/cards/Factory';
import { gifts } from './gifts';

/** Today's gifts, in a window that grows and closes by a tap beside it. */
export class GiftDialog extends BaseView {
  override onCreate(): void {
    const close = () => gcore.uiMgr.closeDialog(this);
    // Cards are matched by position, so a further gift needs a further node: the fifth would look
    // for gift4.
    for (const [i, gift] of gifts.entries())
      Factory.Instance.cardFactory.setCard(
        this.getNode(`window/cards/gift${i}`)!,
        gift,
        null,
        false,
        true,
        !!gift.star,
      );
    for (const path of ['mask', 'window/btn_close']) this.onClickNode(this.getNode(path), close);
    this.onClickNode(this.getNode('window/btn_ok'), () => {
      close();
      gcore.uiMgr.toast('奖励已放入背包');
    });
    gcore.uiMgr.showDialog(this);
    gcore.uiMgr.scaleWindowAnim(this, this.node);
  }
}

registerComponent('GiftDialog', GiftDialog);
