import { TaskState } from '../../names/TaskState';
import type { RewardRecord } from './RewardRecord';

export { TaskState };

export interface TaskRecord {
  id: number;
  state: TaskState;
  name?: string;
  intro: string;
  type?: number;
  gotoStr?: string | null;
  gotoType?: number | string;
  pic?: string | null;
  reward: RewardRecord[];
  request: { curr: number; target: number };
}

/** The main task as far as it is always known: once all are done, a record of id and state stands for it. */
export type MainTaskRecord = Pick<TaskRecord, 'id' | 'state'> & Partial<TaskRecord>;

/** The answer to "task@getInfo". The first task is the current main task; after the last one the list is empty. */
export interface TaskData {
  taskList: TaskRecord[];
}

/** The answer to a claim. */
export interface TaskClaim {
  id: number;
  state: TaskState;
  reward: RewardRecord[];
}

declare module '../../net/Replies' {
  interface Replies {
    'task@getInfo': TaskData;
    'task@doneTask': TaskClaim;
  }
}
