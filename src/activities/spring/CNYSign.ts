import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { DayWindow, isInFirstStages } from '../frame/DayWindow';
import { onHeader } from '../frame/timeLine';
import type { FirecrackerWindow } from './FirecrackerWindow';

/** What the windows that may come through the popup queue have in common. */
export const SPRING_POPUP = {
  opening: 'dialogFirst',
  marksOpened: true,
  isPopup: true,
  isForced: isInFirstStages,
} satisfies Partial<ActivitySettings>;

/** The festival's nine days, which claim by themselves. */
export class CNYSign extends DayWindow {
  declare args: [hub?: FirecrackerWindow | null];
  protected readonly settings: ActivitySettings = {
    ...SPRING_POPUP,
    id: ActivityId.CNYSign,
    grows: true,
    time: onHeader('text00218'),
  };

  override handleClose(): void {
    this.args[0]?.refreshView();
    super.handleClose();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-spring:peaksummer/prefab_peakSign': CNYSign['args'];
    'activity-spring:sign/prefab_CNYSign': CNYSign['args'];
  }
}
registerComponent('CNYSign', CNYSign);
