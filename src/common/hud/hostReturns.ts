import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { ActivityId } from '../../names/ActivityId';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { isOnShow } from './buttons/rules';

const SIDEBAR_ACTIVITIES: Partial<Record<Platform, ActivityId>> = {
  [Platform.Douyin]: ActivityId.DouyinEnter,
  [Platform.Kuaishou]: ActivityId.KuaishouSideEnter,
  [Platform.BiliBili]: ActivityId.BilibiliSideEnter,
};

function markFinish(id?: ActivityId): void {
  if (id && isOnShow(id)()) Network.Instance.send(Actions.ActivityMarkFinish, () => {}, id, '');
}

/** Earns the reward for coming in through the host's sidebar. */
export function miniGameBackFromSidebar(): void {
  const { isBackGameFromSidebar, minGameSidebarCanShow } = SdkManager.Instance;
  if (isBackGameFromSidebar && minGameSidebarCanShow) markFinish(SIDEBAR_ACTIVITIES[Config.Instance.platform]);
}

/** Earns the reward for coming in through a shortcut on the desktop. */
export function miniGameBackFromDesk(): void {
  if (SdkManager.Instance.isBackGameFromDesk) markFinish(ActivityId.BilibiliAddDesk);
}
