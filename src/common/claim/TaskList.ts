import type { BaseView } from '../../core/view/BaseView';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { commonCells, RecordList } from '../screen/RecordList';
import { fillTaskRow, type Goal, sortByState, type TaskStyle } from './taskRow';

/** Tasks in a table of the kit's rows, first those that can be claimed. */
export class TaskList<Task extends Goal = TaskRecord> extends RecordList<Task> {
  constructor(view: BaseView, tablePath: string, claim: (task: Task) => void, style?: TaskStyle) {
    super(view, tablePath, commonCells.task, (row, task) => fillTaskRow(row, task, () => claim(task), style));
  }

  override show(tasks: readonly Task[]): void {
    super.show(sortByState(tasks));
  }
}
