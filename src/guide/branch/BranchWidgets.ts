import { GuideDialog } from '../../common/guide/GuideDialog';
import { GuideHand } from '../../common/guide/GuideHand';
import { GuideLight } from '../../common/guide/GuideLight';
import { GuideMask } from '../../common/guide/GuideMask';

/** What the branch guides show. They are not the main guide's, which screens borrow. */
export class BranchWidgets {
  readonly mask = new GuideMask();
  readonly light = new GuideLight();
  readonly dialog = new GuideDialog();
  readonly hand = new GuideHand();
  private readonly all = [this.mask, this.light, this.dialog, this.hand];

  constructor() {
    this.mask.setName('mask_branch');
    for (const widget of this.all) widget.init();
  }

  /** The player is being told something. */
  get isShowing(): boolean {
    return !!(this.light.ui?.active || this.dialog.ui?.active);
  }

  close(): void {
    for (const widget of this.all) widget.close();
  }

  destroy(): void {
    for (const widget of this.all) widget.destroy();
  }
}
