import { WindowDialog } from '../../common/screen/WindowDialog';
import { prizeList } from '../../common/tournament/entry/prizeList';
import { registerComponent } from '../../engine/scene/registry';
import { Actions, Network } from '../../net/Network';

/** What each placing of the world event brings. */
export class WorldMatchReward extends WindowDialog {
  protected onOpen(): void {
    const list = prizeList(this);
    Network.Instance.send(
      Actions.WorldCupGetRewardInfo,
      this.whileOpen(({ data }) => list.show(data.rewardList)),
    );
  }
}

registerComponent('WorldMatchReward', WorldMatchReward);
