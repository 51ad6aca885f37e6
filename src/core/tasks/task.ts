import { AnyTask } from './AnyTask';
import { ASyncTask } from './ASyncTask';
import { execute } from './execute';
import { SyncTask } from './SyncTask';

/** The combinators over work that completes through callbacks. */
export const task = {
  /** Steps one after another. */
  createSync: () => new SyncTask(),
  /** Steps all at once. */
  createASync: () => new ASyncTask(),
  /** Steps one after another, some of them groups. */
  createAny: () => new AnyTask(),
  execute,
  excute: execute,
};

export type TaskCombinators = typeof task;
