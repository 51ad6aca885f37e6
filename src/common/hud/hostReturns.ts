import { ActivityId } from '../../names/activities/ActivityId';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { sidebarActivity } from '../activity/hostActivities';
import { isOnShow } from './buttons/rules';

function markFinish(id?: ActivityId): void {
  if (id && isOnShow(id)()) Network.Instance.send(Actions.ActivityMarkFinish, () => {}, id, '');
}

/** Earns the reward for coming in through the host's sidebar. */
export function miniGameBackFromSidebar(): void {
  const { isBackGameFromSidebar, minGameSidebarCanShow } = SdkManager.Instance;
  if (isBackGameFromSidebar && minGameSidebarCanShow) markFinish(sidebarActivity());
}

/** Earns the reward for coming in through a shortcut on the desktop. */
export function miniGameBackFromDesk(): void {
  if (SdkManager.Instance.isBackGameFromDesk) markFinish(ActivityId.BilibiliAddDesk);
}
