import { fillTaskRow, showProgress, sortByState } from '../../common/claim/taskRow';
import { commonCells, RecordList } from '../../common/screen/RecordList';
import { getText } from '../../core/text/LanguageMgr';
import { numberFormat } from '../../core/util/texts/numberFormat';
import { registerComponent } from '../../engine/scene/registry';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { hasClaimable } from '../frame/rows';
import type { RushMatchInfo } from './records';

/** The club's fans, and the tasks of the league. */
export class RushMatch extends ActivityWindow<RushMatchInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.RushMatch, grows: true };
  private tasks!: RecordList<TaskRecord>;

  protected onOpen(): void {
    this.tasks = new RecordList(this, 'window/tableview', commonCells.task, (row, task) =>
      fillTaskRow(row, task, () => this.claim(task.id)),
    );
  }

  protected draw({ taskInfo, fansLv, fansNum, nextFansNum }: RushMatchInfo): void {
    this.tasks.show(sortByState(taskInfo));
    this.setLabel('window/label_lv', getText('text00010', fansLv));
    showProgress(this.getNode('window/fans'), { curr: fansNum, target: nextFansNum });
    this.setLabel('window/fans/label_progress', getText('text00308', numberFormat(fansNum), numberFormat(nextFansNum)));
  }

  protected override hasTip({ taskInfo }: RushMatchInfo): boolean {
    return hasClaimable(taskInfo);
  }
}

registerComponent('RushMatch', RushMatch);
