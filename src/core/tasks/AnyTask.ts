import { ASyncTask } from './ASyncTask';
import { SyncTask } from './SyncTask';
import type { Completion, Step } from './TaskHandle';

/** A sequence in which a list of steps runs as one parallel group. */
export class AnyTask {
  private readonly task = new SyncTask();

  get results(): unknown[] {
    return this.task.results;
  }

  add(item: Step | Step[]): this {
    this.task.add(Array.isArray(item) ? groupStep(item) : item);
    return this;
  }

  start(finish?: Completion): this {
    this.task.start(finish);
    return this;
  }

  stop(): boolean {
    return this.task.stop();
  }

  isStop(): boolean {
    return this.task.isStop();
  }

  size(): number {
    return this.task.size();
  }
}

/** The group's results become the step's one result. Each run has a group of its own: an earlier one may still be under way. */
function groupStep(steps: Step[]): Step {
  return next => {
    const group = new ASyncTask();
    for (const step of steps) group.add(step);
    group.start(results => next(results));
  };
}
