import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { toError } from '../../core/log/stackText';
import { BaseView } from '../../core/view/BaseView';
import { popMgr } from '../../core/view/popup/popMgr';

/** A celebration on the notify layer. However it is ended, its opener hears of it once, and the next window may open. */
export abstract class RiseView extends BaseView {
  protected endFunction?: (() => void) | null;
  private isEnding = false;

  /** For its mask. */
  protected tapped(): void {
    this.end();
  }

  protected end(): void {
    if (this.isEnding || this.markClose) return;
    this.isEnding = true;
    try {
      this.endFunction?.();
    } catch (error) {
      Logger.error(toError(error), 'call endFunction error');
    }
    gcore.uiMgr.closeToast(this);
    this.tellEnd();
    popMgr.Instance.closePopup();
  }

  /** Sends the events that town and tutorial wait for. */
  protected abstract tellEnd(): void;
}
