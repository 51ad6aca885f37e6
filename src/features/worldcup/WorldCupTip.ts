import { type Notice, openWorldCup } from '../../common/hud/notices/competitions';
import { Announcement } from '../../common/tournament/entry/Announcement';
import { registerComponent } from '../../engine/scene/registry';
import { Actions, Network } from '../../net/Network';

/** Announces the world event. */
export class WorldCupTip extends Announcement {
  protected readonly enter = openWorldCup;

  protected fetch(done: (notice: Notice | null) => void): void {
    Network.Instance.ask(
      Actions.WorldCupGetBannerInfo,
      ({ data }) => done(data),
      () => done(null),
    );
  }
}

registerComponent('WorldCupTip', WorldCupTip);
