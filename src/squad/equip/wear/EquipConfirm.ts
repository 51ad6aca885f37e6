/*
 * Shows a piece with the name of its wearer and runs the opener's `confirm` if the player agrees.
 * The window sends nothing itself: `EquipDetail` hands in its `wear` for that.
 */
import { showEquipHead } from '../../../common/growth/equipFace';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { registerComponent } from '../../../engine/scene/registry';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';

/** Asks before a piece is taken from another player. */
export class EquipConfirm extends WindowDialog {
  declare args: [piece: EquipRecord, confirm: () => void];
  /**
   * None of these nodes leads to `confirm`, so closing the window leaves the piece where it is.
   */
  protected override readonly settings = { closers: ['mask', 'window/btn_close', 'window/btn_cancel'] };

  protected onOpen(): void {
    const [piece, confirm] = this.args;
    showEquipHead(this.getNode('window/head')!, piece);
    this.setLabel('window/wearer/txt', piece.memberName ?? '');
    this.onClickNode('window/btn_equip', () => {
      // Starts the opener's request first; the window does not wait for the answer.
      confirm();
      this.handleClose();
    });
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'equip:prefab_equipConfirm': EquipConfirm['args'];
  }
}
registerComponent('EquipConfirm', EquipConfirm);
