import { type Notice, noticeOf, openCup } from '../../../common/hud/notices/competitions';
import { Announcement } from '../../../common/tournament/entry/Announcement';
import { registerComponent } from '../../../engine/scene/registry';

/** Announces the cup. */
export class SpMatchTip extends Announcement {
  protected readonly enter = openCup;

  protected fetch(done: (notice?: Notice | null) => void): void {
    done(noticeOf('playerCup'));
  }
}

registerComponent('SpMatchTip', SpMatchTip);
