import type { BaseView } from '../../core/view/BaseView';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { commonCells, RecordList } from '../screen/RecordList';
import { type ClaimTexts, fillTaskRow, type Goal, sortByState } from './taskRow';

/** Tasks in a table of the kit's rows, first those that can be claimed. */
export class TaskList<Task extends Goal = TaskRecord> extends RecordList<Task> {
  constructor(view: BaseView, tablePath: string, claim: (task: Task) => void, texts?: ClaimTexts) {
    super(view, tablePath, commonCells.task, (row, task) => fillTaskRow(row, task, () => claim(task), texts));
  }

  override show(tasks: readonly Task[]): void {
    super.show(sortByState(tasks));
  }
}
