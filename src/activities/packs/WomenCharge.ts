import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { COUNTED_DOWN } from '../frame/countedDown';
import { FestivalPackWindow } from './FestivalPackWindow';
import type { PacksInfo } from './records';

/** The packs of Women's Day. */
export class WomenCharge extends FestivalPackWindow<PacksInfo> {
  protected readonly settings: ActivitySettings = { ...COUNTED_DOWN, id: ActivityId.WomenCharge };
}

registerComponent('WomenCharge', WomenCharge);
