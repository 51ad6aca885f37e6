import { ActivityManager } from '../../common/activity/ActivityManager';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { registerComponent } from '../../engine/scene/registry';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { activityConfigMap, fillBanner } from './banners';

/** The banners of one festival. It stays open below the window that it opens. */
export class ActivityCommonList extends WindowDialog {
  declare args: [ids: ActivityId[], mainActivityId?: ActivityId | null];

  protected override readonly settings = { closers: ['sprite_mask', 'window/btn_close'] };
  private banners!: RecordList<ActivityId>;

  protected onOpen(): void {
    this.banners = new RecordList(this, 'window/tableview', 'prefab_activity_common_node', (cell, id) =>
      fillBanner(this, cell, id, activityConfigMap[id]!),
    );
    core.message.on(Events.Event_Activity_UpdateTip, this.draw, this);
    this.draw();
  }

  private draw(): void {
    const [ids, mainActivityId] = this.args;
    const manager = ActivityManager.Instance;

    const leftTime = manager.activityData.find(({ id }) => id === mainActivityId)?.leftTime ?? 0;
    this.banners.show(ids.filter(id => activityConfigMap[id] && manager.isListedAsRunning(id)));
    this.setShown('window/cd', leftTime !== 0);
    this.setLabel('window/cd/txt', getText('text00267', Tool.ms2DH(leftTime)));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-common:prefab_activity_common_list': ActivityCommonList['args'];
  }
}
registerComponent('ActivityCommonList', ActivityCommonList);
