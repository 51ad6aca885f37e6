import { setShown } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import type { DayRowInfo } from '../../model/records/activities/ActivityRows';
import { ActivityId } from '../../names/activities/ActivityId';
import { TaskState } from '../../names/TaskState';
import { ActivityWindow } from '../frame/ActivityWindow';
import { DayRow } from '../frame/DayRow';
import { hasClaimable } from '../frame/rows';
import { holiday } from './holiday';

/** Seven days, which claim by themselves. */
abstract class LoginWindow extends ActivityWindow<DayRowInfo> {
  private days!: DayRow;

  protected onOpen(): void {
    this.days = new DayRow(this, 'window/content', this.model);
  }

  protected draw({ detailInfo }: DayRowInfo): void {
    for (const [index, cell] of this.getNode('window/content')!.children.entries())
      setShown(cell.find('light'), detailInfo[index]?.state === TaskState.done);
    this.days.show(detailInfo);
  }

  protected override hasTip({ detailInfo }: DayRowInfo): boolean {
    return hasClaimable(detailInfo);
  }
}

/** Those of Women's Day. */
export class WomenLogin extends LoginWindow {
  protected readonly settings = holiday(ActivityId.WomenLogin);
}

/** Those of the new year. */
export class YuanDanLogin extends LoginWindow {
  protected readonly settings = holiday(ActivityId.yuandan_login);
}

registerComponent('WomenLogin', WomenLogin);
registerComponent('YuanDanLogin', YuanDanLogin);
