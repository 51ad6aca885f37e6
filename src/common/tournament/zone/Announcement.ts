import { getText } from '../../../core/text/LanguageMgr';
import { popMgr } from '../../../core/view/popup/popMgr';
import { setLabel } from '../../../core/view/widgets';
import { ColorAuto } from '../../../names/ColorAuto';
import { isNewEra, type Notice, noticeOf, Step } from '../../hud/notices/competitions';
import { WindowDialog } from '../../screen/WindowDialog';

/** The popup that tells that a competition takes sign-ups or runs, and leads into it. */
export abstract class Announcement extends WindowDialog {
  /** Key of its notice. */
  protected abstract readonly key: string;

  /** The line of the sign-up, with so many milliseconds left. */
  protected abstract signUpText(cd: number): string;

  protected abstract isRunning(notice: Notice): boolean;

  protected abstract enter(notice: Notice): void;

  override onClose(): void {
    super.onClose();
    popMgr.Instance.closePopup();
  }

  protected onOpen(): void {
    const info = noticeOf(this.key);
    if (!info) return this.handleClose();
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
