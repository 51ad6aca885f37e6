import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { onHeader } from '../frame/timeLine';
import { PackWindow } from './PackWindow';
import type { PacksInfo } from './records';

/** The packs of Women's Day. */
export class WomenCharge extends PackWindow<PacksInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.WomenCharge,
    opening: 'animationFirst',
    grows: true,
    time: onHeader('text00295', { ticks: true }),
  };
}

registerComponent('WomenCharge', WomenCharge);
