import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { LadderWindow } from '../frame/LadderWindow';
import { onHeader } from '../frame/timeLine';

/** The ladder of one day's recharge. */
export class DailyCharge extends LadderWindow {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.DailyCharge,
    grows: true,
    time: onHeader('text00218'),
  };
  protected readonly cell = 'prefab_dailyCharge_node';
}

registerComponent('DailyCharge', DailyCharge);
