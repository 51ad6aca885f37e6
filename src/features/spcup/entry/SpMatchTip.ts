import { type Notice, openCup } from '../../../common/hud/notices/competitions';
import { Announcement } from '../../../common/tournament/zone/Announcement';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { registerComponent } from '../../../engine/scene/registry';

/** Announces the cup. */
export class SpMatchTip extends Announcement {
  protected readonly key = 'playerCup';

  protected signUpText(cd: number): string {
    return getText('text00763', Tool.ms2DH(cd));
  }

  /** Every step after the sign-up counts. */
  protected isRunning(): boolean {
    return true;
  }

  protected enter(notice: Notice): void {
    openCup(notice);
  }
}

registerComponent('SpMatchTip', SpMatchTip);
