import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { popMgr } from '../../../core/view/popup/popMgr';
import { setLabel } from '../../../core/view/widgets';
import { ColorAuto } from '../../../names/ColorAuto';
import { isNewEra, type Notice, Step } from '../../hud/notices/competitions';
import { WindowDialog } from '../../screen/WindowDialog';

/** The popup that tells that a competition takes sign-ups or runs, and leads into it. */
export abstract class Announcement extends WindowDialog {
  /** Without a notice it closes at once. */
  protected abstract fetch(done: (notice?: Notice | null) => void): void;

  protected abstract enter(notice: Notice): void;

  override onClose(): void {
    super.onClose();
    popMgr.Instance.closePopup();
  }

  protected onOpen(): void {
    // Without its news it says that all is over.
    this.setShown('window', false);
    this.fetch(this.whileOpen(notice => (notice ? this.updateUI(notice) : this.handleClose())));
  }

  /** The line of the sign-up, with so many milliseconds left. */
  protected signUpText(cd: number): string {
    return getText('text00763', Tool.ms2DH(cd));
  }

  /** Asked of every step but the sign-up. */
  protected isRunning(_notice: Notice): boolean {
    return true;
  }

  private updateUI(info: Notice): void {
    this.setShown('window', true);
    const line = this.getNode('window/txt');
    this.setSpriteNode('window/bg', isNewEra(info) ? 'bg2/spriteFrame' : 'bg/spriteFrame', this.module, false);
    if (info.step === Step.waiting) setLabel(line, this.signUpText(info.cd ?? 0), `#${ColorAuto.Yellow}`);
    else if (this.isRunning(info)) setLabel(line, getText('text00526'), `#${ColorAuto.Green}`);
    this.onClickNode('window/btn', () => {
      this.handleClose();
      this.enter(info);
    });
  }
}
