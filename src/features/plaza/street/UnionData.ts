import { gcore } from '../../../core/gcore';
import { User } from '../../../model/User';
import { Actions, Network } from '../../../net/Network';
import type { Association, ChestPoints } from '../records';

/** The association's record, as the plaza and its hall know it. */
export class UnionData {
  /** There after the first `getData`. */
  data!: Association;

  /** Fetches it; what the bars show of it goes to the player model. */
  getData(onData?: (record: Association) => void): void {
    Network.Instance.send(Actions.UnionGetInfo, ({ data }) => {
      const { fifaPoint, fifaContribution } = data.myInfo;
      this.data = data;
      Object.assign(User.Instance, { unionData: data, fifaPoint, fifaContribution });
      keepChestPoints(data);
      onData?.(data);
    });
  }

  /** As `getData`, and redraws the association's head. */
  refresh(onData?: (record: Association) => void): void {
    this.getData(record => {
      gcore.uiMgr.topUI?.info.update();
      onData?.(record);
    });
  }
}

export function keepChestPoints({ leftAvatarChestPoint, maxAvatarChestPoint }: ChestPoints): void {
  User.Instance.fifaChestPoint = leftAvatarChestPoint;
  User.Instance.maxfifaChestPoint = maxAvatarChestPoint;
}
