import { registerComponent } from '../../engine/scene/registry';
import type { DayRowInfo } from '../../model/records/activities/ActivityRows';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { DayRow } from '../frame/DayRow';
import { hasClaimable } from '../frame/rows';
import { onHeader } from '../frame/timeLine';
import type { FirecrackerWindow } from './FirecrackerWindow';

/** Up to this stage of the campaign the festival's windows open even during a tutorial. */
const LAST_FORCED_STAGE = 105;

/** What the windows that may come through the popup queue have in common. */
export const SPRING_POPUP = {
  opening: 'dialogFirst',
  marksOpened: true,
  isPopup: true,
  isForced: () => User.Instance.armyId <= LAST_FORCED_STAGE,
} satisfies Partial<ActivitySettings>;

/** The festival's nine days, which claim by themselves. */
export class CNYSign extends ActivityWindow<DayRowInfo> {
  declare args: [hub?: FirecrackerWindow | null];
  protected readonly settings: ActivitySettings = {
    ...SPRING_POPUP,
    id: ActivityId.CNYSign,
    grows: true,
    time: onHeader('text00218'),
  };
  private days!: DayRow;

  override handleClose(): void {
    this.args[0]?.refreshView();
    super.handleClose();
  }

  protected onOpen(): void {
    this.days = new DayRow(this, 'window/content', this.model);
  }

  protected draw({ detailInfo }: DayRowInfo): void {
    this.days.show(detailInfo);
  }

  protected override hasTip({ detailInfo }: DayRowInfo): boolean {
    return hasClaimable(detailInfo);
  }
}

registerComponent('CNYSign', CNYSign);
