import { TaskState } from '../../model/records/TaskRecord';
import { User } from '../../model/User';

/** The player is past this main task, or has only its reward to take. */
export function isTaskDone(task: number): boolean {
  const { id, state } = User.Instance.getMainTaskData2();
  return id > task || (id === task && state !== TaskState.running);
}
