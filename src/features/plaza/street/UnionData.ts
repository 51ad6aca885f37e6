import { gcore } from '../../../core/gcore';
import { User } from '../../../model/User';
import { Actions, Network } from '../../../net/Network';
import type { Association, ChestPoints } from '../records';

/** The association's record, as the plaza and its hall know it. */
export class UnionData {
  /** There after the first `getData`. */
  data!: Association;

  /** Fetches it; what the bars show of it goes to the player model. */
  getData(onData?: (record: Association) => void, otherwise?: () => void): void {
    const take = ({ data }: { data: Association }) => {
      const { fifaPoint, fifaContribution } = data.myInfo;
      this.data = data;
      Object.assign(User.Instance, { unionData: data, fifaPoint, fifaContribution });
      keepChestPoints(data);
      onData?.(data);
    };
    Network.Instance.ask(Actions.UnionGetInfo, take, otherwise);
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
