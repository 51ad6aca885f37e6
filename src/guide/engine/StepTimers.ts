import { core } from '../../core/core';

const LOOK_EVERY = 0.1;

/** What a step waits for. It ends with the step, so that it can't act on a later one. */
export class StepTimers {
  private readonly tasks = new Set<number>();

  /** At once without seconds. */
  after(seconds: number | undefined, action: () => void): void {
    if (seconds) this.tasks.add(core.scheduler.delayTask(action, seconds));
    else action();
  }

  /** As soon as the condition holds. */
  when(condition: () => unknown, action: () => void): void {
    if (condition()) action();
    else this.after(LOOK_EVERY, () => this.when(condition, action));
  }

  clear(): void {
    for (const id of this.tasks) core.scheduler.removeTask(id);
    this.tasks.clear();
  }
}
