import { ActivityId } from '../../names/activities/ActivityId';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { sidebarActivity } from '../activity/hostActivities';
import { isOnShow } from './buttons/rules';

// Both earn a reward, and answer whether they have asked for it.

function markFinish(id?: ActivityId): boolean {
  if (!id || !isOnShow(id)()) return false;
  Network.Instance.send(Actions.ActivityMarkFinish, () => {}, id, '');
  return true;
}

/** For coming in through the host's sidebar. */
export function miniGameBackFromSidebar(): boolean {
  const { isBackGameFromSidebar, minGameSidebarCanShow } = SdkManager.Instance;
  return isBackGameFromSidebar && minGameSidebarCanShow && markFinish(sidebarActivity());
}

/** For coming in through a shortcut on the desktop. */
export function miniGameBackFromDesk(): boolean {
  return SdkManager.Instance.isBackGameFromDesk && markFinish(ActivityId.BilibiliAddDesk);
}
