import { core } from '../core';
import { BaseView } from './BaseView';

/** A dialog that can be agreed to or called off. The opener may pass a function for each. */
export class BaseDialog extends BaseView {
  okCallback?: () => void;
  cancelCallback?: () => void;

  override onCreate(): void {
    const [ok, cancel] = this.args as (() => void)[];
    if (ok) this.okCallback = ok;
    if (cancel) this.cancelCallback = cancel;
  }

  onOkClick(): void {
    core.uiMgr.closeDialog(this);
    this.okCallback?.();
  }

  onCancelClick(): void {
    core.uiMgr.closeDialog(this);
    this.cancelCallback?.();
  }
}
