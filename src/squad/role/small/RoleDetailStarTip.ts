import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { ItemRecord } from '../../../model/records/ItemRecord';
import { CardFactory } from '../../../widgets/cards/CardFactory';

/** Tells that a player's next break waits for more stars. */
export class RoleDetailStarTip extends WindowDialog {
  declare args: [card: ItemRecord & { name: string; nextBreakStar: number }, onConfirm?: () => void];

  protected onOpen(): void {
    const [card, onConfirm] = this.args;
    this.setRichText('window/confirmTxt', getText('text00894', card.nextBreakStar));
    CardFactory.Instance.setCard(this.getNode('window/Node')!, card, null, false, false, true);
    this.setLabel('window/Node/label_name', card.name);
    this.onClickNode('window/btn_confirm', () => {
      onConfirm?.();
      this.handleClose();
    });
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'role:prefab_roleDetailStarTip': RoleDetailStarTip['args'];
  }
}
registerComponent('RoleDetailStarTipView', RoleDetailStarTip);
