import { TaskList } from '../../common/claim/TaskList';
import { hasClaimable, showProgress } from '../../common/claim/taskRow';
import { getText } from '../../core/text/LanguageMgr';
import { numberFormat } from '../../core/util/texts/numberFormat';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import type { RushMatchInfo } from './records';

/** The club's fans, and the tasks of the league. */
export class RushMatch extends ActivityWindow<RushMatchInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.RushMatch, grows: true };
  private tasks!: TaskList<RushMatchInfo['taskInfo'][number]>;

  protected onOpen(): void {
    this.tasks = new TaskList(this, 'window/tableview', task => this.claim(task.id));
  }

  protected draw({ taskInfo, fansLv, fansNum, nextFansNum }: RushMatchInfo): void {
    this.tasks.show(taskInfo);
    this.setLabel('window/label_lv', getText('text00010', fansLv));
    showProgress(this.getNode('window/fans'), { curr: fansNum, target: nextFansNum });
    this.setLabel('window/fans/label_progress', getText('text00308', numberFormat(fansNum), numberFormat(nextFansNum)));
  }

  protected override hasTip({ taskInfo }: RushMatchInfo): boolean {
    return hasClaimable(taskInfo);
  }
}

registerComponent('RushMatch', RushMatch);
