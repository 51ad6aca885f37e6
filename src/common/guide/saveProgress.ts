import { User } from '../../model/User';
import { Actions, Network } from '../../net/Network';

/** Sends the whole progress of all guides, so that a later save carries the earlier ones. */
export function saveProgress(): void {
  Network.Instance.safeSend(Actions.SaveGuide, null, User.Instance.getGuideStr());
}
