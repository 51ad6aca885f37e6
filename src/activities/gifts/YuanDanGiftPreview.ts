import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { closeWithActivity } from '../frame/closeWithActivity';

/** Shows the three gifts; all of it stands in its prefab. */
export class YuanDanGiftPreview extends WindowDialog {
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    closeWithActivity(this, ActivityId.yuandan_gift);
  }
}

registerComponent('YuanDanGiftPreview', YuanDanGiftPreview);
