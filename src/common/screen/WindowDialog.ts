import { gcore } from '../../core/gcore';
import { BaseDialog } from '../../core/view/BaseDialog';
import { popMgr } from '../../core/view/popup/popMgr';
import type { Target } from '../../core/view/ViewWidgets';
import type { Button } from '../../engine/widgets/Button';
import type { TopUILayout } from '../../names/screens/topBar';

/** How a dialog differs from the plainest one. */
export interface WindowSettings {
  /** Paths of what closes it, where they are not the kit's mask and close button. Layouts need not have all. */
  closers?: string[];
  /** Its window grows from nothing. */
  grows?: boolean;
  /** Whether it opens though a tutorial would turn it away. */
  isForced?: () => boolean;
  /** It may come through the popup queue, which waits until it closes. */
  isPopup?: boolean;
  /** The currencies that show while it is open. */
  layout?: TopUILayout;
}

const KIT_CLOSERS = ['mask', 'window/btn_close'];

/** A window over the screen that its mask and its close button close. */
export abstract class WindowDialog extends BaseDialog {
  /** Both may be set by prefabs whose mask and close button aren't the kit's. */
  closeBtn?: Button = undefined;
  maskBtn?: Button = undefined;

  protected readonly settings: WindowSettings = {};
  private isOpen = false;

  override onCreate(): void {
    const { closers = KIT_CLOSERS, grows, layout } = this.settings;
    gcore.uiMgr.showDialog(this, this.settings.isForced?.());
    // A tutorial has turned it away.
    if (this.markClose) return;
    this.isOpen = true;
    if (layout) gcore.uiMgr.topUI?.layout(layout);
    for (const path of closers) if (this.getNode(path)) this.closeOn(path);
    for (const button of [this.closeBtn, this.maskBtn]) if (button) this.closeOn(button.node);
    if (grows) gcore.uiMgr.scaleWindowAnim(this, this.node, () => this.onGrown());
    this.onOpen();
  }

  override onClose(): void {
    if (this.isOpen) this.dismantle();
    if (this.settings.isPopup) popMgr.Instance.closePopup();
  }

  handleClose(): void {
    gcore.uiMgr.closeDialog(this);
  }

  /** For what closes it only after a while. */
  protected closeOn(closer: Target): void {
    this.onClickNode(closer, () => this.handleClose());
  }

  protected abstract onOpen(): void;

  /** Only where it `grows`. */
  protected onGrown(): void {}

  protected onLeave(): void {}

  private dismantle(): void {
    this.isOpen = false;
    if (this.settings.layout) gcore.uiMgr.topUI?.popLayout(this.settings.layout);
    this.onLeave();
  }
}
