import type { TaskList } from './TaskList';

/** What a task calls: its step's length in seconds is the one argument. */
export type TaskCallback = (dt: number) => void;

/** One live task, or a free record waiting in its pool. */
export abstract class TaskRecord {
  id = 0;
  /** What the callback is called on. */
  obj: unknown = null;
  func: TaskCallback | null = null;
  /** The list that holds the record while it is live. */
  list: TaskList | null = null;
  recycled = false;

  /** Runs one step of `dt` seconds. True when the task has finished. */
  abstract turn(dt: number): boolean;

  reset(): void {
    this.id = 0;
    this.obj = null;
    this.func = null;
    this.list = null;
  }
}
