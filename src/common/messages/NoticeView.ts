import { core } from '../../core/core';
import type { NoticeInfo } from '../../core/services/NoticeInfo';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { Toggle } from '../../engine/widgets/Toggle';

/** A message with up to two buttons, and a tick by which the player asks not to be reminded. */
export class NoticeView extends BaseView {
  declare args: [info: NoticeInfo];

  private arg!: NoticeInfo;

  override onCreate(): void {
    this.arg = this.args[0];
    const { content, leftStr, leftFunc, rightStr, rightFunc } = this.arg;
    this.setRichText('window/label_tip', `<b>${content}</b>`);
    this.setButton('window/btn_left', leftStr, leftFunc);
    this.setButton('window/btn_right', rightStr, rightFunc);
    this.setTick();
    this.showToLayer(LayerName.Notify);
    core.uiMgr.scaleWindowAnim(this, this.node);
  }

  private setButton(path: string, text = '', action?: () => void): void {
    const button = this.getNode(path)!;
    button.active = !!action;
    if (!action) return;
    this.setLabel(button.find('label_tip'), text);
    this.onClickNode(button, () => {
      action();
      this.close();
    });
  }

  /** The choice counts at once, whichever button ends the notice. */
  private setTick(): void {
    const { noticeKey, noticeChooseValue = '', noticeUnchooseValue = '' } = this.arg;
    this.getNode('window/notice')!.active = !!noticeKey;
    if (!noticeKey) return;
    const box = this.findComponent('window/notice/btn_notice', Toggle)!;
    box.checked = core.storage.get(noticeKey, '') === noticeChooseValue;
    this.onClick(box, () => core.storage.set(noticeKey, box.checked ? noticeChooseValue : noticeUnchooseValue));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:prefab_notice': NoticeView['args'];
  }
}
registerComponent('NoticeView', NoticeView);
