import { hasClaimable } from '../../common/claim/taskRow';
import type { DayRowInfo } from '../../model/records/activities/ActivityRows';
import { User } from '../../model/User';
import { ActivityWindow } from './ActivityWindow';
import { DayRow } from './DayRow';

const LAST_FORCED_STAGE = 105;

/** For `isForced`: in the first stages of the campaign, such a window opens even during a tutorial. */
export const isInFirstStages = (): boolean => User.Instance.armyId <= LAST_FORCED_STAGE;

/** A reward for each day, which claims by itself. The `dayCell`s lie in "window/content". */
export abstract class DayWindow<Info extends DayRowInfo = DayRowInfo> extends ActivityWindow<Info> {
  private days!: DayRow;

  protected onOpen(): void {
    this.days = new DayRow(this, 'window/content', this.model);
  }

  protected draw({ detailInfo }: Info): void {
    this.days.show(detailInfo);
  }

  protected override hasTip({ detailInfo }: Info): boolean {
    return hasClaimable(detailInfo);
  }
}
