import { Logger } from '../log/Logger';
import { toError } from '../log/stackText';
import type { TaskRecord } from './TaskRecord';

/** Consecutive failures that end a repeating task. */
export const MAX_FAILURES = 3;

/** Calls a task's callback. A task that throws is logged and never stops the loop; the answer is then false. */
export function runTask(task: TaskRecord, dt: number): boolean {
  try {
    task.func?.call(task.obj, dt);
    return true;
  } catch (error) {
    Logger.error(toError(error), 'tick task error. taskId:{}, name:{}', task.id, task.func?.name ?? '');
    return false;
  }
}
