import { goToScreen } from '../../common/goto/goToScreen';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';

/** Tells the players of a partner channel of their free month card. */
export class NoticeMonthCard extends WindowDialog {
  protected override readonly settings = { closers: ['btn_close'] };

  protected onOpen(): void {
    this.onClickNode('btn_goto', () => goToScreen('MonthCard'));
  }
}

registerComponent('NoticeMonthCard', NoticeMonthCard);
