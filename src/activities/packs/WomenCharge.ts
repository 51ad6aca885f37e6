import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { COUNTED_DOWN } from '../frame/countedDown';
import { PackWindow } from './PackWindow';
import type { PacksInfo } from './records';

/** The packs of Women's Day. */
export class WomenCharge extends PackWindow<PacksInfo> {
  protected readonly settings: ActivitySettings = { ...COUNTED_DOWN, id: ActivityId.WomenCharge };
}

registerComponent('WomenCharge', WomenCharge);
