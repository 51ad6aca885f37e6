import { core } from '../../core/core';
import { BaseDialog } from '../../core/view/BaseDialog';
import { registerComponent } from '../../engine/scene/registry';

/** The plain dialog: a title, a text, and a button each to agree and to call it off. */
export class DialogView extends BaseDialog {
  declare args: [agree: (() => void) | undefined, cancel: (() => void) | undefined, title: string, content: string];

  override onCreate(): void {
    super.onCreate();
    const [, , title, content] = this.args;
    this.setLabel('window/label_title', title);
    this.setRichText('window/label_content', content);
    this.onClickNode('window/btn_ok', this.onOkClick);
    for (const path of ['window/btn_cancel', 'window/btn_close', 'mask'])
      this.onClickNode(this.getNode(path), this.onCancelClick);
    core.uiMgr.showDialog(this);
    core.uiMgr.scaleWindowAnim(this, this.node);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:Dialog': DialogView['args'];
  }
}
registerComponent('Dialog', DialogView);
