import { ActivityManager } from '../../common/activity/ActivityManager';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Actions, Network } from '../../net/Network';

/** Tells of the festival's outfits; having seen it puts its red dot out. */
export class ActivityCloth extends WindowDialog {
  protected override readonly settings = { grows: true };

  protected onOpen(): void {}

  protected override onGrown(): void {
    const seen = () => ActivityManager.Instance.updateActiviyTip(ActivityId.Cloth, false);
    Network.Instance.send(Actions.ActivityMarkFinish, seen, ActivityId.Cloth, '');
  }
}

registerComponent('ActivityCloth', ActivityCloth);
