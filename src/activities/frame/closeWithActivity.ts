import { ActivityManager } from '../../common/activity/ActivityManager';
import type { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';

/** For a child view in which something is played, claimed or bought: it goes when its activity leaves the list. */
export function closeWithActivity(view: WindowDialog, id: ActivityId): void {
  const isListed = () => ActivityManager.Instance.activityData.some(entry => entry.id === id);
  core.message.on(
    Events.Event_Activity_Refresh,
    view.whileOpen(() => isListed() || view.handleClose()),
    view,
  );
}
