import { ActivityManager } from '../../common/activity/ActivityManager';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';

/**
 * Lets a button of an activity's window lead to the banners of its festival, with a red dot for the other activities. The
 * window fetches anew when the player is back.
 */
export function offerFestival(
  view: BaseView & { refresh(): void },
  path: string,
  ids: ActivityId[],
  ownId: ActivityId,
): void {
  const hasTip = (id: ActivityId) => id !== ownId && ActivityManager.Instance.getActivityTip(id);
  const showDot = () => view.setShown(`${path}/redTip`, ids.some(hasTip));
  const opened = (list: Node) => list.once('destroyed', view.whileOpen(view.refresh));
  view.onClickNode(
    path,
    () => void gcore.uiMgr.openUI('prefab_activity_common_list', GameModule.Activity_Common, opened, ids, ownId),
  );
  for (const event of [Events.Event_Activity_UpdateTip, Events.Event_Activity_Refresh])
    core.message.on(event, showDot, view);
  showDot();
}
