import { GotoUtil } from '../../common/goto/GotoUtil';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';
import { GotoType } from '../../names/GotoType';

/** Tells the players of a partner channel of their free month card. */
export class NoticeMonthCard extends WindowDialog {
  protected override readonly settings = { closers: ['btn_close'] };

  protected onOpen(): void {
    this.onClickNode('btn_goto', () => GotoUtil.Instance.simGoTo({ gotoStr: 'MonthCard', gotoType: GotoType.screen }));
  }
}

registerComponent('NoticeMonthCard', NoticeMonthCard);
