import { setShown } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import type { DayRowInfo } from '../../model/records/activities/ActivityRows';
import { ActivityId } from '../../names/activities/ActivityId';
import { TaskState } from '../../names/TaskState';
import { DayWindow } from '../frame/DayWindow';
import { holiday } from './holiday';

/** Seven days; the one that is due has a light. */
abstract class LoginWindow extends DayWindow {
  protected override draw(info: DayRowInfo): void {
    for (const [index, cell] of this.getNode('window/content')!.children.entries())
      setShown(cell.find('light'), info.detailInfo[index]?.state === TaskState.done);
    super.draw(info);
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
