import { ActivityManager } from '../../common/activity/ActivityManager';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';
import type { ActivityId } from '../../names/activities/ActivityId';
import { activityConfig, fillBanner } from './banners';

/** The banners of the everyday activities and recharge offers that run, in the server's order. */
export class ActivityList extends WindowDialog {
  declare args: [layer?: 'dialog'];
  protected override readonly settings = { closers: ['sprite_mask', 'window/btn_close'] };

  protected onOpen(): void {
    const banners = new RecordList<ActivityId>(this, 'window/tableview', 'prefab_activity_node', (cell, id) =>
      fillBanner(this, cell, id, activityConfig[id]!, () => this.handleClose()),
    );
    const running = ActivityManager.Instance.activityData.filter(({ id, isFinish }) => !isFinish && activityConfig[id]);
    banners.show(running.map(({ id }) => id));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-list:prefab_activity_list': ActivityList['args'];
  }
}
registerComponent('ActivityList', ActivityList);
